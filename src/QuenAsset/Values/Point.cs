/*
 * Holds whole-number grid coordinates, with steps to the eight neighbours, arithmetic per
 * coordinate and conversions to vectors. Steps and operators return new points and leave their
 * operands unchanged. Both Equals methods go through ==, so all comparisons agree.
 */
using System.Numerics;
using Engine;
using Newtonsoft.Json;

namespace QuenAsset;

/// <summary>A cell of a grid; y grows upward.</summary>
[JsonObject(MemberSerialization.OptIn)]
public struct Point(int x, int y) : IEquatable<Point>
{
    public static readonly Point Zero = default;
    public static readonly Point One = new(1, 1);
    /// <summary>
    /// A step up or right from here overflows, so use it for comparing rather than as a start for
    /// arithmetic.
    /// </summary>
    public static readonly Point Max = new(int.MaxValue, int.MaxValue);
    public static readonly Point Min = new(int.MinValue, int.MinValue);

    [JsonProperty("x")] public int X = x;
    [JsonProperty("y")] public int Y = y;

    public Point(Vector2Int vector) : this(vector.X, vector.Y) { }

    public readonly Point Up => new(X, Y + 1);
    public readonly Point Down => new(X, Y - 1);
    public readonly Point Left => new(X - 1, Y);
    public readonly Point Right => new(X + 1, Y);
    public readonly Point LeftUp => new(X - 1, Y + 1);
    public readonly Point LeftDown => new(X - 1, Y - 1);
    public readonly Point RightUp => new(X + 1, Y + 1);
    public readonly Point RightDown => new(X + 1, Y - 1);

    /// <summary>Both coordinates without their signs; the smallest number keeps its own.</summary>
    public readonly Point Abs => new(X < 0 ? -X : X, Y < 0 ? -Y : Y);
    /// <summary>
    /// Floats hold every whole number only up to 16,777,216 either side of 0; larger coordinates
    /// may be rounded.
    /// </summary>
    public readonly Vector2 ToVector => new(X, Y);
    public readonly Vector2Int ToVectorInt => new(X, Y);

    public static Point operator +(Point a, Point b) => new(a.X + b.X, a.Y + b.Y);
    public static Point operator -(Point a, Point b) => new(a.X - b.X, a.Y - b.Y);
    public static Point operator -(Point a) => new(-a.X, -a.Y);
    public static Point operator *(Point a, int n) => new(a.X * n, a.Y * n);
    public static Point operator *(int n, Point a) => a * n;
    public static Point operator /(Point a, int n) => new(Whole.Divide(a.X, n), Whole.Divide(a.Y, n));
    /// <summary>
    /// Rounds down below zero too: (-3, 3) &gt;&gt; 1 gives (-2, 1). Only the low five bits of n
    /// count, so shifting by 32 changes nothing.
    /// </summary>
    public static Point operator >>(Point a, int n) => new(a.X >> n, a.Y >> n);
    public static Point operator <<(Point a, int n) => new(a.X << n, a.Y << n);
    public static bool operator ==(Point a, Point b) => a.X == b.X && a.Y == b.Y;
    public static bool operator !=(Point a, Point b) => !(a == b);

    public readonly bool Equals(Point other) => this == other;
    public override readonly bool Equals(object? obj) => obj is Point other && this == other;
    /// <summary>
    /// Different points may share a hash, as (1, 0) and (5, 1) both give 1; Equals then tells them
    /// apart.
    /// </summary>
    public override readonly int GetHashCode() => X ^ (Y << 2);
    public override readonly string ToString() => $"Point ({X}, {Y})";
}
