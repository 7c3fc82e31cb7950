namespace HollowLantern.Tests.Battle;

public sealed class GameTimeTests
{
    [Fact]
    public void It_stands_while_paused_or_without_scale_and_makes_up_for_nothing()
    {
        var (time, told) = (new GameTime(), new List<string>());
        time.OnScaleChanged += scale => told.Add($"x{scale}");
        time.OnPauseStateChanged += isPaused => told.Add(isPaused ? "pause" : "go");
        time.Process(0.5f);
        time.Scale = -3f;
        time.Process(0.5f);
        Assert.Equal((1, 0.5, 0f), (time.Frame, time.Time, time.DeltaTime));
        time.IsPaused = true;
        time.Scale = 2f;
        time.IsPaused = false;
        time.Process(0.5f);
        Assert.Equal((2, 1.5, 1f, 1.0), (time.Frame, time.Time, time.DeltaTime, time.UnscaledTime));
        Assert.Equal("x0 pause pause x2 go", string.Join(' ', told));
    }

    [Fact]
    public void After_a_year_it_still_counts_every_frame()
    {
        var time = new GameTime();
        time.Process(31_536_000f);
        for (var frame = 0; frame < 144; frame++) time.Process(1 / 144f);
        Assert.Equal(1, time.Time - 31_536_000, 3);
    }
}
