/*
 * Drives curve routines frame by frame with an App stepped by hand, and records the values they
 * tell and how often they end. Both records are fields, which start empty as xUnit makes a new
 * instance per test.
 */
using System.Numerics;

namespace QuenAsset.Tests.Curves;

public class CurveRoutineTests : Stage
{
    private readonly List<float> _values = [];
    private int _ends;

    [Fact]
    public void Begins_at_0_and_ends_the_frame_after_the_time_is_up()
    {
        App.Step(0.4);
        // The routine runs up to its first wait at once and tells 0 without a step; the 0.4
        // seconds stepped before do not count.
        Host.StartRoutine(FromToCurve.Linear.Routine(_values.Add, () => _ends++));
        Assert.Equal([0f], _values);
        App.Step(0.4);
        App.Step(0.4);
        Assert.Equal(0, _ends);
        // The time reaches 1.2 here, and the value is held at 1.0.
        App.Step(0.4);
        App.Step(0.4);
        Assert.Equal(["0.0", "0.4", "0.8", "1.0"], _values.Select(value => value.ToString("0.0")));
        Assert.Equal(1, _ends);
    }

    [Fact]
    public void Without_time_there_is_only_the_end()
    {
        Host.StartRoutine((FromToCurve.Linear with { Duration = 0f }).Routine(_values.Add, () => _ends++));
        Host.StartRoutine((WeightCurve.Linear with { Speed = -2f }).Routine(_values.Add, () => _ends++));
        // Without a callback for values this routine tells no end either, so the count below stays
        // at 2.
        Host.StartRoutine(FromTo01Curve.Linear.Routine(0.5f, (Action<float>?)null, () => _ends++));
        Assert.Equal([1f, 1f], _values);
        Assert.Equal(2, _ends);
    }

    [Fact]
    public void A_paused_game_holds_scaled_routines_only()
    {
        App.Clock.TimeScale = 0f;
        var places = new List<(float, Vector2)>();
        Host.StartRoutine(FromToCurve.Linear.Routine(_values.Add));
        Host.StartRoutine(FromTo01Curve2.Linear.UnscaledRoutine(CurveDirection.Mirror, 0.1f, (ratio, place) => places.Add((ratio, place))));
        Steps(20);
        Assert.All(_values, value => Assert.Equal(0f, value));
        // The unscaled routine finished in spite of the pause. Mirror runs from the end to the
        // start, so at ratio 1 the place is zero.
        Assert.Equal((1f, Vector2.Zero), places[^1]);
    }

    [Fact]
    public void Stopped_early_it_tells_no_end()
    {
        var run = Host.StartRoutine(FromToCurve.Linear.Routine(_values.Add, () => _ends++));
        Steps(3);
        run.Stop();
        Steps(100);
        // One value on starting and one for each of the three steps.
        Assert.Equal(4, _values.Count);
        Assert.Equal(0, _ends);
    }

    [Fact]
    public void Runs_without_garbage()
    {
        var sum = 0f;
        Host.StartRoutine((FromToCurve.Default with { Duration = 1000f }).Routine(value => sum += value));
        // Running for a while first lets one-time allocations pass; the duration of 1000 keeps the
        // routine alive while it is measured.
        Steps(200);
        Assert.Equal(0, Garbage.Of(() => Steps(50)));
    }
}
