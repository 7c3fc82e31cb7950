/*
 * Draws the scene and the tools of a digging game: an opaque field, a barrow of pumpkins, a hole,
 * a ring of rope and a spade. All gives each picture its size and its drawing method. Shapes are
 * laid from back to front, and details such as furrows and ribs are clipped to the body they lie
 * on. Pumpkin is open to the rest of the assembly; Barrow calls it here with its own places and
 * sizes.
 */
using SkiaSharp;
using static Content.Art.Brush;
using static Content.Art.Palette;
using static Content.Art.Shapes;

namespace Content.Art.Festivals;

/// Digging for treasure: a field after the harvest, seen through like a glass pane, with a wheelbarrow at its edge.
public static class DigField
{
    public static IEnumerable<Picture> All()
    {
        yield return new Picture("Festival/field", 640, 890, Field) { Room = 0, IsOpaque = true };
        yield return new Picture("Festival/barrow", 190, 120, Barrow) { Room = 60 };
        yield return new Picture("Festival/hole", 92, 84, c =>
        {
            var hole = Oval(46, 46, 45, 37);
            // A pale copy 3 lower peeps out under the hole and looks like a lit lower rim.
            c.Paint(hole.Moved(0, 3), Hex("#E8A868").Alpha(.5f));
            c.Paint(hole, Vertical(8, 84, Hex("#5A2E26"), Hex("#8A4C32")));
            c.InnerShade(hole, 6, 5, Night.Alpha(.7f));
        });
        yield return new Picture("Festival/dig_ring", 280, 280, Ring) { Room = 50 };
        yield return new Picture("Festival/spade", 90, 200, Spade) { Room = 50 };
    }

    /// A rope laid on the earth.
    private static void Ring(SKCanvas canvas)
    {
        canvas.Paint(Circle(140, 140, 136), Radial(140, 140, 138, [Hex("#FFF0A0").Alpha(.12f), Hex("#FFF0A0").Alpha(.2f), Hex("#FFE07A").Alpha(.45f)]));
        var rope = Circle(140, 140, 136);
        // Shadow, dark edge and body share one circle. The body is 4 narrower than the edge, so 2
        // of the dark show on either side.
        canvas.Stroke(rope.Moved(0, 5), Night.Alpha(.5f), 12);
        canvas.Stroke(rope, Gold.Lip, 13);
        canvas.Stroke(rope, Gold.Mid, 9);
        for (var i = 0; i < 72; i++)
        {
            // Each strand leans by 3 degrees as it crosses the rope, the second one from 5 to 8
            // degrees, which looks like a twist. With 72 strands 5 degrees apart the pattern
            // closes without a seam.
            var (from, to) = (Around(140, 140, 132, i * 5), Around(140, 140, 140, i * 5 + 3));
            canvas.Stroke(from.X, from.Y, to.X, to.Y, Gold.Light, 2.4f);
        }
        foreach (var turn in new[] { 0f, 90f, 180f, 270f })
        {
            var place = Around(140, 140, 136, turn);
            canvas.Block(Circle(place.X, place.Y, 10), Cherry, 3, 2.5f, .4f);
        }
    }

    private static void Spade(SKCanvas canvas)
    {
        // Shaft, grip and blade are all centred on x 45. The shaft reaches down to 124 and the
        // blade, drawn later, covers it from 112.
        canvas.Block(Rounded(38, 14, 14, 110, 6), Wood, 2, 3, .4f, true);
        canvas.Block(Rounded(18, 0, 54, 18, 9), Cherry, 3, 3, .4f);
        var blade = Outline(b =>
        {
            b.MoveTo(10, 112);
            b.LineTo(80, 112);
            b.LineTo(80, 152);
            b.QuadTo(74, 184, 45, 198);
            b.QuadTo(16, 184, 10, 152);
            b.Close();
        }).Fat(4);
        canvas.Block(blade, Silver, 4, 5, .5f);
        canvas.Stroke(45, 118, 45, 168, Silver.Lip.Alpha(.5f), 4);
    }

    /// Three ribs and a stalk.
    internal static void Pumpkin(this SKCanvas canvas, float x, float y, float size, Lacquer lacquer)
    {
        // The three ovals become one outline, so the block has a single edge and no seams inside.
        // The body reaches 1.12 of the size to either side of x.
        var body = Oval(x - size * .5f, y, size * .62f, size * .78f).Union(Oval(x + size * .5f, y, size * .62f, size * .78f)).Union(Oval(x, y, size * .62f, size * .84f));
        canvas.Block(body, lacquer, 3, 3.5f, .35f);
        canvas.Inside(body, () =>
        {
            // Only the lines of two ovals are drawn, and the clip drops what would stick out of
            // the body.
            foreach (var side in new[] { -.34f, .34f }) canvas.Stroke(Oval(x + side * size, y, size * .3f, size * .8f), lacquer.Lip.Alpha(.35f), 3);
        });
        // The stalk keeps its 10 by 14 at any size. It starts at y - size while the body starts at
        // y - .84 * size, so above a size of about 87 the two would no longer touch.
        canvas.Block(Rounded(x - 5, y - size, 10, 14, 4), Leaf, 2, 1.5f, .2f);
    }

    private static void Barrow(SKCanvas canvas)
    {
        // The pumpkins come before the tub, whose front hides their lower parts and makes them lie
        // in it.
        foreach (var (x, y, size, lacquer) in new[] { (62f, 30f, 30f, Tangerine), (106f, 22f, 34f, Honey), (146f, 34f, 26f, Tangerine) })
        {
            canvas.Pumpkin(x, y, size, lacquer);
        }
        canvas.Stroke(20, 88, 196, 70, Wood.Lip, 12);
        canvas.Stroke(20, 86, 196, 68, Wood.Mid, 8);
        canvas.Block(Polygon(24, 36, 176, 36, 154, 88, 48, 88).Fat(4), Cherry, 6, 4, .5f, true);
        // The wheel is drawn after the tub and so stands in front of it; it ends at y 119, just
        // inside the 120 of the picture.
        canvas.Block(Circle(40, 98, 21), Wood, 4, 4, .5f, true);
        canvas.Block(Circle(40, 98, 6), Gold, 1, 1.5f, .2f);
    }

    private static void Field(SKCanvas canvas)
    {
        var all = Box(0, 0, 640, 890);
        canvas.Paint(Square(all), Vertical(0, 260, Hex("#E8785C"), Hex("#F8AE62"), Hex("#FFE6A6")));
        canvas.Glow(420, 150, 200, Hex("#FFF4C8"), .9f);
        canvas.Paint(Circle(420, 150, 38), Hex("#FFF8DC"));
        canvas.Stand(new CutOut(new Ridge(188, 11, .013f, 2.4f, 5, .03f, 0), Hex("#E0A04A"), Hex("#B8702E"), Hex("#FFE8A8").Alpha(.7f), .8f, [new(74, 54, 40, 30, 1), new(122, 42, 58, 24, 1)], [new(32, 60), new(596, 66, true), new(548, 50)]), all);
        // The field, with the furrows of the plough.
        var soil = Outline(b =>
        {
            b.MoveTo(-10, 236);
            b.CubicTo(160, 214, 460, 250, 650, 226);
            b.LineTo(650, 900);
            b.LineTo(-10, 900);
            b.Close();
        });
        canvas.Shadow(soil, -4, 8, .4f);
        canvas.Paint(soil, Vertical(226, 890, Hex("#C9824A"), Hex("#A85E38"), Hex("#84422E")));
        canvas.Inside(soil, () =>
        {
            for (var y = 262f; y < 890; y += 46)
            {
                var furrow = Outline(b =>
                {
                    b.MoveTo(-10, y);
                    b.CubicTo(160, y - 14, 460, y + 16, 650, y - 6);
                });
                canvas.Stroke(furrow.Moved(0, 4), Hex("#F0B070").Alpha(.3f), 5);
                canvas.Stroke(furrow, Hex("#5A2820").Alpha(.35f), 6);
            }
            // The seed keeps the clods in place from one drawing to the next. Each takes x, y and
            // size in this order, and its dark oval lies 1.5 lower as a shadow.
            var random = new Random(3);
            for (var i = 0; i < 90; i++)
            {
                var (x, y, size) = (random.NextSingle() * 640, 250 + random.NextSingle() * 630, 2 + 4 * random.NextSingle());
                canvas.Paint(Oval(x, y + 1.5f, size, size * .7f), Hex("#5A2820").Alpha(.4f));
                canvas.Paint(Oval(x, y, size, size * .7f), Hex("#E8B27C").Alpha(.55f));
            }
        });
        canvas.InnerShade(soil, 4, 2, Hex("#FFE0A0").Alpha(.7f));
        for (var x = 14f; x < 640; x += 68)
        {
            // Leaves a gap in the fence: the posts at 422, 490 and 558 are dropped, and the one at
            // 626 is the only post on the right.
            if (x is > 380 and < 560) continue;
            canvas.Block(Polygon(x, 190, x + 9, 180, x + 18, 190, x + 18, 246, x, 246), Wood, 2, 2.5f, .3f, true);
        }
        // The two rails end at 380 and begin again at 556, so they must be moved together with the
        // gap in the posts.
        canvas.Block(Rounded(-10, 206, 390, 10, 4), Wood, 2, 2, .3f, true);
        canvas.Block(Rounded(556, 206, 100, 10, 4), Wood, 2, 2, .3f, true);
        // Darkens the borders of the whole scene and therefore comes last.
        canvas.InnerShade(Square(all), 0, 50, Night.Alpha(.35f));
    }
}
