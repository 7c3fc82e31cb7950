using SkiaSharp;
using static Content.Art.Brush;
using static Content.Art.Palette;
using static Content.Art.Shapes;

namespace Content.Art.Festivals;

/// The brick smith: a forge in a barn, with an anvil of iron and one of gold.
public static class Smithy
{
    public static IEnumerable<Picture> All()
    {
        yield return new Picture("Festival/forge", 640, 890, Forge) { Room = 0, IsOpaque = true };
        yield return new Picture("Festival/anvil", 330, 190, c => c.Anvil(Silver)) { Room = 60 };
        yield return new Picture("Festival/anvil_gold", 330, 190, c =>
        {
            c.Glow(165, 90, 195, Hex("#FFD24A"), .7f);
            c.Anvil(Gold);
        }) { Room = 130 };
        yield return new Picture("Festival/smith_hammer", 170, 230, Hammer) { Room = 60 };
        yield return new Picture("Festival/hot_brick", 190, 110, HotBrick) { Room = 110 };
        yield return new Picture("Festival/bank_shelf", 600, 110, Shelf);
        for (var i = 1; i <= 2; i++)
        {
            var size = i == 1 ? 1f : .8f;
            yield return new Picture("Festival/flame_" + i, 120, 150, c => c.Flame(60, 142, size));
        }
    }

    private static void Anvil(this SKCanvas canvas, Lacquer metal)
    {
        var body = Outline(b =>
        {
            b.MoveTo(0, 14);
            b.QuadTo(44, 6, 78, 0);
            b.LineTo(316, 0);
            b.QuadTo(330, 0, 328, 16);
            b.LineTo(322, 48);
            b.QuadTo(250, 56, 232, 92);
            b.QuadTo(232, 122, 282, 140);
            b.LineTo(286, 176);
            b.LineTo(84, 176);
            b.LineTo(88, 140);
            b.QuadTo(138, 122, 134, 92);
            b.QuadTo(110, 58, 66, 52);
            b.QuadTo(20, 44, 0, 14);
            b.Close();
        }).Fat(4);
        canvas.Block(body, metal, 10, 6, .55f);
        canvas.Inside(body, () => canvas.Paint(Square(Box(-10, -6, 350, 22)), Vertical(-6, 18, White.Alpha(.75f), White.Alpha(0))));
    }

    private static void Hammer(SKCanvas canvas)
    {
        canvas.Block(Rounded(75, 40, 20, 186, 9), Wood, 3, 3, .4f, true);
        canvas.Block(Rounded(73, 168, 24, 56, 10), Cherry, 2, 2, .2f);
        var head = Polygon(8, 10, 124, 4, 162, 22, 162, 44, 124, 66, 8, 60).Fat(7);
        canvas.Block(head, Silver, 8, 5, .5f);
        canvas.Block(Rounded(66, -4, 38, 76, 10), Gold, 4, 3, .3f);
    }

    /// It glows from within.
    private static void HotBrick(SKCanvas canvas)
    {
        canvas.Glow(95, 55, 140, Hex("#FF8A3A"), .8f);
        var body = Rounded(0, 0, 190, 98, 20);
        canvas.Block(body, new Lacquer(Hex("#FFF0A0"), Hex("#FFB13C"), Hex("#FF6A24"), Hex("#B03418")), 12, 6, .4f);
        canvas.Paint(Oval(95, 48, 78, 34), Radial(95, 46, 84, [Hex("#FFFBE0"), Hex("#FFE58A").Alpha(.7f), Hex("#FFB13C").Alpha(0)]));
    }

    private static void Shelf(SKCanvas canvas)
    {
        canvas.Block(Rounded(0, 0, 600, 102, 22), Wood, 8, 4, .45f, true);
        canvas.Recess(Rounded(9, 9, 582, 83, 16), Hex("#6B3D2C"));
    }

    private static void Flame(this SKCanvas canvas, float x, float foot, float size)
    {
        foreach (var (share, color) in new[] { (1f, Hex("#FF6A24")), (.72f, Hex("#FFA83A")), (.42f, Hex("#FFF0A0")) })
        {
            var (w, h) = (50 * size * share, 130 * size * share);
            var flame = Outline(b =>
            {
                b.MoveTo(x, foot - h);
                b.CubicTo(x + w * .2f, foot - h * .6f, x + w, foot - h * .5f, x + w * .86f, foot - h * .2f);
                b.CubicTo(x + w * .7f, foot, x - w * .7f, foot, x - w * .86f, foot - h * .2f);
                b.CubicTo(x - w, foot - h * .46f, x - w * .3f, foot - h * .5f, x, foot - h);
                b.Close();
            });
            canvas.Paint(flame, color);
        }
    }

    private static void Forge(SKCanvas canvas)
    {
        var all = Box(0, 0, 640, 890);
        // The planks of the barn.
        canvas.Paint(Square(all), Vertical(0, 890, Hex("#5A3140"), Hex("#7C4440"), Hex("#4A2636")));
        for (var x = 0f; x < 640; x += 80)
        {
            var plank = Square(Box(x + 1, -4, 78, 900));
            canvas.Grain(plank, .16f, Hex("#2A1226"), true);
            canvas.Stroke(x, 0, x, 890, Hex("#2A1226").Alpha(.6f), 3);
        }
        // A round window into the evening.
        canvas.Block(Circle(128, 180, 78), Wood, 5, 4, .5f, true);
        var pane = Circle(128, 180, 64);
        canvas.Inside(pane, () =>
        {
            canvas.Paint(pane, Vertical(116, 244, Hex("#E8785C"), Hex("#F8AE62"), Hex("#FFE6A6")));
            canvas.Glow(140, 196, 70, Hex("#FFF4C8"), .9f);
            canvas.Paint(Circle(140, 196, 20), Hex("#FFF8DC"));
            canvas.Paint(Oval(110, 250, 90, 30), Hex("#B8702E"));
        });
        canvas.InnerShade(pane, 5, 5, Night.Alpha(.7f));
        // The hearth, of bricks.
        var hearth = Outline(b =>
        {
            b.MoveTo(330, 560);
            b.LineTo(330, 330);
            b.QuadTo(330, 230, 400, 210);
            b.LineTo(430, -10);
            b.LineTo(560, -10);
            b.LineTo(590, 210);
            b.QuadTo(660, 230, 660, 330);
            b.LineTo(660, 560);
            b.Close();
        });
        canvas.Block(hearth, new Lacquer("#E89A7C", "#BE5E54", "#8E3A48", "#5A1E38"), 0, 5, .5f);
        canvas.Inside(hearth, () =>
        {
            for (var row = 0; row < 15; row++)
            {
                var y = row * 40f;
                canvas.Stroke(300, y, 680, y, Hex("#5A1E38").Alpha(.5f), 4);
                for (var x = 300f + row % 2 * 40; x < 680; x += 80) canvas.Stroke(x, y, x, y + 40, Hex("#5A1E38").Alpha(.5f), 4);
            }
        });
        canvas.InnerShade(hearth, 5, 3, Hex("#FFC8A0").Alpha(.5f));
        var mouth = Outline(b =>
        {
            b.MoveTo(388, 520);
            b.LineTo(388, 400);
            b.CubicTo(388, 300, 612, 300, 612, 400);
            b.LineTo(612, 520);
            b.Close();
        });
        canvas.Paint(mouth, Vertical(320, 520, Hex("#2A0E20"), Hex("#5A1A20"), Hex("#C8441E")));
        canvas.InnerShade(mouth, 8, 8, Night.Alpha(.8f));
        canvas.Glow(500, 480, 300, Hex("#FF8A3A"), .55f);
        // The floor, and a hay bale.
        canvas.Block(Square(Box(-10, 556, 660, 340)), new Lacquer("#C98A5C", "#96563E", "#6A3634", "#3A1A2A"), 0, 4, .5f, true);
        canvas.Block(Rounded(-30, 470, 170, 104, 22), Honey, 6, 4, .4f, true);
        foreach (var x in new[] { 20f, 92f }) canvas.Stroke(x, 474, x, 572, Cherry.Deep, 6);
        canvas.InnerShade(Square(all), 0, 70, Night.Alpha(.55f));
    }
}
