using Engine;

namespace HollowLantern.Features.Tests.Attendances;

/// <summary>The calendar that greets the player on a new day.</summary>
public class AttendanceTests(GameRun run) : IClassFixture<GameRun>
{
    [Fact]
    public void The_first_visit_of_a_day_lights_a_lantern_that_can_be_seen_and_then_pays()
    {
        Test.Contents_UnlockAll();
        UILobby.ReserveLobbyProcess();
        run.RunUntil(() => UIManager.Instance.GetOpenedUI<UIAttendance>().Exists(), limit: 10);
        var popup = UIManager.Instance.GetOpenedUI<UIAttendance>()!;
        run.App.MainThread.Post(popup.OnClickClose); // Still meant for something else.
        run.Run(0.5);
        Assert.Equal([true, false, false, false, false, false, false], Enumerable.Range(1, 7).Select(day => GameRun.Part(popup, "views" + day)).Select(static day => GameRun.Part(day, "frame").IsActive));
        run.Run(1.5);
        Assert.Equal([1f, 0f], new[] { 1, 2 }.Select(day => GameRun.Part(GameRun.Part(popup, "views" + day), "flame").Get<CanvasGroup>()!.Alpha));

        popup.OnClickClose();
        run.RunUntil(() => UIManager.Instance.GetOpenedUI<UIReward>().Exists(), limit: 5);
        Assert.Empty(run.Errors);
    }
}
