using SkiaSharp;
using static Content.Art.Brush;
using static Content.Art.Palette;
using static Content.Art.Shapes;

namespace Content.Art.Seas;

/// The gates of the chaos chamber: an arch of wood and brass, 200 × 220, and the shutter that closes it.
public static class Gates
{
    public static IEnumerable<Picture> All()
    {
        yield return new Picture("Sea/gate", 200, 220, Arch);
        yield return new Picture("Sea/gate_shutter", 148, 184, Shutter) { Room = 10 };
        yield return new Picture("Sea/gate_light", 148, 184, Light) { Room = 10 };
    }

    private static SKPath Door(float left, float top, float width, float height) => Outline(b =>
    {
        var radius = width / 2;
        b.MoveTo(left, top + height);
        b.LineTo(left, top + radius);
        b.CubicTo(left, top + radius * .4f, left + radius * .4f, top, left + radius, top);
        b.CubicTo(left + width - radius * .4f, top, left + width, top + radius * .4f, left + width, top + radius);
        b.LineTo(left + width, top + height);
        b.Close();
    });

    private static void Arch(SKCanvas canvas)
    {
        var frame = Door(4, 4, 192, 214).Minus(Door(26, 26, 148, 196));
        canvas.Block(frame, Wood, 8, 5, .5f, true);
        canvas.Stroke(Door(25, 25, 150, 192), Gold.Mid, 4);
        foreach (var (x, y) in new[] { (15f, 200f), (185f, 200f), (15f, 130f), (185f, 130f), (40f, 44f), (160f, 44f), (100f, 15f) }) canvas.Block(Circle(x, y, 6), Gold, 1.5f, 2, .3f);
    }

    private static void Shutter(SKCanvas canvas)
    {
        var door = Door(0, 0, 148, 184);
        canvas.Inside(door, () =>
        {
            for (var i = 0; i < 5; i++) canvas.Block(Rounded(i * 30 - 1, -6, 29, 196, 4), i % 2 == 0 ? Plum : Grape, 2, 3, .35f, true);
            foreach (var y in new[] { 66f, 142f })
            {
                canvas.Block(Rounded(-6, y, 160, 20, 5), Silver, 4, 3, .4f);
                foreach (var x in new[] { 16f, 74f, 132f }) canvas.Block(Circle(x, y + 10, 5), Gold, 1, 2, .2f);
            }
            canvas.InnerShade(door, 8, 9, Night.Alpha(.7f));
        });
    }

    /// A whirl of light behind an open gate.
    private static void Light(SKCanvas canvas)
    {
        var door = Door(0, 0, 148, 184);
        canvas.Paint(door, Radial(74, 92, 120, [Hex("#FFF3C8"), Hex("#FFB26A"), Hex("#C8508C"), Hex("#4A2278")], [0, .3f, .65f, 1]));
        canvas.Inside(door, () =>
        {
            for (var arm = 0; arm < 6; arm++)
            {
                canvas.Stroke(Outline(b =>
                {
                    for (var step = 0; step <= 40; step++)
                    {
                        var point = Around(74, 92, 6 + step * 3, arm * 60 + step * 5);
                        if (step == 0) b.MoveTo(point.X, point.Y);
                        else b.LineTo(point.X, point.Y);
                    }
                }), White.Alpha(.28f), 5);
            }
            canvas.InnerShade(door, 8, 9, Night.Alpha(.6f));
        });
    }
}
