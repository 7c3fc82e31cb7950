namespace FastBezier;

/// <summary>A quadratic curve from A to C, drawn towards B.</summary>
public sealed class Bezier2(V3D a, V3D b, V3D c) : ILine
{
    public const float InterpolationPrecision = 0.001f;

    public readonly V3D A = a, B = b, C = c;

    /// <summary>The exact length.</summary>
    public float Length
    {
        get
        {
            if (StraightLength is { } straight) return straight;
            V3D a = A - 2f * B + C, d = B - A;
            if (a.Zero) return 2f * d.Length;

            // With u = t + shift, the speed at t is 2|a| √(u² + gap). A straight curve that turns back has no gap.
            double square = a.Dot(a), shift = a.Dot(d) / square, gap = Math.Pow(a.Cross(d).Length / square, 2.0);
            return (float)(Math.Sqrt(square) * (Way(1.0 + shift, gap) - Way(shift, gap)));
        }
    }

    /// <summary>The length of many short chords.</summary>
    public float InterpolatedLength => StraightLength ?? Chords.Sum(this, InterpolationPrecision / (C - A).Length);

    public V3D P(float t) => (1f - t) * (1f - t) * A + 2f * t * (1f - t) * B + t * t * C;

    private static double Way(double u, double gap) =>
        u * Math.Sqrt(u * u + gap) + (gap > 0.0 ? gap * Math.Asinh(u / Math.Sqrt(gap)) : 0.0);

    private float? StraightLength => A == C ? (A - B).Length : B == A || B == C ? (A - C).Length : null;
}
