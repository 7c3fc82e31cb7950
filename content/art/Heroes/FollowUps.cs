/*
 * Draws the icons of five weapons and five things found with them in battle, such as a hive or a
 * puddle of lava. Drawings made on the icon's grid can be reused at other sizes: Part shrinks one
 * into a picture of its own, and Scaled sets one inside another drawing, as Basket does with the
 * banana and the cherries. Lava alone among the parts skips that scaling and uses its picture's
 * own coordinates. The methods paint from back to front, so moving a call changes what is hidden.
 */
using SkiaSharp;
using static Content.Art.Brush;
using static Content.Art.Palette;
using static Content.Art.Shapes;

namespace Content.Art.Heroes;

/// What leaves something where it ends.
internal static class FollowUps
{
    private const float Middle = Icons.Icon.Middle;

    /// What they break into or leave behind.
    public static IEnumerable<Picture> Parts =>
    [
        Part("hive", 76, Hive), Part("banana", 64, Banana), Part("cherries", 60, Cherries), Part("hot_stone", 46, Stone),
        new("Battle/lava", 132, 74, Lava),
    ];

    /// <summary>
    /// Lists weapons only; Banana, Cherries, Hive and Stone reach their pictures through Parts.
    /// </summary>
    public static readonly (string Weapon, Action<SKCanvas> Draw)[] All =
    [
        ("honey_bee", Bee), ("cherry_basket", Basket), ("powder_keg", Keg), ("night_rocket", Rocket), ("clay_volcano", Volcano),
    ];

    /// <summary>
    /// The factor size / Icon.Size maps the full icon grid onto a square of the given size, so draw
    /// can use the same numbers as for a weapon. Only the last part of the name is passed in; the
    /// folder is added here.
    /// </summary>
    private static Picture Part(string name, float size, Action<SKCanvas> draw) => new("Battle/" + name, size, size, c =>
    {
        c.Scale(size / Icons.Icon.Size);
        draw(c);
    });

    /// Seen from above, as it flies upwards.
    private static void Bee(SKCanvas canvas)
    {
        const float x = Middle;
        foreach (var side in new[] { -1, 1 })
        {
            // Each wing turns about its own centre, which is why the centre is repeated in the
            // rotation. Change both together.
            canvas.Toy(Oval(x + side * 34, 52, 25, 15).Transformed(SKMatrix.CreateRotationDegrees(side * 24, x + side * 34, 52)), 60, Ivory, .08f, .3f);
            canvas.Toy(Oval(x + side * 25, 78, 16, 10).Transformed(SKMatrix.CreateRotationDegrees(side * 40, x + side * 25, 78)), 50, Ivory, .08f, .2f);
            // The feelers start at 24, inside the head that is painted later, so their roots stay
            // hidden.
            canvas.Stroke(Outline(b =>
            {
                b.MoveTo(x + side * 5, 24);
                b.QuadTo(x + side * 7, 11, x + side * 17, 8);
            }), Ink, 4);
        }
        var body = Outline(b =>
        {
            b.MoveTo(x, 40);
            b.CubicTo(x + 30, 40, x + 30, 92, x, 120);
            b.CubicTo(x - 30, 92, x - 30, 40, x, 40);
            b.Close();
        });
        canvas.Toy(body, 84, Honey, .08f);
        canvas.Inside(body, () =>
        {
            // The ovals reach 34 to each side but the body only 22.5, so the clip leaves just
            // curved bands across it, which makes the body look round.
            foreach (var y in new[] { 58f, 77f, 96f }) canvas.Stroke(Oval(x, y - 12, 34, 15), Ink, 8);
            canvas.Paint(body, Radial(x - 9, 56, 52, [White.Alpha(.45f), White.Alpha(0), Honey.Lip.Alpha(.4f)], [0, .5f, 1]));
        });
        canvas.Toy(Circle(x, 34, 18), 44, Tangerine, .1f, .3f);
        foreach (var side in new[] { -1, 1 })
        {
            canvas.Paint(Oval(x + side * 9, 29, 5.5f, 7), Ink);
            canvas.Paint(Circle(x + side * 8, 27, 2), White);
        }
    }

    /// A skep of straw.
    private static void Hive(SKCanvas canvas)
    {
        const float x = Middle;
        // Five rolls from top to bottom, 25 high at steps of 20, so each overlaps the one above by
        // 5 and leaves no gap. The array holds half-widths and needs one entry for each roll.
        for (var i = 0; i < 5; i++)
        {
            var width = new[] { 24f, 38, 48, 52, 46 }[i];
            canvas.Toy(Rounded(x - width, 12 + i * 20, width * 2, 25, 12), 92, i % 2 == 0 ? Honey : Gold, .06f, .25f);
        }
        canvas.Paint(Oval(x, 84, 14, 13), Ink);
    }

    private static void Basket(SKCanvas canvas)
    {
        const float x = Middle;
        // A full ring; the basket painted later hides its lower half, and what remains is the
        // handle.
        canvas.Block(Oval(x, 58, 45, 46).Minus(Oval(x, 58, 36, 37)), Wood, 2, 2, .4f);
        // The fruit goes down before the basket, so that its lower part seems to sit inside.
        canvas.Tilted(28, x - 16, 50, () => Scaled(canvas, x - 15, 50, .62f, Banana));
        Scaled(canvas, x + 19, 52, .56f, Cherries);
        var basket = Polygon(x - 50, 68, x + 50, 68, x + 37, 116, x - 37, 116).Fat(8);
        canvas.Toy(basket, 94, Wood, .06f);
        canvas.Inside(basket, () =>
        {
            // Odd rows shift by half a step, 9 of 18. The row reaches past both sides so that the
            // shift leaves no bare edge, and the clip trims it. The colour test compares with 0
            // because i starts at -3 and a remainder in C# can be negative.
            for (var row = 0; row < 4; row++)
                for (var i = -3; i <= 3; i++)
                    canvas.Block(Rounded(x - 8 + (i + row % 2 * .5f) * 18, 66 + row * 13, 17, 12, 4), (row + i) % 2 == 0 ? Wood : Ivory, 1.5f, 1.5f, .3f);
        });
        // Hides the join between fruit and wickerwork.
        canvas.Toy(Rounded(x - 56, 62, 112, 13, 6), 90, Tangerine, .06f, .3f);
    }

    /// <summary>
    /// Puts the middle of the drawing at (x, y): Middle * size is taken off first and comes back
    /// when the drawing is scaled. Translate must precede Scale, or the shift would be scaled as
    /// well. Save and Restore keep the change from the caller's later strokes.
    /// </summary>
    private static void Scaled(SKCanvas canvas, float x, float y, float size, Action<SKCanvas> draw)
    {
        canvas.Save();
        canvas.Translate(x - Middle * size, y - Middle * size);
        canvas.Scale(size);
        draw(canvas);
        canvas.Restore();
    }

    /// <summary>
    /// Uses plain grid coordinates rather than Middle, as it is always scaled as a whole by Part or
    /// Scaled.
    /// </summary>
    private static void Banana(SKCanvas canvas)
    {
        var banana = Outline(b =>
        {
            b.MoveTo(20, 14);
            b.CubicTo(22, 74, 56, 100, 112, 92);
            b.LineTo(117, 102);
            b.CubicTo(64, 132, 2, 100, 9, 16);
            b.Close();
        }).Fat(5);
        canvas.Toy(banana, 92, Honey, .09f);
        // The dark circles are larger than the ends of the fruit, and the clip turns them into
        // neat tips.
        canvas.Inside(banana, () =>
        {
            canvas.Paint(Circle(13, 10, 13), Wood.Lip);
            canvas.Paint(Circle(119, 98, 10), Wood.Lip);
        });
    }

    /// Two on one stalk.
    private static void Cherries(SKCanvas canvas)
    {
        // Both stalks start at (72, 12). The test on x picks the control point that bends each one
        // towards its own cherry, and the cherries painted later cover the ends at 74.
        foreach (var x in new[] { 36f, 92f })
            canvas.Stroke(Outline(b =>
            {
                b.MoveTo(72, 12);
                b.QuadTo(x > 64 ? 90 : 44, 34, x, 74);
            }), Leaf.Lip, 7);
        canvas.Toy("Leaf", 92, 20, 38, Lime, 40, .09f, .2f);
        foreach (var (x, y) in new[] { (36f, 88f), (92f, 82f) })
        {
            canvas.Toy(Circle(x, y, 29), 74, Cherry, .09f, .3f);
            canvas.Paint(Oval(x - 9, y - 11, 8, 6), White.Alpha(.8f));
        }
    }

    /// Staves, hoops, and a fuse that burns.
    private static void Keg(SKCanvas canvas)
    {
        const float x = Middle;
        // The fuse starts on the lid's edge and is painted before the keg. The glow and sparkle at
        // x + 32 belong to its far end and must move with it.
        canvas.Stroke(Outline(b =>
        {
            b.MoveTo(x, 30);
            b.CubicTo(x + 2, 8, x + 20, 26, x + 30, 14);
        }), Ivory.Deep, 6);
        canvas.Glow(x + 32, 13, 22, Honey.Light, 1);
        canvas.Sparkle(x + 32, 13, 17);
        // The sides bulge from 32 at lid and base to 42 halfway, since a quadratic curve goes only
        // half the way to its control point.
        var keg = Outline(b =>
        {
            b.MoveTo(x - 32, 30);
            b.LineTo(x + 32, 30);
            b.QuadTo(x + 52, 74, x + 32, 118);
            b.LineTo(x - 32, 118);
            b.QuadTo(x - 52, 74, x - 32, 30);
            b.Close();
        }).Fat(5);
        canvas.Toy(keg, 94, Cherry, .07f);
        canvas.Inside(keg, () =>
        {
            // Boxes 17 wide at steps of 17 share their sides, which become the lines between
            // staves. Top and bottom, at 20 and 130, lie beyond the keg and are clipped away.
            for (var i = -2; i <= 2; i++) canvas.Stroke(Square(Box(x + i * 17 - 8, 20, 17, 110)), Cherry.Lip.Alpha(.55f), 2);
            foreach (var y in new[] { 42f, 94f }) canvas.Block(Rounded(x - 60, y, 120, 11, 2), Silver, 1, 2, .3f);
            // Comes after staves and hoops, so one shading runs over both and rounds the keg as a
            // whole.
            canvas.Paint(keg, Horizontal(x - 45, x + 45, Night.Alpha(.25f), White.Alpha(.28f), White.Alpha(0), Night.Alpha(.35f)));
        });
        canvas.Toy("Fire", x, 74, 36, Honey, 0, .1f, .3f);
    }

    /// Nose up, with stars of gold.
    private static void Rocket(SKCanvas canvas)
    {
        const float x = Middle;
        // Flame and fins are painted before the tube, which hides their inner ends.
        canvas.Paint(Polygon(x - 11, 98, x + 11, 98, x, 127).Fat(5), Vertical(98, 126, Honey.Light, Tangerine.Mid));
        foreach (var side in new[] { -1, 1 }) canvas.Toy(Polygon(x + side * 18, 66, x + side * 39, 94, x + side * 37, 108, x + side * 16, 98).Fat(5), 60, Rose, .09f, .3f);
        var tube = Rounded(x - 21, 32, 42, 72, 8);
        canvas.Toy(tube, 84, Berry, .08f);
        canvas.Inside(tube, () =>
        {
            canvas.Paint(tube, Horizontal(x - 21, x + 21, Night.Alpha(.2f), White.Alpha(.3f), White.Alpha(0), Night.Alpha(.4f)));
            // The stars follow the tube's shading and so keep their full brightness.
            foreach (var (dx, y, size) in new[] { (-7f, 56f, 9f), (8f, 72f, 7f), (-6f, 88f, 6f) }) canvas.Paint(Star(x + dx, y, size, size * .5f, 5, 1), Honey.Light);
        });
        // Overlaps the tube from 32 to 39 and is wider than it, 25 against 21 to each side, so it
        // sits like a cap.
        canvas.Toy(Polygon(x, 5, x + 25, 39, x - 25, 39).Fat(6), 66, Honey, .09f, .3f);
    }

    /// A child's volcano of clay, painted.
    private static void Volcano(SKCanvas canvas)
    {
        const float x = Middle;
        canvas.Glow(x, 34, 42, Tangerine.Mid, .9f);
        // The centre of the gradient lies 2 up and to the left of each ball, so the pale spot
        // looks like light on a round lump.
        foreach (var (dx, y, size) in new[] { (-15f, 17f, 8f), (4f, 9f, 9f), (21f, 20f, 7f) }) canvas.Paint(Circle(x + dx, y, size), Radial(x + dx - 2, y - 2, size * 1.3f, [Honey.Light, Tangerine.Mid, Cherry.Mid]));
        var hill = Outline(b =>
        {
            b.MoveTo(x - 20, 36);
            b.LineTo(x + 20, 36);
            b.CubicTo(x + 26, 72, x + 44, 94, x + 56, 112);
            b.QuadTo(x, 124, x - 56, 112);
            b.CubicTo(x - 44, 94, x - 26, 72, x - 20, 36);
            b.Close();
        }).Fat(5);
        canvas.Toy(hill, 98, Wood, .06f);
        canvas.Inside(hill, () =>
        {
            canvas.Paint(hill, Horizontal(x - 50, x + 50, White.Alpha(.2f), White.Alpha(0), Wood.Lip.Alpha(.7f)));
            // Starts wider and higher than the hill's top, so the clip fits it to the crater. The
            // lower edge makes three tongues, of which the middle one runs farthest, to about 97.
            var stream = Outline(b =>
            {
                b.MoveTo(x - 26, 30);
                b.LineTo(x + 26, 30);
                b.LineTo(x + 25, 62);
                b.QuadTo(x + 19, 74, x + 14, 60);
                b.QuadTo(x + 10, 52, x + 7, 66);
                b.LineTo(x + 6, 92);
                b.QuadTo(x - 1, 104, x - 7, 90);
                b.LineTo(x - 7, 68);
                b.QuadTo(x - 12, 54, x - 15, 68);
                b.QuadTo(x - 21, 80, x - 26, 66);
                b.Close();
            });
            canvas.Paint(stream, Vertical(30, 100, Honey.Light, Tangerine.Mid, Cherry.Mid));
            canvas.InnerShade(stream, 2, 2, White.Alpha(.6f));
        });
        // Painted last over the hill's upper edge at 36, where it closes the top with a glowing
        // mouth.
        canvas.Paint(Oval(x, 35, 19, 6), Honey.Light);
    }

    private static void Stone(SKCanvas canvas)
    {
        const float x = Middle;
        canvas.Glow(x, x, 64, Tangerine.Mid, .9f);
        var stone = Polygon(x - 18, 22, x + 22, 18, x + 42, 50, x + 34, 92, x - 8, 106, x - 42, 82, x - 40, 44).Fat(12);
        canvas.Toy(stone, 94, Wood, .08f);
        canvas.Inside(stone, () =>
        {
            // Each array holds x and y in turn, so its length must be even. The two thinner cracks
            // start at the bends of the main one, (x - 8, 52) and (x + 12, 74), and must follow if
            // it moves. Their outer ends lie beyond the stone, so the clip carries them right to
            // its edge.
            foreach (var (points, width) in new[] { (new[] { x - 44, 58, x - 8, 52, x + 12, 74, x + 46, 66 }, 11f), ([x - 4, 10, x - 8, 52], 9f), ([x + 12, 74, x + 4, 112], 9f) })
                canvas.Stroke(Outline(b =>
                {
                    b.MoveTo(points[0], points[1]);
                    // Starts at 2 because the first pair has been used by MoveTo.
                    for (var i = 2; i < points.Length; i += 2) b.LineTo(points[i], points[i + 1]);
                }), Tangerine.Mid, width);
        });
    }

    /// A puddle, seen from above.
    private static void Lava(SKCanvas canvas)
    {
        // Joined into one path, so the two rims below follow the outside of the puddle and do not
        // cross it where ovals overlap.
        var puddle = Oval(62, 36, 46, 22).Union(Oval(96, 42, 28, 17)).Union(Oval(34, 46, 26, 15)).Union(Oval(76, 24, 24, 13));
        canvas.Paint(puddle, Radial(64, 36, 62, [Honey.Light.Alpha(.5f), Tangerine.Mid.Alpha(.55f), Cherry.Mid.Alpha(.65f)]));
        canvas.Stroke(puddle.Fat(-1), Cherry.Deep, 6);
        // Narrower than the dark line beneath it, so a dark border remains outside the bright rim.
        canvas.Stroke(puddle.Fat(-2), Honey.Light, 3);
        foreach (var (x, y, radius) in new[] { (52f, 34f, 7f), (82f, 42f, 5f), (70f, 24f, 4f) }) canvas.Stroke(Circle(x, y, radius), White.Alpha(.7f), 2);
    }
}
