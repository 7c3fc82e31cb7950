using SkiaSharp;
using static Content.Art.Shapes;

namespace Content.Art;

/// The eight motifs that are cut into bricks.
public static class Carvings
{
    public static SKPath Motif(int number, float x, float y, float r) => number switch
    {
        0 => Circle(x, y, r * .72f),
        1 => Diamond(x, y, r * .82f, r * .22f),
        2 => Star(x, y + r * .05f, r * .86f, r * .46f, 5, r * .2f),
        3 => Flower(x, y, r),
        4 => Glyphs.Glyph("Heart", x, y + r * .04f, r * 1.62f),
        5 => Wave(x, y, r),
        6 => Glyphs.Glyph("MoonWaningCrescent", x, y, r * 1.6f).Fat(r * .1f),
        _ => Glyphs.Glyph("Leaf", x, y, r * 1.7f).Fat(r * .08f),
    };

    private static SKPath Flower(float x, float y, float r)
    {
        var flower = Circle(x, y, r * .3f);
        for (var petal = 0; petal < 5; petal++)
        {
            var middle = Around(x, y + r * .04f, r * .53f, petal * 72 - 90);
            flower = flower.Union(Circle(middle.X, middle.Y, r * .34f));
        }

        return flower;
    }

    private static SKPath Wave(float x, float y, float r) => Outline(b =>
    {
        b.MoveTo(x - r * .85f, y + r * .1f);
        b.CubicTo(x - r * .45f, y - r * .75f, x - r * .1f, y - r * .5f, x, y);
        b.CubicTo(x + r * .1f, y + r * .5f, x + r * .45f, y + r * .75f, x + r * .85f, y - r * .1f);
    }).Stroked(r * .42f);

    /// A drop lying on its side, thick end at x, thin end at x + length.
    public static SKPath Notch(float x, float y, float length, float halfWidth) => Outline(b =>
    {
        b.MoveTo(x + length, y);
        b.QuadTo(x + length * .4f, y - halfWidth, x, y - halfWidth);
        b.QuadTo(x - MathF.Sign(length) * halfWidth * 1.3f, y, x, y + halfWidth);
        b.QuadTo(x + length * .4f, y + halfWidth, x + length, y);
        b.Close();
    });
}
