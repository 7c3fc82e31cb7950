using SkiaSharp;
using static Content.Art.Brush;
using static Content.Art.Palette;
using static Content.Art.Shapes;

namespace Content.Art.Festivals;

/// Firecracker fishing: a garden pond seen from above on a warm night, its carp, and what is thrown at them.
public static class Pool
{
    private const float Width = 640, Height = 890;

    private static readonly Lacquer[] Carps = [Tangerine, Rose, Honey, Mint, Silver, Grape];

    public static IEnumerable<Picture> All()
    {
        yield return new Picture("Festival/pool", Width, Height, Water) { Room = 0, IsOpaque = true };
        for (var i = 0; i < Carps.Length; i++)
        {
            var (skin, fin) = (Carps[i], i == 4 ? Cherry : Ivory);
            yield return new Picture("Festival/carp_" + (i + 1), 72, 40, c => c.Carp(skin, fin)) { Density = 1.5f, Room = 24 };
        }
        yield return new Picture("Festival/firecracker", 96, 112, Firecracker) { Density = 1.5f, Room = 60 };
        yield return new Picture("Festival/aim", 300, 300, Aim) { Room = 20 };
        yield return new Picture("Festival/splash", 300, 300, Splash) { Room = 20 };
    }

    private static void Water(SKCanvas canvas)
    {
        var all = Square(Box(0, 0, Width, Height));
        canvas.Paint(all, Vertical(0, Height, Hex("#3B7F62"), Hex("#2C6652")));
        var random = new Random(5);
        for (var i = 0; i < 260; i++)
        {
            var (x, y) = (random.NextSingle() * Width, random.NextSingle() * Height);
            canvas.Stroke(x, y, x + 3 - 6 * random.NextSingle(), y - 9, Hex("#7FC98A").Alpha(.25f + .3f * random.NextSingle()), 2.6f);
        }
        var water = Rounded(34, 52, Width - 68, Height - 92, 150);
        // Stones all around the shore.
        var measure = new SKPathMeasure(Rounded(28, 46, Width - 56, Height - 80, 154), true);
        for (var way = 0f; way < measure.Length; way += 46)
        {
            if (!measure.GetPosition(way, out var place)) continue;
            var size = 24 + 9 * random.NextSingle();
            canvas.Block(Oval(place.X, place.Y, size, size * .82f), random.Next(3) == 0 ? Mist : Silver, 6, 3, .3f);
        }
        canvas.Shadow(water, -2, 10, .5f);
        canvas.Paint(water, Radial(Width * .55f, Height * .4f, 640, [Hex("#3F9CC4"), Hex("#2A6FAE"), Hex("#1C4688"), Hex("#142E66")], [0, .3f, .65f, 1]));
        canvas.Inside(water, () =>
        {
            foreach (var (x, y, size) in new[] { (170f, 230f, 70f), (460f, 380f, 96f), (210f, 610f, 84f), (470f, 730f, 60f) })
            {
                for (var ring = 1; ring <= 3; ring++) canvas.Stroke(Oval(x, y, size * ring / 3, size * ring / 3 * .8f), Hex("#BFEBFF").Alpha(.20f - .045f * ring), 3);
            }
            canvas.Glow(412, 214, 130, Hex("#FFE6A8"), .5f);
            canvas.Paint(Oval(412, 214, 44, 40), Fill(Hex("#FFF3CC").Alpha(.75f)).Blurred(2));
            foreach (var x in new[] { -34f, 6f, 42f }) canvas.Stroke(412 + x - 30, 262 + x * .2f, 412 + x + 22, 262 + x * .2f, Hex("#FFF3CC").Alpha(.5f), 4);
        });
        canvas.InnerShade(water, 10, 8, Night.Alpha(.6f));
        foreach (var (x, y, size, turn) in new[] { (92f, 150f, 40f, 30f), (148f, 112f, 26f, 200f), (556f, 790f, 42f, 140f), (498f, 822f, 28f, 260f), (82f, 742f, 32f, 80f), (560f, 128f, 30f, 10f) }) canvas.Leaf(x, y, size, turn);
        canvas.Lotus(92, 146, 22);
        canvas.Lotus(560, 786, 24);
        foreach (var (x, y, lacquer) in new[] { (586f, 470f, Tangerine), (52f, 436f, Rose) }) canvas.Lantern(x, y, 46, lacquer, 1, false);
    }

    private static void Leaf(this SKCanvas canvas, float x, float y, float size, float turn) => canvas.Tilted(turn, x, y, () =>
    {
        var leaf = Outline(b =>
        {
            b.MoveTo(x, y);
            b.ArcTo(Box(x - size, y - size, size * 2, size * 2), 18, 324, false);
            b.Close();
        });
        canvas.Block(leaf, Content.Art.Palette.Leaf, 4, 3, .35f);
        for (var i = 0; i < 7; i++)
        {
            var angle = (50 + i * 43) * MathF.PI / 180;
            canvas.Stroke(x, y, x + MathF.Cos(angle) * size * .8f, y + MathF.Sin(angle) * size * .8f, Content.Art.Palette.Leaf.Lip.Alpha(.35f), 2.2f);
        }
    });

    private static void Lotus(this SKCanvas canvas, float x, float y, float size)
    {
        for (var i = 0; i < 8; i++) canvas.Tilted(i * 45, x, y, () => canvas.Block(Oval(x, y - size * .62f, size * .3f, size * .55f), Rose, 1.5f, 2, .4f));
        canvas.Block(Circle(x, y, size * .34f), Honey, 2, 2, .4f);
    }

    /// Seen from above, heading to the right.
    private static void Carp(this SKCanvas canvas, Lacquer skin, Lacquer fin)
    {
        const float y = 20;
        var tail = Outline(b =>
        {
            b.MoveTo(22, y);
            b.QuadTo(10, y - 4, 1, y - 13);
            b.QuadTo(7, y, 1, y + 13);
            b.QuadTo(10, y + 4, 22, y);
            b.Close();
        }).Fat(1);
        var sides = Polygon(44, y - 8, 34, y - 18, 32, y - 7).Fat(2).Union(Polygon(44, y + 8, 34, y + 18, 32, y + 7).Fat(2));
        var body = Outline(b =>
        {
            b.MoveTo(70, y);
            b.CubicTo(66, y - 12, 40, y - 14, 16, y - 2);
            b.LineTo(16, y + 2);
            b.CubicTo(40, y + 14, 66, y + 12, 70, y);
            b.Close();
        });
        canvas.Toy(tail.Union(sides).Union(body), 52, fin, .08f, .45f);
        canvas.Toy(body, 52, skin, 0, 0);
        canvas.Inside(body, () => canvas.Paint(Oval(40, y - 5, 9, 6), fin.Mid.Alpha(.8f)));
        canvas.Paint(Circle(60, y - 6, 2.6f), Ink);
        canvas.Paint(Circle(60, y + 6, 2.6f), Ink);
    }

    private static void Firecracker(SKCanvas canvas)
    {
        var fuse = Outline(b =>
        {
            b.MoveTo(58, 30);
            b.CubicTo(62, 10, 78, 12, 82, 2);
        });
        canvas.Stroke(fuse, Wood.Lip, 8);
        canvas.Stroke(fuse, Wood.Light, 4);
        canvas.Toy(Circle(46, 66, 42), 84, Cherry, .07f, .5f);
        canvas.Inside(Circle(46, 66, 42), () =>
        {
            canvas.Paint(Square(Box(0, 60, 100, 14)), Honey.Mid);
            canvas.Paint(Square(Box(0, 74, 100, 2.5f)), Honey.Lip.Alpha(.5f));
        });
        canvas.Block(Rounded(40, 20, 32, 16, 6), Gold, 3, 2.5f, .4f);
        canvas.Eye(34, 52, 78);
        canvas.Eye(58, 52, 78);
        canvas.Paint(Oval(26, 90, 6, 12), Fill(White.Alpha(.3f)).Blurred(2));
    }

    /// Where it will go off: a dashed ring with a cross.
    private static void Aim(SKCanvas canvas)
    {
        canvas.Paint(Circle(150, 150, 144), Cherry.Mid.Alpha(.16f));
        for (var i = 0; i < 24; i++)
        {
            var dash = Outline(b => b.AddArc(Box(8, 8, 284, 284), i * 15, 9));
            canvas.Stroke(dash, Night.Alpha(.45f), 11);
            canvas.Stroke(dash, i % 2 == 0 ? Cream : Cherry.Light, 7);
        }
        foreach (var turn in new[] { 0f, 90f, 180f, 270f }) canvas.Tilted(turn, 150, 150, () =>
        {
            canvas.Stroke(150, 112, 150, 132, Night.Alpha(.45f), 10);
            canvas.Stroke(150, 112, 150, 132, Cream, 6);
        });
    }

    private static void Splash(SKCanvas canvas)
    {
        canvas.Glow(150, 150, 150, Hex("#FFF0B0"), .9f);
        var random = new Random(3);
        for (var i = 0; i < 16; i++) canvas.Tilted(i * 22.5f, 150, 150, () =>
        {
            var length = 84 + 50 * random.NextSingle();
            canvas.Block(Polygon(141, 112, 150, 150 - length, 159, 112).Fat(3), i % 2 == 0 ? Sky : Honey, 2, 2, .4f);
        });
        canvas.Block(Circle(150, 150, 46), Honey, 3, 4, .5f);
        canvas.Paint(Circle(150, 148, 30), Hex("#FFFBE4"));
    }
}
