using System.Numerics;
using Engine;

namespace QuenAsset;

/// <summary>Points of rectangles. An inner offset moves all four edges inwards first; edges may cross.</summary>
public static class RectExtension
{
    /// <summary>A random point inside.</summary>
    public static Vector2 RandomPosition(this Rect rect, Vector2 innerOffset = default) => rect.RandomPosition(innerOffset, null);
    public static Vector2 RandomPosition(this Rect rect, Random? rand) => rect.RandomPosition(default, rand);

    public static Vector2 RandomPosition(this Rect rect, Vector2 innerOffset, Random? rand)
    {
        var (x, y) = Sides(rect, innerOffset);
        return new(x.Rand(rand), y.Rand(rand));
    }

    /// <summary>A random point of the border, long edges as likely as they are long.</summary>
    public static Vector2 RandomEdgePosition(this Rect rect, Vector2 innerOffset = default) => EdgePosition(rect, innerOffset, null);
    public static Vector2 RandomEdgePosition(this Rect rect, Random? rand) => rect.RandomEdgePosition(default, rand);
    public static Vector2 RandomEdgePosition(this Rect rect, Vector2 innerOffset, Random? rand) => EdgePosition(rect, innerOffset, rand ?? Surroundings.NewGenerator());

    /// <summary>The nearest point of the rectangle.</summary>
    public static Vector2 Clamp(this Rect rect, Vector2 vector, Vector2 innerOffset = default) => new(
        MathUtil.Clamp(vector.X, rect.XMin + innerOffset.X, rect.XMax - innerOffset.X),
        MathUtil.Clamp(vector.Y, rect.YMin + innerOffset.Y, rect.YMax - innerOffset.Y));

    /// <summary>A corner, the middle of an edge or the centre.</summary>
    public static Vector2 Get(this Rect rect, TextAnchor anchor) => rect.Position + rect.Size * anchor.ToFraction();

    private static Vector2 EdgePosition(Rect rect, Vector2 innerOffset, Random? rand)
    {
        var (x, y) = Sides(rect, innerOffset);
        float Draw() => (float?)rand?.NextDouble() ?? Surroundings.Random.Value;
        if (Draw() < x.Range / (x.Range + y.Range))
        {
            var place = x.Rand(rand);
            return new(place, Draw() < 0.5f ? y.Min : y.Max);
        }
        return new(Draw() < 0.5f ? x.Min : x.Max, y.Rand(rand));
    }

    private static (MinMaxFloat X, MinMaxFloat Y) Sides(Rect rect, Vector2 innerOffset) => (
        new(rect.XMin + innerOffset.X, rect.XMax - innerOffset.X),
        new(rect.YMin + innerOffset.Y, rect.YMax - innerOffset.Y));
}
