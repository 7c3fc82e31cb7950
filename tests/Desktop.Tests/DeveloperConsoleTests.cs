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
        _run.Step(5);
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

    public void Dispose() => _run.Dispose();
}
