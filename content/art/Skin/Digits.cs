using SkiaSharp;
using static Content.Art.Glyphs;
using static Content.Art.Palette;
using static Content.Art.Shapes;

namespace Content.Art.Skin;

/// Painted wooden digits for counters, 44 high, with what stands between them. Words of the interface are real text.
public static class Digits
{
    private const float Height = 44;

    public static IEnumerable<Picture> All()
    {
        for (var digit = 0; digit < 10; digit++)
        {
            var glyph = Glyph("Numeric" + digit, 15, Height / 2, 34);
            yield return Digit(digit.ToString(), 30, glyph.Fat(2.4f));
        }
        yield return Digit("comma", 14, Polygon(5, 33, 11, 33, 7, 43, 3, 43).Fat(2.4f));
        yield return Digit("dot", 14, Rounded(3, 31, 8, 8, 2.4f));
        yield return Digit("thousand", 30, Glyph("AlphaK", 15, Height / 2, 34).Fat(2.4f));
        yield return Digit("million", 34, Glyph("AlphaM", 17, Height / 2, 34).Fat(2.4f));
    }

    private static Picture Digit(string name, float width, SKPath shape) =>
        new("Skin/digit_" + name, width, Height, c => c.Toy(shape, 36, Gold, .08f));
}
