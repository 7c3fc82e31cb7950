using Material.Icons;
using SkiaSharp;
using static Content.Art.Shapes;

namespace Content.Art;

/// Shapes from the icon set, by their name there; the lantern, the drum, the needle and some animals are our own.
public static class Glyphs
{
    /// The glyph with its longer side of the given size, centred on a point.
    public static SKPath Glyph(string name, float x, float y, float size, float rotation = 0)
    {
        var glyph = name switch
        {
            "Lantern" => Treasures.LanternMark(0, 0, 24),
            "Drum" => Drum(),
            "Needle" => Needle(),
            _ when Animals.Outline(name) is { } animal => animal,
            _ => SKPath.ParseSvgPathData(MaterialIconDataProvider.GetData(Enum.Parse<MaterialIconKind>(name))),
        };
        var box = glyph.TightBounds;
        var scale = size / MathF.Max(box.Width, box.Height);
        return glyph.Transformed(SKMatrix.CreateTranslation(-box.MidX, -box.MidY)
            .PostConcat(SKMatrix.CreateScale(scale, scale))
            .PostConcat(SKMatrix.CreateRotationDegrees(rotation))
            .PostConcat(SKMatrix.CreateTranslation(x, y)));
    }

    /// A laced drum with its two sticks.
    private static SKPath Drum()
    {
        var body = Rounded(-9, -3, 18, 9, 1).Union(Oval(0, 6, 9, 3.6f));
        var lace = Line(-7.4f, 0, -3.7f, 6.6f, 0, 1, 3.7f, 6.6f, 7.4f, 0).Stroked(1.5f);
        var skin = Oval(0, -3.4f, 9.6f, 3.2f);
        var drum = body.Minus(lace).Minus(skin.Fat(2.4f)).Union(skin);
        foreach (var side in new[] { -1, 1 })
        {
            drum = drum.Union(Line(side * 2, -4, side * 8.5f, -11).Stroked(2)).Union(Circle(side * 8.5f, -11, 2));
        }
        return drum;
    }

    /// For sewing, with a thread in its eye.
    private static SKPath Needle()
    {
        var needle = Polygon(-11, 11, 3.4f, -10, 6.2f, -11, 8.4f, -9, 7.6f, -6).Minus(Line(4.4f, -6.6f, 6, -8.2f).Stroked(1.6f));
        var thread = Outline(b =>
        {
            b.MoveTo(6.6f, -8);
            b.CubicTo(15, -7, 14, 0, 9, 2);
            b.CubicTo(4, 4, 4, 8, 10, 10);
        });
        return needle.Union(thread.Stroked(2));
    }

    private static SKPath Line(params float[] points) => Outline(b =>
    {
        b.MoveTo(points[0], points[1]);
        for (var i = 2; i < points.Length; i += 2) b.LineTo(points[i], points[i + 1]);
    });

    public static void Flat(this SKCanvas canvas, string name, float x, float y, float size, SKColor color) =>
        canvas.Paint(Glyph(name, x, y, size), color);

    /// A name as the game writes it in paths: an underscore only where a small letter is followed by a capital.
    public static string SnakeCase(string name) =>
        string.Concat(name.Select((letter, i) => i > 0 && char.IsUpper(letter) && char.IsLower(name[i - 1]) ? "_" + char.ToLowerInvariant(letter) : char.ToLowerInvariant(letter).ToString()));
}
