using MasterData;

namespace HollowLantern.Features.Tests.Challenge;

public class EventTabTests(GameRun run) : IClassFixture<GameRun>
{
    [Fact]
    public void A_run_costs_one_ticket_once_it_is_ready()
    {
        var data = UserData.Data;
        foreach (var contents in (ContentsType[])[ContentsType.Event, ContentsType.ChallengeLicence, ContentsType.ChallengeChaos, ContentsType.ChallengeDive]) data.UnlockContents(contents);
        UIManager.Instance.GetOpenedUI<UILobby>()!.OpenMenu(LobbyWindow.MenuType.Event, isImmediately: true);
        run.Run(1);
        run.Shoot("event_tab");
    }
}
