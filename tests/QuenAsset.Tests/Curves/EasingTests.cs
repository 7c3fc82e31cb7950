/*
 * Checks the easing equations, the wrapping of times outside 0 to 1, curves drawn by hand, and the
 * directions of FromToCurve. Known values are compared as well as general rules, so that a wrong
 * equation which still begins and ends rightly is noticed.
 */
using Engine;

namespace QuenAsset.Tests.Curves;

public class EasingTests
{
    public static TheoryData<EasingFunction> Functions => [.. Enum.GetValues<EasingFunction>()];

    [Theory]
    [MemberData(nameof(Functions))]
    public void Equations_go_from_start_to_end_with_their_slope(EasingFunction function)
    {
        Easing easing = function;
        Assert.Equal(2f, easing.Eval(2f, 5f, 0f), 0.005f);
        Assert.Equal(5f, easing.Eval(2f, 5f, 1f), 0.005f);
        foreach (var t in new[] { 0.1f, 0.3f, 0.45f, 0.55f, 0.7f, 0.85f })
        {
            const float step = 0.002f;
            // The slope is measured between two points 0.002 to either side of t and compared with
            // EvalGradient. No t is near 0.5, where the in-out equations change halves. The
            // tolerance grows with the slope, since the measured one is a rough value itself.
            var measured = (easing.Eval(0f, 2f, t + step) - easing.Eval(0f, 2f, t - step)) / (2f * step);
            Assert.Equal(measured, easing.EvalGradient(0f, 2f, t), 0.02f + MathF.Abs(measured) * 0.02f);
        }
    }

    /// <summary>
    /// The values follow from the usual equations: EaseOutQuad at 0.25 is 1 - 0.75² = 0.4375,
    /// EaseInExpo at 0.5 is 2^-5 = 0.03125. The back and elastic ones may leave the range 0 to 1.
    /// </summary>
    [Theory]
    [InlineData(EasingFunction.EaseOutQuad, 0.25f, 0.4375f)]
    [InlineData(EasingFunction.EaseInOutCubic, 0.25f, 0.0625f)]
    [InlineData(EasingFunction.EaseOutBounce, 0.5f, 0.765625f)]
    [InlineData(EasingFunction.EaseInBack, 0.5f, -0.0876975f)]
    [InlineData(EasingFunction.EaseOutElastic, 0.1f, 1.25f)]
    [InlineData(EasingFunction.EaseInExpo, 0.5f, 0.03125f)]
    [InlineData(EasingFunction.EaseInOutBack, 0.25f, -0.0996818f)]
    public void Equations_have_their_known_shapes(EasingFunction function, float t, float value) =>
        Assert.Equal(value, new Easing(function).Eval(t), 1e-4f);

    /// <summary>
    /// A new Easing is linear, so its result is the wrapped time itself. Loop takes -0.25 to 0.75,
    /// PingPong takes 1.5 back to 0.5, and an unknown mode clamps.
    /// </summary>
    [Theory]
    [InlineData(Easing.WrapType.Loop, 1f, 0f)]
    [InlineData(Easing.WrapType.Loop, 2.5f, 0.5f)]
    [InlineData(Easing.WrapType.Loop, -0.25f, 0.75f)]
    [InlineData(Easing.WrapType.PingPong, 1.5f, 0.5f)]
    [InlineData(Easing.WrapType.PingPong, 2f, 0f)]
    [InlineData(Easing.WrapType.PingPong, -0.5f, 0.5f)]
    [InlineData(Easing.WrapType.Clamp, -3f, 0f)]
    [InlineData((Easing.WrapType)9, 7f, 1f)]
    public void Times_outside_are_wrapped(Easing.WrapType mode, float t, float wrapped) =>
        Assert.Equal(wrapped, new Easing { WrapMode = mode }.Eval(t), 1e-6f);

    [Fact]
    public void A_curve_drawn_by_hand_sees_to_its_times_itself()
    {
        var line = AnimationCurve.Linear((0f, 0f), (3f, 3f));
        var easing = new Easing(line) { WrapMode = Easing.WrapType.Loop };
        // Loop would make 0.5 of this time; a drawn curve gets it unwrapped.
        Assert.Equal(1.5f, easing.Eval(1.5f), 1e-6f);
        Assert.Equal(1f, easing.EvalGradient(0f, 1f, 1f), 1e-4f);

        var copy = easing.Copy();
        line.Keys = [new(0f, 7f)];
        // The copy has keys of its own and does not follow the change to line. The wrap mode is
        // not taken along: Loop becomes Clamp.
        Assert.Equal(1.5f, copy.Eval(1.5f), 1e-6f);
        Assert.Equal(Easing.WrapType.Clamp, copy.WrapMode);
    }

    [Fact]
    public void Directions_differ_in_shape()
    {
        var curve = FromToCurve.Default with { Easing = EasingFunction.EaseInQuad, From = 10f, To = 20f, Duration = 2f };
        // Times are in seconds: 1 of 2 is half way, and 10 + 10 × 0.5² = 12.5.
        Assert.Equal(12.5f, curve.Evaluate(1f));
        // At a quarter of the time Reverse plays the same curve backwards, 0.75² = 0.5625, while
        // Mirror swaps the ends and keeps the slow beginning, 0.25² = 0.0625.
        Assert.Equal(10f + 10f * 0.5625f, curve.Evaluate(CurveDirection.Reverse, 0.5f));
        Assert.Equal(20f - 10f * 0.0625f, curve.Evaluate(CurveDirection.Mirror, 0.5f));
        // Without a duration the curve stands at the end of its direction, without an easing at
        // the beginning.
        Assert.Equal((20f, 10f), ((curve with { Duration = 0f }).Evaluate(0f), (curve with { Duration = 0f }).Evaluate(CurveDirection.Reverse, 0f)));
        Assert.Equal((10f, 20f), ((curve with { Easing = null }).Evaluate(1f), (curve with { Easing = null }).Evaluate(CurveDirection.Mirror, 1f)));
    }
}
