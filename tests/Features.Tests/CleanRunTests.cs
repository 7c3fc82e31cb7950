namespace HollowLantern.Features.Tests;

public class CleanRunTests(GameRun run) : IClassFixture<GameRun>
{
    [Fact]
    public void A_new_game_is_played_without_a_fault()
    {
        run.Run(2);
        Assert.True(WayToPlay.IsPlaying);
        Assert.Empty(run.Errors);
    }
}
