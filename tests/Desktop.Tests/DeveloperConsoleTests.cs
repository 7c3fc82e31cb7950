using Engine;

namespace HollowLantern.Desktop.Tests;

public sealed class DeveloperConsoleTests : IDisposable
{
    private readonly Driver _run = new(new DriverOptions { ContentFolder = Folders.Content });

    public DeveloperConsoleTests()
    {
        _run.App.Log.ConsoleLevel = LogLevel.Error + 1;
        Main.Open(_run.App);
        _ = DeveloperConsole.Instance;
        _run.GoToPlay();
        UserData.Data.UserId = "tester-7";
    }

    [Fact]
    public void A_command_is_completed_carried_out_and_called_back()
    {
        var gems = UserData.Data.Gem.FreeCount;
        _run.Press(Key.F1);
        _run.Type("_gem");
        _run.Press(Key.Tab);
        _run.Press(Key.Enter);
        _run.Step(3);
        Assert.Equal(gems + 9_000_000, UserData.Data.Gem.FreeCount);
        _run.Press(Key.Up);
        _run.Press(Key.Enter);
        _run.Step(3);
        Assert.Equal(gems + 18_000_000, UserData.Data.Gem.FreeCount);
        _run.Type("card");
        _run.Step(3);
        _run.Shoot(Path.Combine(Folders.Content, "../../shots/console.png"));
        _run.Press(Key.Escape);
        Assert.False(DeveloperConsole.Instance.IsOpen);
        Assert.Empty(_run.Errors);
    }

    [Fact]
    public void A_report_keeps_picture_words_player_and_the_days_log()
    {
        var isTold = false;
        ReportSheet.Open("tester-7", () => isTold = true);
        _run.Step(3);
        _run.Type("A brick floats.");
        _run.Step(2);
        _run.Shoot(Path.Combine(Folders.Content, "../../shots/report.png"));
        _run.App.Scene.FindAny<ReportSheet>()!.Submit();
        Assert.True(isTold);
        var folder = Assert.Single(Directory.GetDirectories(DataUtil.GetPath("reports", "")));
        Assert.Equal(["log.txt", "picture.png", "report.txt", "sys.txt"], Directory.GetFiles(folder).Select(Path.GetFileName).Order());
        var words = File.ReadAllText(Path.Combine(folder, "report.txt"));
        Assert.Contains("A brick floats.", words);
        Assert.Contains("tester-7", words);
        _run.Step();
        Assert.Null(_run.App.Scene.FindAny<ReportSheet>());
    }

    [Fact]
    public void A_sheet_that_was_asked_for_by_command_gets_the_keys()
    {
        _run.Press(Key.F1);
        _run.Type("report");
        _run.Press(Key.Enter);
        _run.Step(5);
        _run.Type("It hums.");
        Assert.False(DeveloperConsole.Instance.IsOpen);
        Assert.Equal("It hums.", _run.App.Scene.FindAny<ReportSheet>()!.Object.Find("Paper/Group/description")?.Get<InputField>()?.Value);
        _run.Press(Key.Escape); // leaves the field
        _run.Press(Key.Escape);
        _run.Step();
        Assert.Null(_run.App.Scene.FindAny<ReportSheet>());
        Assert.Empty(_run.Errors);
    }

    [Theory]
    [InlineData("_gem", "Currency_Gem")]
    [InlineData("cardmax", "CardMaxLevel ")]
    [InlineData("CardMaxLevel ra", "CardMaxLevel Rare")]
    [InlineData("Currency_Map t", "Currency_Map true")]
    [InlineData("MainEvent ev_main_year_1", null)]
    public void The_last_word_of_a_line_is_completed(string line, string? completed) =>
        Assert.Equal(completed, CommandRunner.Instance.Book.Continue(line));

    public void Dispose() => _run.Dispose();
}
