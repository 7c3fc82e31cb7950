using System.Numerics;

namespace QuenAsset;

/// <summary>What all curve records have in common: two ends, an easing and a direction.</summary>
internal static class CurveBlend
{
    public static float Between(Easing? easing, CurveDirection direction, float from, float to, float ratio)
    {
        var (start, end) = direction == CurveDirection.Mirror ? (to, from) : (from, to);
        return start + (end - start) * Part(easing, direction, ratio);
    }

    public static Vector2 Between(Easing? easing, CurveDirection direction, Vector2 from, Vector2 to, float ratio)
    {
        var (start, end) = direction == CurveDirection.Mirror ? (to, from) : (from, to);
        return start + (end - start) * Part(easing, direction, ratio);
    }

    /// <summary>A time as a part of the duration; all of it when there is none.</summary>
    public static float Ratio(float time, float duration) => duration > 0f ? time / duration : 1f;

    private static float Part(Easing? easing, CurveDirection direction, float ratio) =>
        easing?.Eval(direction == CurveDirection.Reverse ? 1f - ratio : ratio) ?? 0f;
}
