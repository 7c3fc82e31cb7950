namespace FastBezier;

/// <summary>A cubic curve from A to D, drawn towards B and then C.</summary>
public sealed class Bezier3(V3D a, V3D b, V3D c, V3D d) : ILine
{
    public const float InterpolationPrecision = 0.001f;
    public const float LineInterpolationPrecision = 0.05f;
    private const float Div18Sqrt3 = 10.392305f;
    private const float OneThird = 1f / 3f;

    public readonly V3D A = a, B = b, C = c, D = d;

    /// <summary>The length, from pieces that quadratic curves follow closely enough.</summary>
    public float Length
    {
        get
        {
            var (length, rest) = (0f, this);
            while (rest.Tmax < 1f)
            {
                var pieces = rest.SplitAt(rest.Tmax);
                length += pieces[0].QLength;
                rest = pieces[1];
            }
            return length + rest.QLength;
        }
    }

    /// <summary>The length of many short chords.</summary>
    public float InterpolatedLength => Chords.Sum(this, LineInterpolationPrecision / (D - A).Length);

    /// <summary>The length of the one quadratic curve that comes closest.</summary>
    public float QLength => M.Length;

    internal V3D Q => (3f * C - D + 3f * B - A) / 4f;
    internal Bezier2 M => new(A, Q, D);
    internal float D01 => (D - 3f * C + 3f * B - A).Length / 2f;

    /// <summary>How far along the quadratic curve stays close enough; endless when this curve is one.</summary>
    internal float Tmax => MathF.Pow(Div18Sqrt3 * InterpolationPrecision / D01, OneThird);

    public V3D P(float t) => A + 3f * t * (B - A) + 3f * t * t * (C - 2f * B + A) + t * t * t * (D - 3f * C + 3f * B - A);

    /// <summary>The parts before and after a point.</summary>
    public Bezier3[] SplitAt(float t)
    {
        V3D ab = V3D.Interpolate(A, B, t), bc = V3D.Interpolate(B, C, t), cd = V3D.Interpolate(C, D, t);
        V3D abc = V3D.Interpolate(ab, bc, t), bcd = V3D.Interpolate(bc, cd, t), split = P(t);
        return [new(A, ab, abc, split), new(split, bcd, cd, D)];
    }
}
