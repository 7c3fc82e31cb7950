using System.Numerics;
using Engine;

namespace QuenAsset;

public static partial class MathUtil
{
    private const float Radians = 0.017453292f;

    /// <summary>The point of a circle at a part of a full turn, counter-clockwise from the right.</summary>
    public static Vector2 RotationRatioPosition(float ratio, float distance) => Direction((ratio + ratio) * MathF.PI) * distance;

    public static Vector2 RotationRatioPosition(Vector2 start, float ratio, float distance) => start + RotationRatioPosition(ratio, distance);

    /// <summary>The point of a circle at an angle in degrees, counter-clockwise from the right.</summary>
    public static Vector2 RotationAnglePosition(float angle, float distance) => Direction(angle * Radians) * distance;

    public static Vector2 RotationAnglePosition(Vector2 start, float angle, float distance) => start + RotationAnglePosition(angle, distance);

    /// <summary>The vector turned by a part of a full turn.</summary>
    public static Vector2 RotationRatio(Vector2 vector, float ratio) => Turn(vector, Direction((ratio + ratio) * MathF.PI));

    /// <summary>The vector turned by an angle in degrees.</summary>
    public static Vector2 RotationAngle(Vector2 vector, float angle) => Turn(vector, Direction(angle * Radians));

    public static int ManhattanDistance(Point p1, Point p2) => ManhattanDistance(p1.X, p1.Y, p2.X, p2.Y);
    public static float ManhattanDistance(Vector2 p1, Vector2 p2) => ManhattanDistance(p1.X, p1.Y, p2.X, p2.Y);
    public static int ManhattanDistance(int x1, int y1, int x2, int y2) => Size(x2 - x1) + Size(y2 - y1);
    public static float ManhattanDistance(float x1, float y1, float x2, float y2) => MathF.Abs(x2 - x1) + MathF.Abs(y2 - y1);

    /// <summary>Whether two circles come within a range of each other. Takes the squares ready-made, so that no root is drawn.</summary>
    public static bool CheckDistance(float distanceSqr, float range, float rangeSqr, float radius1, float radius1Sqr, float radius2, float radius2Sqr) =>
        distanceSqr <= rangeSqr + radius1Sqr + radius2Sqr + 2f * (radius1 * radius2 + range * radius1 + range * radius2);

    /// <summary>Whether two segments meet. Parallel ones never do.</summary>
    public static bool LineIntersectsLine(Vector2 l1p1, Vector2 l1p2, Vector2 l2p1, Vector2 l2p2)
    {
        Vector2 way1 = l1p2 - l1p1, way2 = l2p2 - l2p1, between = l1p1 - l2p1;
        var d = way1.X * way2.Y - way1.Y * way2.X;
        if (IsNearZero(d)) return false;
        var r = (between.Y * way2.X - between.X * way2.Y) / d;
        if (r < 0f || r > 1f) return false;
        var s = (between.Y * way1.X - between.X * way1.Y) / d;
        return s >= 0f && s <= 1f;
    }

    /// <summary>Whether a segment crosses a rectangle's edge or lies inside it.</summary>
    public static bool LineIntersectsRect(Vector2 p1, Vector2 p2, Rect r)
    {
        Vector2 lowerLeft = new(r.XMin, r.YMin), lowerRight = new(r.XMax, r.YMin), upperLeft = new(r.XMin, r.YMax), upperRight = new(r.XMax, r.YMax);
        return LineIntersectsLine(p1, p2, lowerLeft, lowerRight)
            || LineIntersectsLine(p1, p2, lowerRight, upperRight)
            || LineIntersectsLine(p1, p2, upperRight, upperLeft)
            || LineIntersectsLine(p1, p2, upperLeft, lowerLeft)
            || (r.Contains(p1) && r.Contains(p2));
    }

    // Math.Abs fails for the smallest number.
    private static int Size(int n) => n < 0 ? -n : n;

    private static Vector2 Direction(float radians) => new(MathF.Cos(radians), MathF.Sin(radians));

    private static Vector2 Turn(Vector2 vector, Vector2 direction) =>
        new(vector.X * direction.X - vector.Y * direction.Y, vector.X * direction.Y + vector.Y * direction.X);
}
