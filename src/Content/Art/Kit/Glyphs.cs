using Material.Icons;
using SkiaSharp;

namespace Content.Art;

/// Shapes from the icon set, by their name there; "Lantern" is our own.
public static class Glyphs
{
    /// The glyph with its longer side of the given size, centred on a point.
    public static SKPath Glyph(string name, float x, float y, float size, float rotation = 0)
    {
        var glyph = name == "Lantern"
            ? Treasures.LanternMark(0, 0, 24)
            : SKPath.ParseSvgPathData(MaterialIconDataProvider.GetData(Enum.Parse<MaterialIconKind>(name)));
        var box = glyph.TightBounds;
        var scale = size / MathF.Max(box.Width, box.Height);
        return glyph.Transformed(SKMatrix.CreateTranslation(-box.MidX, -box.MidY)
            .PostConcat(SKMatrix.CreateScale(scale, scale))
            .PostConcat(SKMatrix.CreateRotationDegrees(rotation))
            .PostConcat(SKMatrix.CreateTranslation(x, y)));
    }

    public static void Flat(this SKCanvas canvas, string name, float x, float y, float size, SKColor color) =>
        canvas.Paint(Glyph(name, x, y, size), color);

    /// A name as the game writes it in paths: an underscore only where a small letter is followed by a capital.
    public static string SnakeCase(string name) =>
        string.Concat(name.Select((letter, i) => i > 0 && char.IsUpper(letter) && char.IsLower(name[i - 1]) ? "_" + char.ToLowerInvariant(letter) : char.ToLowerInvariant(letter).ToString()));
}
