namespace HollowLantern.Features.Tests.Lobby;

/// <summary>The keys that slide out of the theatre's foot.</summary>
public class SideMenuTests
{
    private const string Foot = "UIManager/root/UILobby/page/windowRoot/MainWindow/tweenSheet/GameFoot";

    [Fact]
    public void It_is_found_as_the_player_has_left_it()
    {
        using var run = new GameRun();
        foreach (var isOpen in new[] { true, false })
        {
            run.Run(1);
            run.Tap(Foot + "/menu/fold");
            run.Run(1);
            UserData.SaveToFile(); // As the keys do that lead back to the title.
            Main.ReturnToTitle();
            run.Run(1);
            run.GoToPlay();
            Assert.Equal(isOpen, run.Find(Foot + "/tweenSubMenus/rows").IsActive);
        }
    }
}
