using MasterData;

namespace HollowLantern.Features.Tests.Tutorial;

public class CutShortTests
{
    [Fact]
    public void A_game_that_ends_while_a_tutorial_comes_in_holds_up_no_other()
    {
        using (new GameRun())
        {
            TutorialManager.Start(M.Data.TutorialList.First(row => !string.IsNullOrWhiteSpace(row.Prefab)));
            Assert.True(TutorialManager.IsActive);
        }
        using var next = new GameRun();
        Assert.True(WayToPlay.IsPlaying);
    }
}
