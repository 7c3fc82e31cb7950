using static HollowLantern.Invocator.ModeType;

namespace HollowLantern.Tests.Battle;

public sealed class InvocatorTests
{
    [Theory]
    [InlineData(Once, "", "1", "", "", 2, "1")]
    [InlineData(PerSecond, "2", "0.5", "", "", 2, "0.5 1 1.5")]
    [InlineData(PerSecond, "0", "0.5", "", "", 2, "0.5")]
    [InlineData(PerSecond, "10", "", "2", "", 2, "0 0.1")]
    [InlineData(PerSecond, "1", "", "", "2", 9, "0 1")]
    [InlineData(PerSecond, "1", "", "", "1.5", 3, "0 1 2")]
    [InlineData(PerSecond, "1", "", "", "7", 3, "0 1 2")]
    [InlineData(Period, "0.5", "1", "", "", 2, "1 1.5")]
    [InlineData(Count, "3", "", "", "", 2, "0 1 2")]
    [InlineData(Count, "3", "", "2", "", 2, "0 1")]
    [InlineData(Count, "2.5", "", "", "", 2, "0 2")]
    [InlineData(Count, "3.5", "0.5", "", "", 2, "0.5 1 1.5 2")]
    [InlineData(Count, "", "0.5", "", "", 2, "0.5")]
    [InlineData(Count, "3", "2", "", "", 2, "2 2 2")]
    [InlineData(PerSecond, "NaN", "", "", "", 2, "0")]
    [InlineData(Period, "1", "NaN", "", "", 2, "0 1")]
    public void Falls_due_by_its_mode(Invocator.ModeType mode, string value, string delay, string count, string seconds, float duration, string due)
    {
        var invocator = new Invocator { Mode = mode, Value = new(value), Delay = new(delay), LimitCount = Limit(count), LimitDuration = Limit(seconds) };
        Assert.Equal(due, string.Join(' ', invocator.ForEachAllTiming(duration).Select(time => Math.Round(time, 4))));
        Assert.Equal(due.Split(' ').Length, invocator.GetAllTimingCount(duration));

        static ToggleParameter Limit(string text) => new(text) { IsEnabled = text.Length > 0 };
    }

    [Theory]
    [InlineData(PerSecond, "100")]
    [InlineData(Period, "0")]
    public void Never_runs_faster_than_sixty_times_a_second(Invocator.ModeType mode, string value) =>
        Assert.Equal(60, new Invocator { Mode = mode, Value = new(value) }.GetAllTimingCount(0.995f));

    /// <summary>Whatever the delay and the length come to in binary.</summary>
    [Fact]
    public void A_spread_always_has_its_last_one()
    {
        for (var delay = 0; delay < 10; delay++)
            for (var duration = 10; duration < 60; duration++)
                Assert.Equal(4, new Invocator { Mode = Count, Value = new(4), Delay = new(delay * 0.1f) }.GetAllTimingCount(duration * 0.1f));
    }

    [Fact]
    public void A_late_frame_is_told_one_due_time_after_the_other()
    {
        var invocator = new Invocator { Mode = PerSecond, Value = new(2), Delay = new(0.5f) };
        Assert.Equal((-1, 1), (invocator.GetIndex(2f, 0.4f), invocator.GetIndex(2f, 1.2f)));
        var copy = invocator.Copy();
        copy.Ready(2f);
        Assert.False(copy.Check(0.4f));
        Assert.True(copy.Check(1.2f) && copy.LastInvokedTime == 0.5f);
        Assert.True(copy.Check(1.2f) && copy.LastInvokedTime == 1f);
        Assert.False(copy.Check(1.2f));
        Assert.Equal(0, invocator.InvocationCount);
    }
}
