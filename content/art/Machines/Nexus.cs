using SkiaSharp;
using static Content.Art.Brush;
using static Content.Art.Machines.Workshop;
using static Content.Art.Palette;
using static Content.Art.Shapes;

namespace Content.Art.Machines;

/// The quantum core in its clasp, with the way that a spark runs around it; the hub that joins the machines; and the frame in which gears drive a shaft.
public static class Nexus
{
    public static IEnumerable<Picture> All()
    {
        yield return new Picture("Nexus/ring", 340, 340, Ring) { Room = 60 };
        yield return new Picture("Nexus/ring_lit", 340, 340, c => c.Stroke(Circle(170, 170, 146), Hex("#9CE6FF"), 9)) { Light = c => c.Stroke(Circle(170, 170, 146), Sky.Mid.Alpha(.5f), 26), Room = 40 };
        yield return new Picture("Nexus/core_fill", 216, 216, c => c.Liquid(Circle(108, 108, 106), Berry, 16, 11));
        yield return new Picture("Nexus/core", 230, 230, Core);
        yield return new Picture("Nexus/stand", 360, 120, Stand);
        yield return new Picture("Nexus/spark", 40, 40, c => c.Paint(Circle(20, 20, 11), Radial(20, 20, 13, [White, Hex("#D8F4FF"), Sky.Light]))) { Light = c => c.Glow(20, 20, 44, Sky.Mid, .9f), Room = 50 };
        yield return new Picture("Nexus/coil", 84, 220, Coil);

        yield return new Picture("Nexus/hub", 190, 300, Hub) { Room = 60 };
        yield return new Picture("Nexus/hub_lamp", 70, 70, c => c.Paint(Circle(35, 35, 27), Radial(30, 28, 32, [White, Hex("#D8F4FF"), Sky.Light, Sky.Mid]))) { Light = c => c.Glow(35, 35, 90, Sky.Mid, .9f), Room = 90 };
        yield return new Picture("Nexus/socket", 112, 112, Socket);
        foreach (var (name, drop) in new[] { ("slant", 70f), ("straight", 0f) })
        {
            yield return new Picture($"Nexus/cable_{name}", 130, drop + 40, c => c.Pipe(Cable(drop), 13, Plum)) { Room = 20 };
            yield return new Picture($"Nexus/cable_{name}_lit", 130, drop + 40, c => c.Pipe(Cable(drop), 13, Sky)) { Light = c => c.Stroke(Cable(drop), Sky.Mid.Alpha(.55f), 26), Room = 40 };
        }

        yield return new Picture("Nexus/frame", 348, 410, Frame) { Room = 80 };
        yield return new Picture("Nexus/bearing", 96, 96, Bearing);
        yield return new Picture("Nexus/plinth", 190, 44, c => c.Block(Rounded(2, 0, 186, 34, 16), Wood, 8, 4.5f, .5f, true));
    }

    private static void Ring(SKCanvas canvas)
    {
        canvas.Block(Circle(170, 170, 164).Minus(Circle(170, 170, 128)), Wood, 8, 4, .5f, true);
        canvas.Recess(Circle(170, 170, 154).Minus(Circle(170, 170, 138)), Track);
        for (var i = 0; i < 4; i++)
        {
            var clasp = Around(170, 170, 146, 45 + i * 90);
            canvas.Block(Circle(clasp.X, clasp.Y, 17), Gold, 3, 3, .35f);
            canvas.Block(Circle(clasp.X, clasp.Y, 7), Ivory, 1.5f, 2, .3f);
        }
    }

    private static void Core(SKCanvas canvas)
    {
        canvas.Glass(Circle(115, 115, 108), 14, Arc(115, 115, 86, 190, 44), Arc(115, 115, 86, 174, 4));
        var ring = Circle(115, 115, 111);
        canvas.Stroke(ring, Gold.Lip, 12);
        canvas.Stroke(ring, Gold.Deep, 9);
        canvas.Stroke(ring.Moved(0, -1), Gold.Mid, 6);
        canvas.Stroke(ring.Moved(0, -2), Gold.Light, 2);
    }

    private static void Stand(SKCanvas canvas)
    {
        canvas.Block(Polygon(110, 6, 250, 6, 300, 74, 60, 74).Fat(10), Wood, 9, 5, .5f, true);
        canvas.Block(Rounded(96, 2, 168, 20, 10), Gold, 4, 3, .35f);
        canvas.Block(Rounded(16, 70, 328, 36, 16), Wood, 9, 5, .5f, true);
    }

    /// Copper wound around a post, with a ball on top.
    private static void Coil(SKCanvas canvas)
    {
        canvas.Block(Rounded(8, 186, 68, 26, 10), Wood, 6, 4, .45f, true);
        canvas.Block(Rounded(28, 46, 28, 146, 10), Plum, 4, 3, .35f);
        for (var i = 0; i < 7; i++) canvas.Block(Rounded(14, 62 + i * 17, 56, 13, 6.5f), Brass, 3, 2.5f, .3f);
        canvas.Block(Circle(42, 30, 25), Silver, 5, 4, .4f);
    }

    private static void Hub(SKCanvas canvas)
    {
        canvas.Block(Rounded(0, 264, 190, 32, 14), Wood, 8, 5, .5f, true);
        canvas.Block(Rounded(22, 56, 146, 214, 34), Wood, 10, 5, .5f, true);
        canvas.Block(Rounded(62, 36, 66, 30, 12), Gold, 5, 4, .4f);
        canvas.Recess(Rounded(46, 84, 98, 160, 22), Track);
        for (var row = 0; row < 3; row++)
        {
            foreach (var side in new[] { -1, 1 }) canvas.Collar(95 + side * 76, 100 + row * 64, 26, 34, Gold);
            canvas.Stroke(58, 100 + row * 64, 132, 100 + row * 64, Plum.Light.Alpha(.5f), 3);
        }
    }

    private static void Socket(SKCanvas canvas)
    {
        canvas.Block(Circle(56, 54, 52), Wood, 7, 4, .5f, true);
        canvas.Block(Circle(56, 54, 44).Minus(Circle(56, 54, 37)), Gold, 2, 2.5f, .3f);
        canvas.Recess(Circle(56, 54, 38), Hex("#3A2C6A"));
    }

    private static SKPath Cable(float drop) => Outline(b =>
    {
        b.MoveTo(8, 20);
        b.CubicTo(62, 20, 68, 20 + drop, 122, 20 + drop);
    });

    /// Nine bearings in a wooden wall. The shaft that their wheels drive comes out at the right.
    private static void Frame(SKCanvas canvas)
    {
        canvas.Block(Rounded(312, 92, 96, 22, 8), Silver, 5, 4, .4f);
        canvas.Block(Rounded(4, 364, 340, 30, 14), Wood, 8, 5, .5f, true);
        canvas.Block(Rounded(18, 52, 312, 316, 38), Wood, 10, 5, .5f, true);
        canvas.Recess(Rounded(30, 64, 288, 292, 30), Hex("#4A3470"));
        canvas.Block(Rounded(322, 84, 20, 38, 8), Gold, 4, 3.5f, .4f);
        for (var i = 0; i < 4; i++)
        {
            var (x, y) = (i % 2 == 0 ? 30f : 318f, i < 2 ? 64f : 356f);
            canvas.Block(Circle(x, y, 11), Gold, 3, 3, .35f);
        }
    }

    private static void Bearing(SKCanvas canvas)
    {
        canvas.Block(Circle(48, 47, 40), Plum, 4, 3, .4f);
        canvas.Recess(Circle(48, 47, 31), Track);
        canvas.Block(Circle(48, 47, 9), Silver, 2, 2.5f, .3f);
    }
}
