using MasterData;

namespace HollowLantern.Features.Tests.Event;

/// <summary>Lanterns that burn for points, and what they do in the battle.</summary>
public sealed class BuffBoxTests(GameRun run) : IClassFixture<GameRun>
{
    private const string Snow = "ev_main_snow";

    private static int Points => M.Data.GetMainEvent(Snow).EventId;
    private static UserEvent.BuffBoxData Box => UserData.Data.Event.GetOrCreateMainEvent(Snow).BuffBox!;
    private static double HoursLeft => Box.GetInfo(1).ExpiredTimestamp.RemainSeconds / 3600;
    private static int Owned => (int)UserData.Data.GetEventPoint(Points);
    private static double Gold => GameRun.Game.UpgradeStatus.Get(MasterUpgradeType.Gold, 1.0);

    [Fact]
    public void An_hour_counts_at_once_and_nothing_is_sold_when_the_festival_is_over()
    {
        run.SignIn();
        var popup = run.OpenFestival(Snow, "tabBuff", seconds: 5400);
        var gold = Gold;
        Assert.False(GameRun.Part(popup, "keys").IsActive); // Nobody has chosen yet.
        Press(popup, "gold/stage/hung/lantern");

        UserData.Data.ModifyEventPoint(Points, 30);
        Press(popup, "hour");
        Assert.Equal((0, 1.5), (Owned, Math.Round(Gold / gold, 3)));
        Press(popup, "hour"); // Without points.
        Assert.InRange(HoursLeft, 0.98, 1);

        UserData.Data.ModifyEventPoint(Points, 260);
        Press(popup, "hour"); // Beyond the festival's end, from before it.
        Press(popup, "hour"); // More would be wasted.
        Assert.Equal(230, Owned);
        Press(popup, "level");
        Assert.Equal((130, 1.75), (Owned, Math.Round(Gold / gold, 3)));

        run.Time.Advance(5400);
        run.Run(2.1);
        Assert.Equal(gold, Gold);
        Assert.True(GameRun.Part(popup, "over").IsActive && HoursLeft > 0);
        var panel = GameRun.Part(popup, "BuffBox").Get<BuffBoxPanel>()!;
        panel.OnClickTimeAdd();
        panel.OnClickLevelUp();
        Assert.Equal((130, 2), (Owned, Box.GetInfo(1).Level));
        UIManager.Instance.CloseUI(popup);
        run.Run(1);
    }

    [Fact]
    public void A_flame_that_burns_down_stops_by_itself_and_begins_anew_from_now()
    {
        run.SignIn();
        var popup = run.OpenFestival(Snow, "tabBuff", seconds: 100_000);
        var gold = Gold;
        UserData.Data.ModifyEventPoint(Points, 60);
        Press(popup, "gold/stage/hung/lantern");
        Press(popup, "hour");
        Assert.True(Gold > gold);
        run.Time.Advance(3 * 3600);
        run.Run(2.1);
        Assert.Equal(gold, Gold);
        Assert.False(GameRun.Part(GameRun.Part(popup, "gold"), "flame").IsActive);
        Press(popup, "hour");
        Assert.InRange(HoursLeft, 0.98, 1);
        UIManager.Instance.CloseUI(popup);
        run.Run(1);
    }

    private void Press(UIMainEvent popup, string key)
    {
        run.Tap($"{GameRun.Part(popup, "BuffBox").Path}/{(key.Contains('/') ? key : "open/keys/" + key)}");
        run.Run(0.3);
    }
}
