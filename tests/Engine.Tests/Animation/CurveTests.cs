/*
 * Checks how curves, gradients and min-max curves turn a time into a value, by comparing Evaluate
 * with numbers worked out by hand. Most of the tests lean on one shared ramp, which rises from 0
 * to 10 between times 1 and 2 and falls back to 0 at 4. Since it is static, a test that changes
 * settings has to work on a copy.
 */
namespace Engine.Tests;

public class CurveTests
{
    private static readonly AnimationCurve Ramp = AnimationCurve.Linear((1f, 0f), (2f, 10f), (4f, 0f));

    /// <summary>
    /// The keys span 3, so Loop takes 4.5 to 1.5 and 0 to 3, both worth 5. PingPong mirrors at the
    /// ends: 5 becomes 3, and 0 becomes 2, the peak.
    /// </summary>
    [Theory]
    [InlineData(WrapMode.Clamp, -5f, 0f)]
    [InlineData(WrapMode.Clamp, 1.25f, 2.5f)]
    [InlineData(WrapMode.Clamp, 3f, 5f)]
    [InlineData(WrapMode.Clamp, 9f, 0f)]
    [InlineData(WrapMode.Loop, 4.5f, 5f)]
    [InlineData(WrapMode.Loop, 0f, 5f)]
    [InlineData(WrapMode.PingPong, 5f, 5f)]
    [InlineData(WrapMode.PingPong, 0f, 10f)]
    public void Curve_goes_through_its_keys_and_wraps_outside(WrapMode wrap, float time, float expected)
    {
        var curve = Ramp.Copy();
        (curve.WrapBefore, curve.WrapAfter) = (wrap, wrap);
        Assert.Equal(expected, curve.Evaluate(time), 0.0001f);
        Assert.Equal(WrapMode.Clamp, Ramp.WrapAfter);
    }

    [Fact]
    public void Curve_is_smooth_where_its_slopes_say_so()
    {
        var ease = AnimationCurve.EaseInOut(0f, 0f, 2f, 4f);
        Assert.Equal((0f, 2f, 4f), (ease.Evaluate(0f), ease.Evaluate(1f), ease.Evaluate(2f)));
        // A quarter of the way, 3t² - 2t³ is 0.15625, and times 4 that gives 0.625.
        Assert.Equal(0.625f, ease.Evaluate(0.5f), 0.0001f);
        // Two keys share time 1, which makes a jump; at exactly 1 the later key counts.
        var step = AnimationCurve.Linear((0f, 1f), (1f, 1f), (1f, 3f), (2f, 3f));
        Assert.Equal((1f, 3f), (step.Evaluate(0.999f), step.Evaluate(1f)));
        Assert.Equal((0f, 5f), (new AnimationCurve().Evaluate(1f), new AnimationCurve(new CurveKey(1f, 5f)).Evaluate(0f)));
    }

    [Fact]
    public void Custom_interpolation_follows_its_curve_also_beyond_1()
    {
        Assert.Equal(2.5f, new Interpolation(Ramp).Evaluate(1.25f));
        Assert.Throws<InvalidOperationException>(() => new Interpolation(InterpolationKind.CustomCurve).Evaluate(0f));
    }

    [Fact]
    public void Gradient_blends_colour_and_alpha_apart()
    {
        // The colour keys are given latest first, so the result must not depend on their order.
        var gradient = new Gradient
        {
            ColorKeys = [new(Color.White, 0.75f), new(Color.Black, 0.25f)],
            AlphaKeys = [new(1f, 0f), new(0f, 1f)],
        };
        Assert.Equal(Color.Black.WithAlpha(0.9f), gradient.Evaluate(0.1f));
        Assert.Equal(new Color(0.5f, 0.5f, 0.5f, 0.5f), gradient.Evaluate(0.5f));
        Assert.Equal(Color.White.WithAlpha(0f), gradient.Evaluate(2f));
        gradient.Mode = GradientMode.Fixed;
        // Fixed takes the next key at or after the time: 0.2 gets the black of 0.25, 0.3 the white
        // of 0.75, and both the alpha of the key at 1.
        Assert.Equal((Color.Black.WithAlpha(0f), Color.White.WithAlpha(0f)), (gradient.Evaluate(0.2f), gradient.Evaluate(0.3f)));
        Assert.Equal(new Color(0.5f, 0.5f, 0.5f, 0.5f), new Gradient(Color.Black, Color.White.WithAlpha(0f)).Evaluate(0.5f));
    }

    [Fact]
    public void Min_max_curve_blends_between_its_bounds()
    {
        Assert.Equal(3f, new MinMaxCurve(3f).Evaluate(0.5f, 0f));
        Assert.Equal(2.5f, new MinMaxCurve(2f, 4f).Evaluate(9f, 0.25f));
        Assert.Equal(15f, new MinMaxCurve(Ramp, 3f).Evaluate(1.5f, 0f));
        // Halfway between 0 and the ramp's 10 is 5, doubled by the scale.
        Assert.Equal(10f, new MinMaxCurve(AnimationCurve.Linear((0f, 0f)), Ramp, 2f).Evaluate(2f, 0.5f));
        Assert.Equal(0f, default(MinMaxCurve).Evaluate(1f));
    }
}
