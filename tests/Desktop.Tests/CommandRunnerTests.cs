using Engine;
using Gallery;

namespace HollowLantern.Desktop.Tests;

public class CommandRunnerTests
{
    [Fact]
    public void Commands_act_one_after_the_other_until_one_is_wrong()
    {
        using var run = new Driver(new DriverOptions { ContentFolder = Folders.Content });
        run.App.Log.ConsoleLevel = LogLevel.Error + 1;
        var frame = GalleryFrame.Open(run.App);
        CommandRunner.Instance.Book.Add(typeof(GalleryCommands));
        CommandRunner.Instance.Run("page list; wait 1; tap Gallery/Frame/Group/next; wait 1; fly; quit");
        run.Run(0.9);
        Assert.Equal("List", frame.Page.Name);
        run.Run(0.5);
        Assert.NotEqual("List", frame.Page.Name);
        Assert.Empty(run.Errors);
        run.Run(1);
        Assert.Contains("\"fly\"", Assert.Single(run.Errors));
        Assert.False(run.App.Lifetime.IsQuitting);

        CommandRunner.Instance.Run("tap Nowhere; quit");
        run.Run(6);
        Assert.Equal("There is no \"Nowhere\" in the scene.", run.Errors[^1]);
        Assert.False(run.App.Lifetime.IsQuitting);
    }
}
