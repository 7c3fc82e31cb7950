/*
 * Checks curve lengths and splitting in FastBezier against results that can be worked out another
 * way. The curve's Length is held against InterpolatedLength, which adds up chords, or against the
 * plain distance where the curve is straight. Tolerances are loose where chords are the yardstick
 * and tight where the answer is known.
 */
using FastBezier;

namespace QuenAsset.Tests.Maths;

public class BezierTests
{
    private static readonly V3D A = new(0f, 0f, 0f), B = new(1f, 2f, 0f), C = new(3f, -1f, 1f), D = new(4f, 0f, 0f);

    [Fact]
    public void Lengths_agree_with_many_short_chords()
    {
        Assert.Equal(new Bezier2(A, B, C).InterpolatedLength, new Bezier2(A, B, C).Length, 0.005f);
        Assert.Equal(new Bezier3(A, B, C, D).InterpolatedLength, new Bezier3(A, B, C, D).Length, 0.1f);
        Assert.Equal(3f, new Bezier3(A, new(1f, 0f, 0f), new(2f, 0f, 0f), new(3f, 0f, 0f)).Length, 1e-5f);
        // Out towards B and back: the turn is at t = 0.5, halfway to B, so two halves make one
        // full distance.
        Assert.Equal((B - A).Length, new Bezier2(A, B, A).Length);
        Assert.Equal((C - A).Length, new Bezier2(A, A, C).Length);
        Assert.Equal(0f, new Bezier2(A, A, A).Length);
    }

    [Theory]
    [InlineData(3f, -3f)]
    [InlineData(0.96f, -3.8f)]
    [InlineData(2.04f, 1.97f)]
    public void A_straight_curve_that_turns_back_has_a_length(float drawnTo, float end)
    {
        V3D start = new(0.3f, -1.7f, 2.1f), way = new(1.1f, -0.7f, 2.3f);
        // Distance along the line is 2t(1-t)·drawnTo + t²·end. For 3 and -3 that is 6t - 9t²,
        // which turns at t = 1/3 having reached 1, then runs to -3: 1 + 4 = 5 times the length of
        // way.
        V3D control = start + way * drawnTo, last = start + way * end;
        var chords = new Bezier2(start, control, last).InterpolatedLength;
        Assert.Equal(chords, new Bezier2(start, control, last).Length, chords * 0.002f);
        // The same curve written as a cubic: its inner points lie two thirds of the way from
        // either end to the quadratic's control point.
        Assert.Equal(chords, new Bezier3(start, start + (control - start) * (2f / 3f), control + (last - control) / 3f, last).Length, chords * 0.002f);
    }

    [Fact]
    public void A_split_curve_stays_the_same_curve()
    {
        var curve = new Bezier3(A, B, C, D);
        var parts = curve.SplitAt(0.25f);
        // The first part covers t from 0 to 0.25, so its middle is 0.125; the second covers 0.25
        // to 1, with its middle at 0.625.
        Assert.True((parts[0].P(0.5f) - curve.P(0.125f)).Length < 1e-5f);
        Assert.True((parts[1].P(0.5f) - curve.P(0.625f)).Length < 1e-5f);
    }

    [Fact]
    public void Chords_end_on_very_long_curves() =>
        Assert.Equal(60_000f, new Bezier2(A, new(20_000f, 0f, 0f), new(60_000f, 0f, 0f)).InterpolatedLength, 10f);
}
