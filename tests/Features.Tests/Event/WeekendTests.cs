using Engine;
using MasterData;
using QuenAsset;

namespace HollowLantern.Features.Tests.Event;

/// <summary>What a weekend brings: tasks, and a stat that is raised.</summary>
public sealed class WeekendTests(GameRun run) : IClassFixture<GameRun>
{
    private const string Group = "ev_weekend";

    private static UserData Save => UserData.Data;
    private static int Goal => M.GroupMissions[Group].Single(row => row.Type == MasterMissionType.GetMissionPoint).Id;
    private static SceneObject Lobby => UIManager.Instance.GetOpenedUI<UILobby>()!.Object;

    [Fact]
    public void Its_tasks_come_on_Friday_are_claimed_once_and_go_when_Monday_ends()
    {
        run.SignIn();
        foreach (var contents in new[] { ContentsType.GameEvent, ContentsType.Item }) Save.UnlockContents(contents);
        var weekend = PlatformManager.Instance.RemoteConfig.WeekendEventDataSet!.Elements!.First(live => live.Start.IsNotOver);
        run.Time.Advance(weekend.Start.RemainSeconds - 5);
        run.Run(2);
        var icon = GameRun.Part(Lobby, "weekend");
        Assert.False(GameRun.Part(icon, "pivot").IsActiveSelf);
        run.Run(6);
        run.CloseGreetings();

        var mark = GameRun.Part(GameRun.Part(Lobby, "inside"), "main"); // On the key of the folded menu.
        Assert.False(mark.IsActive);
        Save.Mission.Progress(MasterMissionType.BreakBlock, 10_000);
        Save.Mission.Progress(MasterMissionType.ClearBoard, 400);
        run.RunUntil(() => mark.IsActive, 15);
        GameRun.Part(Lobby, "tweenSubMenus").Get<TweenController>()!.Show();
        run.Run(1);
        run.Tap(GameRun.Part(icon, "pivot").Path);
        run.RunUntil(() => UIManager.Instance.GetOpenedUI<UIWeekendSupplyEvent>() is { UIState: UIStateType.Opened }, 3);
        var popup = UIManager.Instance.GetOpenedUI<UIWeekendSupplyEvent>()!;
        for (var i = 0; i < 2; i++) // One by one: their points' first prize is left for later.
        {
            List<MissionView> tasks = [];
            popup.Object.GetAllBelow(tasks);
            run.Tap(GameRun.Part(tasks.First(static row => row.Index == 0).Object, "claim"));
            run.Run(2);
        }
        Assert.Equal(20, Save.Mission.GetMissionData(Goal).Value);

        run.Time.Advance(weekend.End.RemainSeconds + 3600);
        run.Run(2.1);
        Assert.True(GameRun.Part(popup, "claims").IsActive);
        var gems = Save.Gem.TotalCount;
        List<MissionTargetView> lanterns = [];
        GameRun.Part(popup, "goal").GetAllBelow(lanterns, includeInactive: false);
        run.Tap(GameRun.Part(lanterns[0].Object, "ready"));
        run.Run(2);
        run.Press(Key.Escape);
        run.Run(2);
        Assert.Equal(gems + 30, Save.Gem.TotalCount);

        weekend.Start += TimeSpan.FromHours(9); // The same weekend, seen from another time zone.
        Save.Mission.Refresh();
        Assert.Equal(20, Save.Mission.GetMissionData(Goal).Value);

        run.Time.Advance(weekend.Delete.RemainSeconds);
        run.Run(3);
        Assert.Equal((UIStateType.Closed, false), (popup.UIState, GameRun.Part(icon, "pivot").IsActiveSelf));
        run.Time.Advance(TimeSpan.FromDays(4).TotalSeconds);
        run.Run(2.1);
        Assert.Equal(0, Save.Mission.GetMissionData(Goal).Value); // The next one.
    }

    [Fact]
    public void A_stat_is_raised_as_long_as_its_icon_says()
    {
        run.SignIn();
        PlatformManager.Instance.RemoteConfig.BuffEventDataSet = null;
        run.Run(1.1);
        Save.UnlockContents(ContentsType.GameEvent);
        var gold = Gold();
        Test.BuffEvent("bf_gold", 100);
        Test.BuffEvent("bf_mine", 200);
        run.Run(2.1);
        Assert.Equal((2, 2 * gold), (Icons(), Gold()));
        run.Time.Advance(100);
        run.Run(2.1);
        Assert.Equal((1, gold), (Icons(), Gold()));
        run.Time.Advance(100);
        run.Run(2.1);
        Assert.Equal(0, Icons());

        static double Gold() => GameRun.Game.UpgradeStatus.Get(MasterUpgradeType.Gold, 1.0);
    }

    private static int Icons()
    {
        List<BuffEventIcon> icons = [];
        Lobby.GetAllBelow(icons, includeInactive: false);
        return icons.Count;
    }
}
