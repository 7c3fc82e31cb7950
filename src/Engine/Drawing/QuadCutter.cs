using System.Numerics;
using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>One side of a line: points whose product with the normal is at least the limit.</summary>
internal readonly record struct HalfPlane(Vector2 Normal, float Limit)
{
    public float DepthOf(Vector2 point) => Vector2.Dot(point, Normal) - Limit;
}

/// <summary>Cuts quads along lines, with colours and texture places in proportion, so that a clip costs no draw call.</summary>
internal static class QuadCutter
{
    /// <summary>Corners that a quad may have after four cuts: 8, and room for what rounding may add.</summary>
    public const int MostCorners = 12;

    /// <summary>Cuts a polygon in place and returns its new number of corners.</summary>
    public static int Cut(Span<Vertex> corners, int count, HalfPlane keep)
    {
        Span<Vertex> from = stackalloc Vertex[MostCorners];
        corners[..count].CopyTo(from);
        var kept = 0;
        for (var i = 0; i < count; i++)
        {
            ref readonly var here = ref from[i];
            ref readonly var next = ref from[i + 1 == count ? 0 : i + 1];
            float depth = keep.DepthOf(here.Position), nextDepth = keep.DepthOf(next.Position);
            if (depth >= 0f) corners[kept++] = here;
            if (depth < 0f != nextDepth < 0f) corners[kept++] = Mix(here, next, depth / (depth - nextDepth));
        }
        return kept;
    }

    public static int Cut(Span<Vertex> corners, int count, Rect keep)
    {
        count = Cut(corners, count, new HalfPlane(Vector2.UnitX, keep.XMin));
        count = Cut(corners, count, new HalfPlane(-Vector2.UnitX, -keep.XMax));
        count = Cut(corners, count, new HalfPlane(Vector2.UnitY, keep.YMin));
        return Cut(corners, count, new HalfPlane(-Vector2.UnitY, -keep.YMax));
    }

    /// <summary>Quads that a polygon with so many corners takes.</summary>
    public static int QuadCount(int corners) => Math.Max(0, (corners - 1) / 2);

    /// <summary>Lays a polygon out as quads; with an odd number of corners the last is a triangle.</summary>
    public static void ToQuads(ReadOnlySpan<Vertex> corners, Span<Vertex> quads)
    {
        for (int i = 1, to = 0; i + 1 < corners.Length; i += 2, to += 4)
        {
            quads[to] = corners[0];
            quads[to + 1] = corners[i];
            quads[to + 2] = corners[i + 1];
            quads[to + 3] = corners[Math.Min(i + 2, corners.Length - 1)];
        }
    }

    private static Vertex Mix(in Vertex a, in Vertex b, float t) => new()
    {
        Position = Vector2.Lerp(a.Position, b.Position, t),
        Uv = Vector2.Lerp(a.Uv, b.Uv, t),
        Color = Unsafe.BitCast<Vector4, Color>(Vector4.Lerp(Unsafe.BitCast<Color, Vector4>(a.Color), Unsafe.BitCast<Color, Vector4>(b.Color), t)),
    };
}
