/*
 * Pins down the easing shapes by their value at a quarter and at both ends, and the text form in
 * which a shape and its strength are written. Shapes are compared as values, so what TryParse
 * reads must equal one that is built directly.
 */
namespace Engine.Tests;

public class InterpolationTests
{
    [Theory]
    [InlineData(InterpolationKind.Linear, 0.25f)]
    [InlineData(InterpolationKind.Accelerate, 0.0625f)]
    [InlineData(InterpolationKind.Decelerate, 0.4375f)]
    [InlineData(InterpolationKind.AccelerateDecelerate, 0.125f)]
    [InlineData(InterpolationKind.Anticipate, -0.0641f)]
    [InlineData(InterpolationKind.Overshoot, 0.8174f)]
    [InlineData(InterpolationKind.AnticipateOvershoot, -0.0438f)]
    [InlineData(InterpolationKind.Bounce, 0.4727f)]
    [InlineData(InterpolationKind.Parabolic, 0.75f)]
    [InlineData(InterpolationKind.Sine, 0.5f)]
    public void Has_its_shape_and_exact_ends(InterpolationKind kind, float atQuarter)
    {
        var usual = new Interpolation(kind);
        Assert.Equal(atQuarter, usual.Evaluate(0.25f), 0.0002f);
        // Parabolic and Sine go out and come back, so they end at 0 where the others end at 1.
        var end = kind is InterpolationKind.Parabolic or InterpolationKind.Sine ? 0f : 1f;
        foreach (var strength in new[] { 0f, 0.3f, 0.5f, 1f })
        {
            var shape = new Interpolation(kind, strength);
            Assert.Equal((0f, end), (shape.Evaluate(0f), shape.Evaluate(1f)));
            // Times outside 0 to 1 are held at the ends, unlike those of a custom curve.
            Assert.Equal((0f, end), (shape.Evaluate(-3f), shape.Evaluate(7f)));
            // Strengths of 0 and 1 are the likeliest to divide by zero, hence the walk through the
            // whole range.
            for (var t = 0f; t < 1f; t += 0.01f) Assert.True(float.IsFinite(shape.Evaluate(t)));
        }
    }

    /// <summary>
    /// A missing strength reads as 0.5. The bare "3" must be refused, though Enum.TryParse alone
    /// would take it for a kind.
    /// </summary>
    [Theory]
    [InlineData("linear", InterpolationKind.Linear, 0.5f)]
    [InlineData(" Overshoot  0.3 ", InterpolationKind.Overshoot, 0.3f)]
    [InlineData("3", null, 0f)]
    [InlineData("wobble", null, 0f)]
    [InlineData("sine much", null, 0f)]
    [InlineData("", null, 0f)]
    public void Reads_text(string text, InterpolationKind? kind, float strength)
    {
        Assert.Equal(kind is not null, Interpolation.TryParse(text, out var read));
        if (kind is not null) Assert.Equal(new(kind.Value, strength), read);
    }
}
