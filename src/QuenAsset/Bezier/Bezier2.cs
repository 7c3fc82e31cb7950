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

            // The speed's square is Kt² + Lt + N.
            double k = 4.0 * a.Dot(a), l = 8.0 * a.Dot(d), n = 4.0 * d.Dot(d);
            var length = ((2.0 * k + l) * Math.Sqrt(k + l + n) - l * Math.Sqrt(n)) / (4.0 * k);
            var rest = 4.0 * k * n - l * l;
            if (rest != 0.0)
                length += rest / (8.0 * Math.Pow(k, 1.5)) * (Math.Log(2.0 * k + l + 2.0 * Math.Sqrt(k * (k + l + n))) - Math.Log(l + 2.0 * Math.Sqrt(n * k)));
            return (float)length;
        }
    }

    /// <summary>The length of many short chords.</summary>
    public float InterpolatedLength => StraightLength ?? Chords.Sum(this, InterpolationPrecision / (C - A).Length);

    public V3D P(float t) => (1f - t) * (1f - t) * A + 2f * t * (1f - t) * B + t * t * C;

    private float? StraightLength => A == C ? (A - B).Length : B == A || B == C ? (A - C).Length : null;
}
