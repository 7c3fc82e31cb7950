using MasterData;
using QuenAsset;

namespace HollowLantern.Features.Tests.Challenge;

public class EventTabTests(GameRun run) : IClassFixture<GameRun>
{
    [Fact]
    public void Exchange_tickets_buy_a_ticket_of_an_open_challenge()
    {
        var data = UserData.Data;
        foreach (var contents in (ContentsType[])[ContentsType.Event, ContentsType.ChallengeLicence, ContentsType.ChallengeChaos, ContentsType.ChallengeDive]) data.UnlockContents(contents);
        UIManager.Instance.GetOpenedUI<UILobby>()!.OpenMenu(LobbyWindow.MenuType.Event, isImmediately: true);
        run.Run(1);
        data.ModifyChallengeExTicket(3);
        ((UserData.GameData)data.MainGame).SetAchievedRank(M.Data.RankList.Max(static row => row.Rank));
        run.Run(1);
        run.Shoot("event_tab");
        var replay = GameRun.Part(UIManager.Instance.GetOpenedUI<UILobby>()!, "toggleAutoPlay"); // The temple's comes first.
        foreach (var isOn in (bool[])[true, false])
        {
            run.Tap(replay.Path);
            run.Run(0.15);
            run.Tap(replay.Path); // A double click is one click.
            run.Run(0.5);
            Assert.Equal((isOn, isOn), (data.GetNumberStateValue(UserState.UI_Challenge_Chaos_AutoPlay) > 0, replay.Get<ToggleComponent>()!.IsOn));
        }
        run.Tap(GameRun.Part(UIManager.Instance.GetOpenedUI<UILobby>()!, "exchange").Path);
        run.Run(1);
        run.Shoot("exchange");
        var shop = UIManager.Instance.GetOpenedUI<UIShop>()!;
        List<ProductView> offers = [];
        shop.Object.GetAllBelow(offers);
        Assert.Equal(5, offers.Count(static offer => offer.IsDisplayed));
        offers[0].Purchase(null);
        run.Run(2);
        Assert.Equal((2, 1), (data.ChallengeExTicket, data.GetChallengeTicket(MasterChallengeModeType.Wall)));
    }
}
