using HollowLantern.Features.Tests.Event;
using MasterData;
using QuenAsset;

namespace HollowLantern.Features.Tests.Online;

/// <summary>The machine's clock is set while the game runs.</summary>
public sealed class SetClockTests(GameRun run) : IClassFixture<GameRun>
{
    private static int Days => (int)UserData.Data.Mission.GetMissionData(10201).Value;

    /// <summary>The frames tell how much time has really passed, so what goes beyond that is the clock coming right.</summary>
    [Fact]
    public void One_that_was_behind_and_comes_right_bit_by_bit_pays_no_day_twice()
    {
        run.SignIn();
        UserData.Data.UnlockContents(ContentsType.Attendance);
        Set(1);
        var (days, stamps) = (Days, StampStore.Instance.Stamps);
        foreach (var step in (double[])[-3, 2, 0.5, 0.5]) Set(step);
        Assert.Equal((days, stamps), (Days, StampStore.Instance.Stamps));
        Set(1);
        Assert.Equal((days + 1, stamps + 1), (Days, StampStore.Instance.Stamps));
        Set(-400);
        Set(1);
        Assert.Equal((days + 1, stamps + 1), (Days, StampStore.Instance.Stamps));
    }

    /// <summary>Festivals return after twelve weeks, so a clock that runs ahead by as much shows the same one again.</summary>
    [Fact]
    public void What_is_won_at_a_festival_stays_when_the_clock_comes_right_and_goes_when_the_next_one_begins()
    {
        run.SignIn();
        while (MainManager.Instance.LiveMainEvents is not [var one] || one.End.Remains < TimeSpan.FromDays(10)) Set(1);
        var (id, row) = (MainManager.Instance.LiveMainEvents[0].Id, M.Data.GetMainEvent(MainManager.Instance.LiveMainEvents[0].Id));
        Win(500);
        Set(84);
        Assert.InRange(Points(), 0, 100); // The gift of the day.
        Win(700);
        Set(-84);
        Win(1000);
        for (var day = 0; day < 6; day++)
        {
            Assert.Equal(id, MainManager.Instance.LiveMainEvents[0].Id);
            Assert.InRange(Points(), 1700, 2300);
            Set(1);
        }
        Set(78);
        Assert.Equal(id, MainManager.Instance.LiveMainEvents[0].Id);
        Assert.InRange(Points(), 0, 100);

        long Points() => UserData.Data.GetEventPoint(row.EventId);
        void Win(int points) => UserData.Data.ModifyEventPoint(row.EventId, points);
    }

    /// <summary>The calendar was asked for at home.</summary>
    [Fact]
    public void Who_travels_with_the_game_running_has_festivals_that_begin_at_midnight_there()
    {
        run.SignIn();
        foreach (var hours in (int[])[9, -8, 0])
        {
            run.Time.Zone = TimeZoneInfo.CreateCustomTimeZone($"{hours}", TimeSpan.FromHours(hours), null, null);
            Set(1);
            run.WaitFor(static () => PlatformManager.Instance.RemoteConfig.MainEventDataSet!.Elements!.All(static festival => ((DateTime)festival.Start).ToLocal().TimeOfDay == default));
        }
    }

    private void Set(double days)
    {
        run.Time.Advance(TimeSpan.FromDays(days).TotalSeconds);
        run.Run(4);
        run.CloseGreetings();
    }
}
