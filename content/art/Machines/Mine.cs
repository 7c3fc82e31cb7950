using SkiaSharp;
using static Content.Art.Brush;
using static Content.Art.Palette;
using static Content.Art.Shapes;

namespace Content.Art.Machines;

/// A toy mountain with a tunnel, and the wagons that come out of it.
public static class Mine
{
    public static IEnumerable<Picture> All()
    {
        yield return new Picture("Machine/mine_mountain", 250, 260, Mountain) { Room = 90 };
        yield return new Picture("Machine/wagon_gold", 112, 58, c => c.Wagon(Honey));
        yield return new Picture("Machine/wagon_power", 112, 58, c => c.Wagon(Tangerine));
        yield return new Picture("Machine/wagon_rune", 112, 58, c => c.Wagon(Grape));
        yield return new Picture("Machine/wagon_wheel", 34, 34, Wheel);
        yield return new Picture("Machine/wagon_hook", 26, 8, c => c.Block(Rounded(0, 0, 26, 7, 3), Silver, 2, 1, .2f));
        yield return new Picture("Machine/sleepers", 720, 14, c =>
        {
            for (var x = 14; x < 720; x += 40) c.Block(Rounded(x, 0, 12, 10, 3), Wood, 3, 2, .2f);
        });
    }

    private static void Mountain(SKCanvas canvas)
    {
        canvas.Block(Outline(b =>
        {
            b.MoveTo(-30, 260);
            b.LineTo(-30, 96);
            b.LineTo(24, 44);
            b.QuadTo(40, 30, 54, 46);
            b.LineTo(118, 118);
            b.LineTo(142, 104);
            b.QuadTo(154, 98, 164, 110);
            b.LineTo(240, 226);
            b.QuadTo(252, 246, 240, 260);
            b.Close();
        }), Plum, 0, 6, .5f, true);
        // The nearer ridge, and snow on the far one.
        canvas.Block(Polygon(24, 44, 40, 31, 54, 46, 84, 80, 66, 92, 50, 76, 30, 96, 12, 78, -6, 92, -12, 79), Ivory, 3, 3, .25f);
        canvas.Block(Outline(b =>
        {
            b.MoveTo(-30, 260);
            b.LineTo(-30, 180);
            b.QuadTo(30, 96, 92, 130);
            b.QuadTo(160, 138, 214, 260);
            b.Close();
        }), Berry, 0, 6, .4f, true);
        var tunnel = Arch(52, 148, 118, 130);
        canvas.Block(Arch(38, 134, 146, 140), Wood, 5, 5, .45f, true);
        canvas.Paint(tunnel, Vertical(148, 260, Night, Hex("#3A2350")));
        canvas.InnerShade(tunnel, 8, 6, Night.Alpha(.8f));
        canvas.Lantern(111, 158, 22, Honey, 0, false);
    }

    private static SKPath Arch(float x, float y, float width, float height) =>
        Rounded(x, y, width, height + 60, width / 2).Minus(Square(Box(x - 5, y + height - 18, width + 10, 100)));

    private static void Wagon(this SKCanvas canvas, Lacquer lacquer)
    {
        canvas.Block(Polygon(4, 6, 108, 6, 94, 52, 18, 52), lacquer, 5, 4, .4f);
        canvas.Block(Rounded(0, 0, 112, 14, 6), Silver, 4, 3, .3f);
        foreach (var x in new[] { 30f, 56, 82 }) canvas.Paint(Circle(x, 33, 3.5f), lacquer.Lip);
    }

    private static void Wheel(SKCanvas canvas)
    {
        canvas.Paint(Circle(17, 17, 17), Silver.Lip);
        canvas.Paint(Circle(17, 17, 14), Silver.Mid);
        canvas.Paint(Circle(17, 17, 10), Silver.Lip);
        for (var i = 0; i < 3; i++) canvas.Tilted(i * 60, 17, 17, () => canvas.Paint(Rounded(15, 5, 4, 24, 1), Silver.Mid));
        canvas.Paint(Circle(17, 17, 4.5f), Gold.Mid);
    }
}
