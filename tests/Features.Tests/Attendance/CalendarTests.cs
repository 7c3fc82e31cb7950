using Engine;
using MasterData;

namespace HollowLantern.Features.Tests.Attendances;

/// <summary>More than a week of visits.</summary>
public class CalendarTests(GameRun run) : IClassFixture<GameRun>
{
    [Fact]
    public void Seven_lanterns_light_up_day_by_day_and_on_the_eighth_the_string_begins_anew()
    {
        UserData.Data.UnlockContents(ContentsType.Attendance);
        for (var day = 0; day < 8; day++)
        {
            run.Time.Advance(24 * 3600);
            UILobby.ReserveLobbyProcess();
            for (var time = 0; time < 60 && !UIManager.Instance.GetOpenedUI<UIAttendance>(out _); time++) Pass();
            Assert.True(UIManager.Instance.GetOpenedUI<UIAttendance>(out var popup));
            run.Run(2.5);
            Assert.Equal(day % 7 + 1, Enumerable.Range(1, 7).Count(which => GameRun.Part(GameRun.Part(popup!, "views" + which), "flame").Get<CanvasGroup>()!.Alpha > 0.5f));
            for (var time = 0; time < 60 && UIManager.Instance.IsDimmedScreenOn; time++) Pass();
        }
        Assert.Empty(run.Errors);
    }

    /// <summary>Whatever else greets the player is put away.</summary>
    private void Pass()
    {
        if (UIManager.Instance.IsDimmedScreenOn) run.Press(Key.Escape);
        run.Run(0.5);
    }
}
