namespace HollowLantern.Features.Tests;

public class ScreenTreeTests(GameRun run) : IClassFixture<GameRun>
{
    [Fact]
    public void The_tree_of_a_screen_names_the_path_that_taps_its_key()
    {
        var isAnswered = false;
        UICommon.OpenButton1("Look!", _ => isAnswered = true);
        run.Run(1);
        var key = RunCommands.Tree(nameof(UICommon)).Split('\n').Single(line => line.StartsWith("* "));
        CommandRunner.Instance.Run("tap " + key.Split(' ')[1]);
        run.Run(1);
        Assert.True(isAnswered);
    }
}
