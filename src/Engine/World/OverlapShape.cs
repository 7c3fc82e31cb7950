using System.Numerics;
using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>
/// A turned box with a rim around it. A circle is a box of size 0 with a rim, a segment a box without height, a point
/// has neither. Boxes that have a size carry no rim.
/// </summary>
/// <param name="Axis">Unit vector along the box's width.</param>
internal readonly record struct OverlapShape(Vector2 Center, Vector2 Axis, Vector2 Half, float Rim)
{
    public static OverlapShape Circle(Vector2 center, float radius) => new(center, Vector2.UnitX, Vector2.Zero, Math.Max(0f, radius));

    public static OverlapShape Box(Vector2 center, Vector2 size, float degrees)
    {
        var (sin, cos) = degrees == 0f ? (0f, 1f) : MathF.SinCos(degrees * (MathF.PI / 180f));
        return new(center, new(cos, sin), Vector2.Abs(size) * 0.5f, 0f);
    }

    public static OverlapShape Segment(Vector2 from, Vector2 to)
    {
        var way = to - from;
        var length = way.Length();
        return new((from + to) * 0.5f, length > 0f ? way / length : Vector2.UnitX, new(length * 0.5f, 0f), 0f);
    }

    /// <summary>Half the size of the upright box around it.</summary>
    public Vector2 Reach
    {
        get
        {
            var axis = Vector2.Abs(Axis);
            return new(axis.X * Half.X + axis.Y * Half.Y + Rim, axis.Y * Half.X + axis.X * Half.Y + Rim);
        }
    }

    /// <summary>True when the two have a point in common; touching counts.</summary>
    public static bool Overlap(in OverlapShape a, in OverlapShape b)
    {
        if (a.Half == Vector2.Zero) return IsNear(b, a.Center, a.Rim);
        if (b.Half == Vector2.Zero) return IsNear(a, b.Center, b.Rim);
        return !IsApart(a, b) && !IsApart(b, a);
    }

    /// <summary>Whether a point lies within a distance of the shape.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private static bool IsNear(in OverlapShape shape, Vector2 point, float distance)
    {
        var way = point - shape.Center;
        var own = new Vector2(way.X * shape.Axis.X + way.Y * shape.Axis.Y, way.Y * shape.Axis.X - way.X * shape.Axis.Y);
        var outside = Vector2.Max(Vector2.Abs(own) - shape.Half, Vector2.Zero);
        distance += shape.Rim;
        return outside.LengthSquared() <= distance * distance;
    }

    /// <summary>Whether one of a's own axes shows a gap between the boxes.</summary>
    private static bool IsApart(in OverlapShape a, in OverlapShape b)
    {
        var way = b.Center - a.Center;
        var cos = Math.Abs(Vector2.Dot(a.Axis, b.Axis));
        var sin = Math.Abs(a.Axis.X * b.Axis.Y - a.Axis.Y * b.Axis.X);
        return Math.Abs(way.X * a.Axis.X + way.Y * a.Axis.Y) > a.Half.X + cos * b.Half.X + sin * b.Half.Y
            || Math.Abs(way.Y * a.Axis.X - way.X * a.Axis.Y) > a.Half.Y + sin * b.Half.X + cos * b.Half.Y;
    }
}
