namespace FastBezier;

/// <summary>A line from its first point at 0 to its last at 1.</summary>
public interface ILine
{
    float Length { get; }
    V3D P(float t);
}

public sealed class LinearLine(V3D a, V3D b) : ILine
{
    public readonly V3D A = a, B = b;

    public float Length => (A - B).Length;
    public V3D P(float t) => (1f - t) * A + t * B;
}

internal static class Chords
{
    // Chords so short that floats hardly tell their ends apart would only add noise, and take for ever.
    private const double ShortestStep = 1e-6;

    /// <summary>The length of short chords along a line; what is left after the last whole step doesn't count.</summary>
    public static float Sum(ILine line, double step)
    {
        step = Math.Max(step, ShortestStep);
        var (sum, last) = (0.0, line.P(0f));
        for (var i = 1; i * step < 1.0; i++)
        {
            var next = line.P((float)(i * step));
            sum += (next - last).Length;
            last = next;
        }
        return (float)sum;
    }
}
