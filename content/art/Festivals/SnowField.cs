using SkiaSharp;
using static Content.Art.Brush;
using static Content.Art.Palette;
using static Content.Art.Shapes;

namespace Content.Art.Festivals;

/// The treasure hunt: a snowfield in squares, with what shows through where somebody went.
public static class SnowField
{
    public static IEnumerable<Picture> All()
    {
        yield return new Picture("Festival/snowfield", 640, 890, Field) { Room = 0, IsOpaque = true };
        for (var i = 1; i <= 3; i++)
        {
            var number = i;
            yield return new Picture("Festival/snow_" + i, 116, 116, c => c.Snow(number));
        }
        yield return new Picture("Festival/snow_open", 116, 116, c =>
        {
            var hole = Rounded(3, 3, 110, 108, 24);
            c.Paint(hole.Moved(0, 2), White.Alpha(.8f));
            c.Paint(hole, Vertical(3, 112, Hex("#7FA6DC"), Hex("#A8C6EC")));
            c.InnerShade(hole, 6, 5, Hex("#2A4A8C").Alpha(.75f));
        });
        yield return new Picture("Festival/snow_lit", 116, 116, c =>
        {
            c.Glow(58, 54, 92, Hex("#FFD24A"), .75f);
            c.Stroke(Rounded(1, -1, 114, 110, 26), Honey.Lip, 10);
            c.Stroke(Rounded(1, -1, 114, 110, 26), Honey.Mid, 6);
            c.Stroke(Rounded(0, -2, 114, 110, 26), Honey.Light, 2);
        }) { Room = 60 };
        yield return new Picture("Festival/footprints", 70, 70, c =>
        {
            foreach (var (x, y) in new[] { (18f, 44f), (46f, 22f) })
            {
                c.Paint(Oval(x, y + 2, 10, 13), White.Alpha(.7f));
                c.Paint(Oval(x, y, 10, 13), Hex("#5C86C4"));
            }
        });
    }

    /// Three heaps that differ a little, so that the field doesn't look printed.
    private static void Snow(this SKCanvas canvas, int number)
    {
        var heap = Rounded(1, 0, 114, 104, 30 - 2 * number);
        canvas.Shadow(heap, 9, 7, .35f);
        canvas.Side(heap, 8, Hex("#9CB8E4"), Hex("#6E8EC8"));
        canvas.Paint(heap, Vertical(0, 104, White, Hex("#F2F7FF"), Hex("#D4E2F8")));
        canvas.InnerShade(heap, -5, 5, Hex("#A8C2EA").Alpha(.8f));
        var random = new Random(number * 7);
        for (var i = 0; i < 3; i++)
        {
            var (x, y, width) = (26 + random.NextSingle() * 62, 24 + i * 25 + random.NextSingle() * 8, 12 + random.NextSingle() * 12);
            canvas.Stroke(Outline(b =>
            {
                b.MoveTo(x - width, y);
                b.QuadTo(x, y - 8, x + width, y);
            }), Hex("#B8CDEE").Alpha(.8f), 3.4f);
        }
        canvas.Sparkle(28 + number * 16, 20 + number * 5, 7);
    }

    private static void Field(SKCanvas canvas)
    {
        var all = Box(0, 0, 640, 890);
        canvas.Paint(Square(all), Vertical(0, 300, Hex("#2E4A90"), Hex("#5E86CC"), Hex("#BCD2F4")));
        canvas.Glow(500, 100, 180, Hex("#FFF8E0"), .7f);
        canvas.Paint(Circle(500, 100, 40), Vertical(60, 140, Hex("#FFFEF4"), Hex("#FFF0CC")));
        canvas.Stand(new CutOut(new Ridge(180, 14, .012f, .4f, 6, .03f, 0), Hex("#A8C0E4"), Hex("#7C98CC"), White.Alpha(.9f), .9f, [new(90, 62, 46, 36, 2), new(146, 46, 64, 28, 1), new(330, 48, 38, 28, 1)], [new(40, 72, true), new(210, 62, true), new(576, 76, true), new(414, 56, true)]), all);
        canvas.Stand(new CutOut(new Ridge(226, 8, .015f, 2.8f, 5, .03f, 1), Hex("#F4F8FF"), Hex("#BCD0EE"), White, 1, [], [new(16, 78, true), new(628, 84, true)]), all);
        canvas.Paint(Square(Box(0, 300, 640, 590)), Vertical(300, 890, Hex("#C6D8F2"), Hex("#9DB9E4")));
        var random = new Random(12);
        for (var i = 0; i < 70; i++) canvas.Paint(Circle(random.NextSingle() * 640, random.NextSingle() * 260, 1.4f + 2.4f * random.NextSingle()), White.Alpha(.5f + .5f * random.NextSingle()));
        canvas.InnerShade(Square(all), 0, 40, Hex("#1C2C60").Alpha(.45f));
    }
}
