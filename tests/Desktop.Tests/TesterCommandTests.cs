using Engine;
using MasterData;

namespace HollowLantern.Desktop.Tests;

public sealed class TesterCommandTests : IDisposable
{
    private readonly Driver _run = new(new DriverOptions { ContentFolder = Folders.Content, Start = new(2026, 3, 2, 10, 15, 42, TimeSpan.Zero) });

    public TesterCommandTests()
    {
        _run.App.Log.ConsoleLevel = LogLevel.Error + 1;
        Main.Open(_run.App);
        _run.GoToPlay();
    }

    private static CommandBook Book => CommandRunner.Instance.Book;

    [Fact]
    public void Every_command_of_the_testers_works()
    {
        foreach (var command in Book.All.Where(command => command.Operation.DeclaringType == typeof(Test)))
        {
            var arguments = command.Operation.GetParameters().Select(parameter => parameter.ParameterType switch
            {
                { IsEnum: true } type => Enum.GetNames(type)[1],
                var type when type == typeof(bool) => "true",
                var type when type == typeof(ElementInfo) => """{"t":"Gem","c_f":{"c":7}}""",
                var type when type == typeof(string) => "ev_main_year_1",
                _ => "60",
            });
            Book.Call(string.Join(' ', arguments.Prepend(command.Name)));
            _run.Step();
        }
        Assert.True(_run.Errors.Length == 0, string.Join("\n", _run.Errors));
    }

    [Fact]
    public void Cards_beasts_and_weapons_go_where_they_are_sent()
    {
        var data = UserData.Data;
        var card = M.Data.CardList.First(card => card.Grade == MasterStandardGradeType.Epic);
        Book.Call("cardmaxlevel epic");
        Assert.Equal((M.CardLevelMax, 0), (data.MainGame.GetCardData(card.Id).Level, data.MainGame.GetCardData(card.Id).Count));
        Book.Call("Weapon100");
        Assert.Equal(101, data.MainGame.GetWeaponData(M.Data.WeaponList.First(weapon => !weapon.IsDefault).Id).Level);
        Book.Call("game SetWeapon 0 5002");
        Assert.NotNull(GameManager.Instance.Game!.GetWeapon(0));
        Book.Call("Weapon0");
        Assert.Null(GameManager.Instance.Game.GetWeapon(0));
        var before = J.Encode(data);
        Book.Call("Gacha10");
        Assert.Equal(before, J.Encode(data));

        Book.Call("MainEvent ev_main_year_1 3600");
        var live = PlatformManager.Instance.RemoteConfig.MainEventDataSet!.Elements![0];
        Assert.Equal(
            ["10:15:00", "11:14:59", "12:14:59"],
            new[] { live.Start, live.End, live.Delete }.Select(time => ((DateTime)time).ToString("HH:mm:ss")));
    }

    [Fact]
    public void A_save_that_was_sent_in_is_looked_into_and_played()
    {
        var lines = new List<string>();
        _run.App.Log.Written += line => lines.Add(line.Text);
        foreach (var (product, count) in new[] { ("pr_prism_pkg_dimension", 2), ("pr_prism_item_d_cube", 3), ("pr_prism_item_d_shard", 5) })
            UserData.Data.Shop.SetProductState(new() { ProductId = product, PurchasedCount = count });
        Book.Call("""Test_Reward {"t":"RuinStone","c_f":{"c":7}}""");
        Book.Call("SetUserData");
        UserData.Data = new();

        Book.Call("DebugDimensionPackage");
        Assert.Equal("Total Prism Keys >> <color=#00FF00><b>70</b></color>", lines[^1]);
        Book.Call("""DebugElement {"t":"RuinStone"}""");
        Assert.Contains("<b>7</b>", lines[^3]);

        PlatformManager.Instance.SetGamePlayingState(true);
        Book.Call("SaveToLocalFile");
        _run.Run(10);
        Assert.Equal(7, UserData.Data.RuinStone);
        Assert.True(_run.Errors.Length == 0, string.Join("\n", _run.Errors));
    }

    [Theory]
    [InlineData("MainEvent soon", "eventId timeSeconds")]
    [InlineData("Currency_Map silver", "isGold")]
    [InlineData("Curency_Gem", "help")]
    public void What_is_wrong_is_told_with_what_is_right(string line, string told) =>
        Assert.Contains(told, Assert.Throws<FormatException>(() => Book.Call(line)).Message);

    public void Dispose() => _run.Dispose();
}
