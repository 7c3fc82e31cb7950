using MasterData;
using QuenAsset;

namespace HollowLantern.Features.Tests.Event;

/// <summary>How a player meets festivals.</summary>
public sealed class FirstFestivalTests(GameRun run) : IClassFixture<GameRun>
{
    private const string Kites = "ev_main_kites";

    /// <summary>After the first call, all is done by his own taps.</summary>
    [Fact]
    public void Who_reaches_the_festival_breaks_its_bricks_and_plays_with_what_they_pay()
    {
        run.SignIn();
        Test.MainEvent(Kites, 600);
        Test.Weapon100();
        run.Run(2);
        var row = M.Data.GetMainEvent(Kites);
        Assert.DoesNotContain(GameRun.Game.BlockCreation.SpecialBlocks, special => special.Id == row.CollectBlocks(0));

        UserData.Data.UnlockContents(ContentsType.GameEvent);
        run.Run(0.1);
        Assert.Contains(GameRun.Game.BlockCreation.SpecialBlocks, special => special.Id == row.CollectBlocks(0));
        UILobby.ReserveLobbyProcess();
        run.Run(4);
        run.CloseGreetings();
        Assert.InRange(Points(), 30, 100); // The first day's gift is enough for a play.

        var points = Points();
        Assert.Equal(ResultCode.Success, GameRun.Game.SetWeapon(0, 5002));
        Test.CreateEventBlocks();
        run.RunUntil(() => Points() > points, 60);

        var lobby = UIManager.Instance.GetOpenedUI<UILobby>()!;
        run.CloseGreetings();
        var strip = GameRun.Part(lobby, "FestivalIcons");
        if (strip.GetBelow<MainEventIcon>() is null) run.Tap(GameRun.Part(lobby, "menu").Path + "/fold");
        run.Run(1.5);
        run.Tap(strip.GetBelow<MainEventIcon>()!.Object);
        run.RunUntil(() => UIManager.Instance.GetOpenedUI<UIMainEvent>() is { UIState: UIStateType.Opened }, 5);
        var popup = UIManager.Instance.GetOpenedUI<UIMainEvent>()!;
        run.Tap(GameRun.Part(popup, "tabBoard"));
        run.Run(0.5);
        points = Points();
        run.Tap(GameRun.Part(popup, "product").Path + "/price/pay");
        run.Run(0.1);
        Assert.True(Points() < points);
        run.RunUntil(() => UIManager.Instance.GetOpenedUI<UIReward>() is not null, 6);

        long Points() => UserData.Data.GetEventPoint(row.EventId);
    }

    [Fact]
    public void The_back_key_closes_a_festival_also_while_the_pointer_rests_on_a_tab()
    {
        run.SignIn();
        var popup = run.OpenFestival(Kites, "tabMain");
        run.Move(GameRun.Part(popup, "tabShop"));
        run.Run(1);
        Assert.Equal(UIPanel.StateType.Shown, UIManager.Instance.Object.Find("bubbles")!.GetBelow<HelpBubble>()?.State);
        run.Press(Engine.Key.Escape);
        Assert.False(popup.IsActivated);
        run.Run(1);
    }
}
