using SkiaSharp;
using static Content.Art.Brush;
using static Content.Art.Palette;
using static Content.Art.Shapes;

namespace Content.Art.Festivals;

/// The buff box: glass lanterns on a winter night, in which a flame burns down.
public static class SnowLanterns
{
    public static IEnumerable<Picture> All()
    {
        yield return new Picture("Festival/snow_night", 640, 620, Evening) { Room = 0, IsOpaque = true };
        yield return new Picture("Festival/glass_lantern", 96, 170, Lantern) { Room = 40 };
        yield return new Picture("Festival/glass_shine", 96, 170, c =>
        {
            c.Paint(Polygon(24, 66, 36, 66, 31, 132, 24, 132).Fat(2), Vertical(66, 132, White.Alpha(.7f), White.Alpha(.05f)));
            foreach (var x in new[] { 17f, 79f }) c.Paint(Rounded(x - 3, 58, 6, 86, 3), Vertical(58, 144, Gold.Light, Gold.Mid, Gold.Deep));
        });
    }

    private static void Evening(SKCanvas canvas)
    {
        var place = Box(0, 0, 640, 620);
        canvas.Paint(Square(place), Vertical(0, 620, Hex("#1E2A66"), Hex("#3E559C"), Hex("#8AA2DA")));
        canvas.Glow(486, 120, 130, Hex("#FFF6D8"), .55f);
        canvas.Stand(new CutOut(new Ridge(420, 26, .010f, .6f, 7, .03f, 0), Hex("#7C98CC"), Hex("#5470AC"), White.Alpha(.8f), .8f, [new(96, 60, 44, 36, 1), new(150, 46, 66, 30, 1)], [new(44, 74), new(560, 70, true)]), place);
        canvas.Stand(new CutOut(new Ridge(500, 20, .012f, 2.8f, 6, .03f, 1), Hex("#DCE8FC"), Hex("#A4BCE6"), White, 1, [], [new(24, 76, true), new(600, 84)]), place);
        canvas.Stand(new CutOut(new Ridge(566, 12, .016f, 5.2f, 5, .03f, 2), White, Hex("#C8D8F4"), White, 1, [], []), place);
        var random = new Random(23);
        for (var i = 0; i < 130; i++)
            canvas.Paint(Circle(random.NextSingle() * 640, random.NextSingle() * 600, 1.2f + 2.8f * random.NextSingle()), White.Alpha(.3f + .5f * random.NextSingle()));
    }

    /// The glass is dark: the flame is laid into it, and the shine over that.
    private static void Lantern(SKCanvas canvas)
    {
        canvas.Stroke(Circle(48, 12, 9), Gold.Deep, 5);
        canvas.Stroke(Circle(48, 11, 9), Gold.Light, 2);
        var glass = Polygon(18, 58, 78, 58, 78, 144, 18, 144).Fat(3);
        canvas.Paint(glass, Radial(48, 120, 76, [Hex("#5E4A86"), Hex("#3C3068"), Hex("#241E4C")]));
        canvas.InnerShade(glass, 4, 4, Night.Alpha(.7f));
        canvas.Block(Rounded(41, 128, 14, 18, 4), Ivory, 1.5f, 1.5f, .2f);
        canvas.Block(Rounded(8, 140, 80, 18, 8), Gold, 6, 3, .4f);
        var roof = Outline(b =>
        {
            b.MoveTo(48, 20);
            b.QuadTo(60, 40, 90, 48);
            b.LineTo(88, 60);
            b.LineTo(8, 60);
            b.LineTo(6, 48);
            b.QuadTo(36, 40, 48, 20);
            b.Close();
        });
        canvas.Block(roof, Gold, 4, 3, .35f);
        var snow = Outline(b =>
        {
            b.MoveTo(48, 14);
            b.QuadTo(62, 34, 92, 42);
            b.QuadTo(95, 53, 84, 51);
            b.QuadTo(77, 60, 69, 50);
            b.QuadTo(59, 56, 51, 46);
            b.QuadTo(42, 58, 33, 49);
            b.QuadTo(23, 58, 14, 50);
            b.QuadTo(1, 52, 4, 42);
            b.QuadTo(34, 34, 48, 14);
            b.Close();
        });
        canvas.Shadow(snow, 3, 3, .3f);
        canvas.Paint(snow, Vertical(14, 56, White, Hex("#F0F6FF"), Hex("#C4D6F4")));
    }
}
