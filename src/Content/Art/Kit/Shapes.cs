using SkiaSharp;

namespace Content.Art;

/// Outlines. Nothing here has a colour.
public static class Shapes
{
    public static SKPath Outline(Action<SKPathBuilder> draw)
    {
        using var builder = new SKPathBuilder();
        draw(builder);
        return builder.Detach();
    }

    public static SKRect Box(float x, float y, float width, float height) =>
        SKRect.Create(x, y, width, height);

    public static SKPath Rounded(SKRect box, float radius) =>
        Outline(b => b.AddRoundRect(box, radius, radius, SKPathDirection.Clockwise));

    public static SKPath Rounded(float x, float y, float width, float height, float radius) =>
        Rounded(Box(x, y, width, height), radius);

    public static SKPath Square(SKRect box) => Outline(b => b.AddRect(box, SKPathDirection.Clockwise));

    public static SKPath Circle(float x, float y, float radius) =>
        Outline(b => b.AddCircle(x, y, radius, SKPathDirection.Clockwise));

    public static SKPath Oval(float x, float y, float halfWidth, float halfHeight) =>
        Outline(b => b.AddOval(
            Box(x - halfWidth, y - halfHeight, halfWidth * 2, halfHeight * 2),
            SKPathDirection.Clockwise));

    /// Coordinates as x, y, x, y ...
    public static SKPath Polygon(params float[] points) => Outline(b =>
    {
        b.MoveTo(points[0], points[1]);
        for (var i = 2; i < points.Length; i += 2)
        {
            b.LineTo(points[i], points[i + 1]);
        }

        b.Close();
    });

    public static SKPoint Around(float x, float y, float radius, float degrees)
    {
        var angle = degrees * MathF.PI / 180;
        return new SKPoint(x + radius * MathF.Cos(angle), y + radius * MathF.Sin(angle));
    }

    /// Two rays make a diamond, five a star; the first ray points up.
    public static SKPath Star(float x, float y, float outer, float inner, int rays, float soft)
    {
        var points = new List<float>();
        for (var i = 0; i < rays * 2; i++)
        {
            var point = Around(x, y, i % 2 == 0 ? outer : inner, -90 + i * 180f / rays);
            points.Add(point.X);
            points.Add(point.Y);
        }

        return Polygon([.. points]).Fat(soft);
    }

    public static SKPath Diamond(float x, float y, float radius, float soft) =>
        Star(x, y, radius, radius * .707f, 2, soft);

    /// A disc with a wavy rim, like a bottle cap.
    public static SKPath Scalloped(float x, float y, float radius, int waves, float depth)
    {
        var points = new List<float>();
        for (var i = 0; i < waves * 16; i++)
        {
            var wave = 1 - MathF.Abs(MathF.Cos(i * MathF.PI / 16));
            var point = Around(x, y, radius - depth * wave, i * 360f / (waves * 16) - 90);
            points.Add(point.X);
            points.Add(point.Y);
        }

        return Polygon([.. points]);
    }

    public static SKPath Moved(this SKPath path, float dx, float dy) =>
        path.Transformed(SKMatrix.CreateTranslation(dx, dy));

    public static SKPath Transformed(this SKPath path, SKMatrix matrix)
    {
        var copy = new SKPath(path);
        copy.Transform(in matrix);
        return copy;
    }

    public static SKPath Union(this SKPath path, SKPath other) =>
        path.Op(other, SKPathOp.Union) ?? Together(path, other, SKPathFillType.Winding);

    /// What is left of a path when another one, which lies inside it, is cut out.
    public static SKPath Minus(this SKPath path, SKPath other) =>
        path.Op(other, SKPathOp.Difference) ?? Together(path, other, SKPathFillType.EvenOdd);

    /// For the rare outlines that are too intricate to be cut: near enough for their size.
    private static SKPath Together(SKPath path, SKPath other, SKPathFillType fill)
    {
        using var builder = new SKPathBuilder(path);
        builder.AddPath(other);
        builder.FillType = fill;
        return builder.Detach();
    }

    /// Widened by half of the width on every side; hard corners become soft.
    public static SKPath Fat(this SKPath path, float width) =>
        width <= 0 ? new SKPath(path) : path.Drawn(SKPaintStyle.StrokeAndFill, width);

    /// The area of a round pen that follows the path.
    public static SKPath Stroked(this SKPath path, float width) => path.Drawn(SKPaintStyle.Stroke, width);

    private static SKPath Drawn(this SKPath path, SKPaintStyle style, float width)
    {
        using var pen = new SKPaint
        {
            Style = style,
            StrokeWidth = width,
            StrokeJoin = SKStrokeJoin.Round,
            StrokeCap = SKStrokeCap.Round,
        };
        var area = pen.GetFillPath(path);
        return area.Simplify() is { } simple && IsSame(simple, area) ? simple : area;
    }

    /// Simplifying loses parts of a few intricate shapes, so the two are compared in a small picture.
    private static bool IsSame(SKPath simple, SKPath area)
    {
        const int size = 64;
        var box = area.Bounds;
        var place = SKMatrix.CreateTranslation(-box.Left, -box.Top).PostConcat(SKMatrix.CreateScale(size / box.Width, size / box.Height));
        using var surface = SKSurface.Create(new SKImageInfo(size, size, SKColorType.Alpha8));
        using var ink = new SKPaint { IsAntialias = true };
        surface.Canvas.DrawPath(simple.Transformed(place), ink);
        ink.BlendMode = SKBlendMode.Xor;
        surface.Canvas.DrawPath(area.Transformed(place), ink);
        using var pixels = surface.PeekPixels();
        return pixels.GetPixelSpan().IndexOfAnyExceptInRange((byte)0, (byte)150) < 0;
    }
}
