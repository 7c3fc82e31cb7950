using HollowLantern.Features.Tests.Event;
using MasterData;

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

    private void Set(double days)
    {
        run.Time.Advance(TimeSpan.FromDays(days).TotalSeconds);
        run.Run(4);
        run.CloseGreetings();
    }
}
