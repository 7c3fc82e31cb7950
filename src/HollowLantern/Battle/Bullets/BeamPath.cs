using System.Numerics;

namespace HollowLantern;

/// <summary>A smooth path that is walked at an even pace.</summary>
public sealed class BeamPath
{
    private const int Steps = 24;

    private (float Length, Vector3 Place)[]? _walk;

    /// <summary>Where it begins, then for each stretch two handles and its end.</summary>
    public Vector3[] Points = [];

    public float Length => Walk is [.., var last] ? last.Length : 0f;

    /// <summary>The place after that much of the path.</summary>
    public Vector3 GetPosition(float length)
    {
        var walk = Walk;
        if (walk.Length == 0) return Vector3.Zero;
        var next = Array.FindIndex(walk, place => place.Length >= length);
        if (next <= 0) return next < 0 ? walk[^1].Place : walk[0].Place;
        var (from, to) = (walk[next - 1], walk[next]);
        return Vector3.Lerp(from.Place, to.Place, (length - from.Length) / (to.Length - from.Length));
    }

    private (float Length, Vector3 Place)[] Walk => _walk ??= MakeWalk();

    private (float, Vector3)[] MakeWalk()
    {
        if (Points.Length == 0) return [];
        var walk = new List<(float Length, Vector3 Place)> { (0f, Points[0]) };
        for (var i = 0; i + 3 < Points.Length; i += 3)
        {
            var stretch = new FastBezier.Bezier3(Points[i], Points[i + 1], Points[i + 2], Points[i + 3]);
            for (var step = 1; step <= Steps; step++)
            {
                Vector3 place = stretch.P(step / (float)Steps);
                walk.Add((walk[^1].Length + Vector3.Distance(walk[^1].Place, place), place));
            }
        }
        return [.. walk];
    }
}
