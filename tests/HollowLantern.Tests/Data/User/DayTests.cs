using static HollowLantern.ResultCode;

namespace HollowLantern.Tests.Data.User;

public class DayTests : Operations
{
    private void NextDay() => Clock.Now = Clock.Now.AddDays(1);

    [Fact]
    public void AttendanceGoesInWeeks()
    {
        for (var day = 1; day <= 8; day++)
        {
            Assert.Equal(Success, Save.Attendance(out var rewards));
            Assert.Equal(MasterElementType.Rune, rewards!.FirstReward.Type);
            Assert.Equal(TimeRemained, Save.Attendance(out _));
            Assert.Equal((day, day == 8 ? 1 : day), (Save.Rune, Save.Mission.GetMissionData(M.MissionId_Attendance).Stage));
            NextDay();
        }
    }

    [Fact]
    public void AnEventHasItsOwnAttendance()
    {
        Assert.Equal(NotFoundMainEvent, Save.EventAttendance("unknown", out _));
        Assert.Equal([Success, TimeRemained], [Save.EventAttendance("harvest", out _), Save.EventAttendance("harvest", out _)]);
        NextDay();
        Save.EventAttendance("harvest", out _);
        Assert.Equal((2, 2), (Save.Rune, Save.Mission.GetMissionData(10502).Stage));
    }

    [Fact]
    public void ThePrismPassPaysEachDay()
    {
        Assert.Equal(ItemNotOwned, Save.PrismPassReward(out _));
        Save.AddPrismPass(2);
        Assert.Equal([Success, TimeRemained], [Save.PrismPassReward(out _), Save.PrismPassReward(out _)]);
        NextDay();
        Assert.Equal(Success, Save.PrismPassReward(out _));
        Assert.Equal(100, Save.Gem.FreeCount);
        NextDay();
        Assert.Equal(ItemNotOwned, Save.PrismPassReward(out _));
    }

    [Fact]
    public void TheDayTurnsJustAfterMidnight()
    {
        Assert.True(Save.CheckDailyReset());
        Clock.Now = Clock.Now.UtcDateTime.Date.AddDays(1);
        Assert.False(Save.CheckDailyReset());
        Clock.Now = Clock.Now.AddTicks(1);
        Assert.True(Save.CheckDailyReset());

        // A year ahead and back again: the next day is never more than a day away.
        Clock.Now = Clock.Now.AddYears(1);
        Save.CheckDailyReset();
        Save.Attendance(out _);
        Clock.Now = Clock.Now.AddYears(-1);
        Assert.False(Save.CheckDailyReset());
        Clock.Now = Clock.Now.AddDays(1);
        Assert.True(Save.CheckDailyReset());
        Assert.Equal(Success, Save.Attendance(out _));
    }

    /// <summary>In spring a day has 23 hours, in autumn 25. Where clocks change at midnight, it comes twice or never.</summary>
    [Theory]
    [InlineData("Europe/Berlin", "2026-03-29T00:30+01:00", "2026-03-30T00:00+02:00")]
    [InlineData("Europe/Berlin", "2026-10-25T00:30+02:00", "2026-10-26T00:00+01:00")]
    [InlineData("Atlantic/Azores", "2026-10-24T12:00+00:00", "2026-10-25T00:00+00:00")]
    [InlineData("America/Havana", "2026-03-07T12:00-05:00", "2026-03-08T01:00-04:00")]
    public void TheDayTurnsWithThePlayersClockAlsoWhenThatChanges(string zone, string day, string midnight)
    {
        (Clock.Zone, Clock.Now) = (TimeZoneInfo.FindSystemTimeZoneById(zone), DateTimeOffset.Parse(day));
        Assert.True(Save.CheckDailyReset());
        Clock.Now = DateTimeOffset.Parse(midnight);
        Assert.False(Save.CheckDailyReset());
        Clock.Now = Clock.Now.AddTicks(1);
        Assert.True(Save.CheckDailyReset());
    }

    [Fact]
    public void MembershipsMultiply()
    {
        Assert.Equal((1.0, false), (Save.GetMembershipGoldBonus(), Save.IsAnyMembershipHave()));
        foreach (var id in UserState.AllMemberships) Save.SetState(id, 1);
        Assert.Equal((6.0, true), (Save.GetMembershipGoldBonus(), Save.IsAllMembershipActivated()));
    }
}
