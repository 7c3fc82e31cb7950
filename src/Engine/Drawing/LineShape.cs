using System.Numerics;

namespace Engine;

/// <summary>How a line looks from its first point to its last.</summary>
internal readonly record struct LineLook(float StartWidth, float EndWidth, Color StartColor, Color EndColor, Sprite? Sprite);

/// <summary>Lays a band along points, with mitred bends. Plain lines fade out over one pixel at their sides.</summary>
internal static class LineShape
{
    private const float LongestMitre = 2f; // In half widths; sharper bends are cut there.

    /// <param name="pixel">Size of a screen pixel in the units of the points.</param>
    public static void Add(MeshBuilder mesh, ReadOnlySpan<Vector2> points, in LineLook look, float pixel)
    {
        var length = 0f;
        for (var i = 1; i < points.Length; i++) length += Vector2.Distance(points[i - 1], points[i]);
        if (!(length > 0f)) return;
        var sprite = look.Sprite.OrNull();
        var done = 0f;
        var from = Corner(points, 0);
        for (var i = 1; i < points.Length; i++)
        {
            var step = Vector2.Distance(points[i - 1], points[i]);
            if (step == 0f) continue;
            var to = Corner(points, i);
            float start = done / length, end = (done += step) / length;
            AddPiece(mesh, points[i - 1], points[i], from, to, start, end, look, sprite, pixel);
            from = to;
        }
    }

    private static void AddPiece(
        MeshBuilder mesh, Vector2 a, Vector2 b, Vector2 sideA, Vector2 sideB, float start, float end, in LineLook look, Sprite? sprite, float pixel)
    {
        float halfA = WidthAt(look, start) * 0.5f, halfB = WidthAt(look, end) * 0.5f;
        Color colorA = Color.Lerp(look.StartColor, look.EndColor, start), colorB = Color.Lerp(look.StartColor, look.EndColor, end);
        if (sprite is not null)
        {
            // The picture lies with its upper edge to the left of the way.
            var texture = sprite.Texture;
            var area = sprite.Area;
            float left = (area.X + area.Width * start) / texture.Width, right = (area.X + area.Width * end) / texture.Width;
            float top = area.Y / texture.Height, bottom = area.YMax / texture.Height;
            Fill(mesh.AddQuad(texture), a, b, sideA, sideB, -halfA, halfA, -halfB, halfB, colorA, colorA, colorB, colorB, new(left, top), new(right, bottom));
            return;
        }
        // A line thinner than a pixel gets fainter instead.
        float edge = pixel * 0.5f, fade = pixel;
        if (halfA < edge) (halfA, colorA) = (edge, colorA.WithAlpha(colorA.A * halfA / edge));
        if (halfB < edge) (halfB, colorB) = (edge, colorB.WithAlpha(colorB.A * halfB / edge));
        float innerA = halfA - edge, innerB = halfB - edge;
        Color clearA = colorA.WithAlpha(0f), clearB = colorB.WithAlpha(0f);
        Fill(mesh.AddQuad(null), a, b, sideA, sideB, -innerA - fade, -innerA, -innerB - fade, -innerB, clearA, colorA, clearB, colorB);
        if (innerA > 0f || innerB > 0f) Fill(mesh.AddQuad(null), a, b, sideA, sideB, -innerA, innerA, -innerB, innerB, colorA, colorA, colorB, colorB);
        Fill(mesh.AddQuad(null), a, b, sideA, sideB, innerA, innerA + fade, innerB, innerB + fade, colorA, clearA, colorB, clearB);
    }

    /// <summary>One strip: from one distance beside the way to another, at both ends.</summary>
    private static void Fill(
        Span<Vertex> quad, Vector2 a, Vector2 b, Vector2 sideA, Vector2 sideB, float lowA, float highA, float lowB, float highB,
        Color colorLowA, Color colorHighA, Color colorLowB, Color colorHighB, Vector2 uvFirst = default, Vector2 uvLast = default)
    {
        quad[0] = new() { Position = a + sideA * lowA, Color = colorLowA, Uv = new(uvFirst.X, uvLast.Y) };
        quad[1] = new() { Position = a + sideA * highA, Color = colorHighA, Uv = uvFirst };
        quad[2] = new() { Position = b + sideB * highB, Color = colorHighB, Uv = new(uvLast.X, uvFirst.Y) };
        quad[3] = new() { Position = b + sideB * lowB, Color = colorLowB, Uv = uvLast };
    }

    private static float WidthAt(in LineLook look, float part) => look.StartWidth + (look.EndWidth - look.StartWidth) * part;

    /// <summary>The direction to the left of the way at a point, longer where the line bends.</summary>
    private static Vector2 Corner(ReadOnlySpan<Vector2> points, int at)
    {
        Vector2 before = Vector2.Zero, after = Vector2.Zero;
        for (var i = at - 1; i >= 0 && before == Vector2.Zero; i--) before = points[at] - points[i];
        for (var i = at + 1; i < points.Length && after == Vector2.Zero; i++) after = points[i] - points[at];
        if (before == Vector2.Zero) before = after;
        if (after == Vector2.Zero) after = before;
        Vector2 first = Left(before), second = Left(after), middle = first + second;
        var square = middle.LengthSquared();
        if (square < 1e-6f) return first;
        var mitre = middle * (2f / square);
        return mitre.LengthSquared() > LongestMitre * LongestMitre ? Vector2.Normalize(middle) * LongestMitre : mitre;
    }

    private static Vector2 Left(Vector2 way)
    {
        way = Vector2.Normalize(way);
        return new(-way.Y, way.X);
    }
}
