/*
 * Draws the icons of six weapons and four smaller battle pictures, three of which carry a second
 * callback, Light, that paints a glow. All maps weapon names to drawing methods, while Parts gives
 * finished pictures with their own sizes and coordinates. Weapon methods work around Middle, paint
 * back to front and confine surface detail with Inside. Arch, Drop and Flame build shapes from
 * measurements, so one formula serves several sizes; Drop also paints its shape and is open to the
 * rest of the assembly.
 */
using SkiaSharp;
using static Content.Art.Brush;
using static Content.Art.Palette;
using static Content.Art.Shapes;

namespace Content.Art.Heroes;

/// What stands or drifts and fires.
internal static class Emitters
{
    private const float Middle = Icons.Icon.Middle;

    /// What they break into or leave behind.
    public static IEnumerable<Picture> Parts =>
    [
        new("Battle/rain", 22, 34, c => Drop(c, 11, 17, -1, Sky)),
        new("Battle/moonbeam", 26, 60, c => c.Block(Polygon(13, 2, 22, 26, 13, 58, 4, 26).Fat(3), Ivory, 1, 2, .2f)) { Light = c => c.Glow(13, 24, 34, Sky.Light, .9f) },
        new("Battle/crystal_ray", 20, 66, c => c.Block(Polygon(10, 2, 17, 20, 10, 64, 3, 20).Fat(2), Grape, 1, 2, .2f)) { Light = c => c.Glow(10, 22, 30, Rose.Light, .8f) },
        new("Battle/embers", 96, 52, Embers) { Light = c => c.Glow(48, 34, 46, Tangerine.Mid, .5f) },
    ];

    /// <summary>
    /// Name and method must stay paired; a new weapon needs a line here as well as its drawing
    /// method.
    /// </summary>
    public static readonly (string Weapon, Action<SKCanvas> Draw)[] All =
    [
        ("paper_umbrella", Umbrella), ("storm_mallet", Mallet), ("dream_crystal", Crystal),
        ("fire_wheel", Wheel), ("moon_gate", Gate), ("thunder_cloud", Cloud),
    ];

    /// Oiled paper over bamboo, seen from the side.
    private static void Umbrella(SKCanvas canvas)
    {
        // The height of the paper's hem, shared by the outline, the panels and the ribs so that
        // they end together.
        const float x = Middle, foot = 72;
        canvas.Block(Rounded(x - 3.5f, 14, 7, 96, 3), Wood, 2, 2, .35f);
        canvas.Toy(Rounded(x - 6, 98, 12, 20, 5), 30, Cherry, .1f, .25f);
        var paper = Outline(b =>
        {
            b.MoveTo(x, 13);
            b.CubicTo(x + 34, 18, x + 56, 44, x + 57, foot);
            // The pen stands at the right corner, so the loop counts down and sews four scallops
            // leftwards: i = 3 goes from x + 57 to x + 28.5, and i = 0 ends at x - 57, where the
            // left side begins. A control point 11 above the hem lifts each scallop by 5.5.
            for (var i = 3; i >= 0; i--)
            {
                var (from, to) = (x - 57 + (i + 1) * 28.5f, x - 57 + i * 28.5f);
                b.QuadTo((from + to) / 2, foot - 11, to, foot);
            }
            b.CubicTo(x - 56, 44, x - 34, 18, x, 13);
            b.Close();
        });
        canvas.Toy(paper, 96, Mint, .07f);
        canvas.Inside(paper, () =>
        {
            // Colours the two inner panels, ivory on the left and mint on the right. They run 2
            // past the hem, and the clip cuts them to the scallops.
            foreach (var side in new[] { -1, 1 })
            {
                var panel = Outline(b =>
                {
                    b.MoveTo(x, 12);
                    b.QuadTo(x + side * 26, 36, x + side * 28.5f, foot + 2);
                    b.LineTo(x, foot + 2);
                    b.Close();
                });
                canvas.Paint(panel, side < 0 ? Ivory.Light : Mint.Light);
            }
            // The outer right panel, which shares the curve of the inner one beside it. The outer
            // left keeps the mint of the paper itself, so the four alternate.
            canvas.Paint(Outline(b =>
            {
                b.MoveTo(x, 12);
                b.QuadTo(x + 26, 36, x + 28.5f, foot + 2);
                b.LineTo(x + 62, foot + 2);
                b.LineTo(x + 62, 12);
                b.Close();
            }), Ivory.Light);
            // The ribs follow nearly the same curves as the panel edges, .92 of 28.5 being about
            // 26, and so cover the seams. If one is moved, the other must follow.
            foreach (var rib in new[] { -28.5f, 0, 28.5f })
                canvas.Stroke(Outline(b =>
                {
                    b.MoveTo(x, 12);
                    b.QuadTo(x + rib * .92f, 36, x + rib, foot);
                }), Mint.Lip.Alpha(.7f), 2.4f);
        });
        canvas.InnerShade(paper, 4, 2.5f, White.Alpha(.6f));
        // Comes last to cover the point where ribs and panels meet.
        canvas.Toy(Circle(x, 12, 6.5f), 26, Cherry, .1f, .2f);
    }

    /// A drum of wood on a handle, with a bolt on its side.
    private static void Mallet(SKCanvas canvas)
    {
        const float x = Middle;
        // The mallet is drawn upright and turned as a whole, so the numbers inside can be read as
        // if it stood straight.
        canvas.Tilted(-24, x, x, () =>
        {
            // The handle starts at 50, behind the head that ends at 66, so no gap shows at the
            // joint.
            canvas.Toy(Rounded(x - 7, 50, 14, 72, 6), 60, Wood, .09f, .3f);
            canvas.Toy(Rounded(x - 7, 98, 14, 24, 6), 50, Cherry, .09f, .2f);
            var head = Rounded(x - 50, 12, 100, 54, 14);
            canvas.Toy(head, 92, Berry, .08f);
            canvas.Inside(head, () =>
            {
                // The hoops run from 4 to 74, past the head's 12 to 66, and the clip gives them
                // its rounded edge.
                foreach (var side in new[] { -1, 1 }) canvas.Block(Rounded(x + side * 37 - 7, 4, 14, 70, 3), Gold, 0, 2, .3f);
                canvas.Paint(head, Vertical(12, 66, White.Alpha(.3f), White.Alpha(0), Night.Alpha(.25f)));
            });
            canvas.Toy("Flash", x, 39, 42, Honey, 0, .1f, .3f);
        });
    }

    /// Six long faces.
    private static void Crystal(SKCanvas canvas)
    {
        // The four heights where the outline bends; the facets are built from them too, so moving
        // one reshapes both.
        const float x = Middle, top = 8, shoulder = 38, foot = 90, bottom = 120;
        canvas.Glow(x, x, 60, Grape.Light, .7f);
        var whole = Polygon(x, top, x + 32, shoulder, x + 32, foot, x, bottom, x - 32, foot, x - 32, shoulder).Fat(4);
        canvas.Toy(whole, 96, Grape, .07f);
        canvas.Inside(whole, () =>
        {
            // Nine facets in three tiers tile the crystal. They share corners, for example (x -
            // 12, shoulder + 6), which must move together or gaps open. Their outer corners
            // overrun the plain outline by 4, so that they also cover the edge that Fat adds.
            canvas.Paint(Polygon(x, top - 4, x - 12, shoulder + 6, x - 36, shoulder), Mix(Grape.Light, White, .6f));
            canvas.Paint(Polygon(x, top - 4, x + 13, shoulder + 6, x - 12, shoulder + 6), Rose.Light);
            canvas.Paint(Polygon(x, top - 4, x + 36, shoulder, x + 13, shoulder + 6), Grape.Mid);
            canvas.Paint(Polygon(x - 36, shoulder, x - 12, shoulder + 6, x - 12, foot + 4, x - 36, foot), Grape.Light);
            // The brightest facet; its neighbour to the right is much darker, which makes the edge
            // between them read as a fold.
            canvas.Paint(Polygon(x - 12, shoulder + 6, x + 13, shoulder + 6, x + 13, foot + 4, x - 12, foot + 4), Vertical(shoulder, foot, White, Rose.Light, Rose.Mid));
            canvas.Paint(Polygon(x + 13, shoulder + 6, x + 36, shoulder, x + 36, foot, x + 13, foot + 4), Grape.Deep);
            canvas.Paint(Polygon(x - 36, foot, x - 12, foot + 4, x, bottom + 4), Grape.Mid);
            canvas.Paint(Polygon(x - 12, foot + 4, x + 13, foot + 4, x, bottom + 4), Rose.Deep);
            canvas.Paint(Polygon(x + 13, foot + 4, x + 36, foot, x, bottom + 4), Grape.Lip);
        });
        canvas.Sparkle(x - 17, 40, 15);
    }

    /// A cart's wheel whose rim burns.
    private static void Wheel(SKCanvas canvas)
    {
        const float x = Middle;
        canvas.Glow(x, x, 62, Tangerine.Mid, .6f);
        // Ten tongues at 36 degrees close the circle in two alternating colours. They are painted
        // before the rim, so the rim lies over them where they meet.
        for (var i = 0; i < 10; i++)
        {
            var flame = Outline(b =>
            {
                b.MoveTo(x - 13, 22);
                b.QuadTo(x - 8, 8, x + 13, 2);
                b.QuadTo(x + 6, 14, x + 15, 24);
                b.Close();
            }).Transformed(SKMatrix.CreateRotationDegrees(i * 36, x, x));
            canvas.Paint(flame, i % 2 == 0 ? Tangerine.Mid : Honey.Mid);
        }
        canvas.Toy(Circle(x, x, 46).Minus(Circle(x, x, 33)), 90, Cherry, .06f, .3f);
        // Has the same radius, 33, as the hole in the rim and fills it exactly.
        canvas.Paint(Circle(x, x, 33), Radial(x, x, 33, [Tangerine.Deep, Cherry.Lip]));
        // Four bars through the centre give eight spokes. Each reaches 35 from the centre, 2 past
        // the hole, so its ends rest on the rim.
        for (var i = 0; i < 4; i++) canvas.Block(Rounded(x - 4.5f, x - 35, 9, 70, 3).Transformed(SKMatrix.CreateRotationDegrees(i * 45, x, x)), Wood, 1, 2, .3f);
        for (var i = 0; i < 8; i++)
        {
            // The radius 39.5 is midway between 33 and 46, and the extra 22.5 degrees puts each
            // stud between two spokes.
            var at = Around(x, x, 39.5f, i * 45 + 22.5f);
            canvas.Paint(Circle(at.X, at.Y, 3.4f), Honey.Light);
        }
        canvas.Toy(Circle(x, x, 14), 40, Gold, .1f, .3f);
    }

    /// An arch with two wings that stand open, full of light.
    private static void Gate(SKCanvas canvas)
    {
        const float x = Middle, foot = 112;
        canvas.Glow(x, 72, 58, Sky.Light, .8f);
        foreach (var side in new[] { -1, 1 })
        {
            // The outer edge is taller than the inner one, which makes the wings seem to swing
            // towards the viewer. The arch is painted after them and covers their inner edge.
            canvas.Toy(Polygon(x + side * 34, 46, x + side * 57, 34, x + side * 57, foot + 3, x + side * 34, foot - 4).Fat(4), 70, Rose, .07f, .3f);
            canvas.Paint(Circle(x + side * 42, 78, 3.6f), Honey.Light);
        }
        canvas.Toy(Arch(x, 20, 40, foot), 92, Gold, .07f);
        // The top is 13 lower and the half-width 13 smaller than those of the arch, so the frame
        // is equally thick above and at the sides.
        var opening = Arch(x, 33, 27, foot);
        canvas.Paint(opening, Vertical(30, foot, Berry.Deep, Sky.Mid, Sky.Light, White));
        canvas.InnerShade(opening, 4, 3, Berry.Lip.Alpha(.7f));
        // Cutting a smaller, shifted circle out of the disc leaves a crescent.
        canvas.Paint(Circle(x, 62, 15).Minus(Circle(x + 7, 57, 12.5f)), Cream);
        canvas.Toy(Diamond(x, 17, 13, 2), 40, Rose, .1f, .2f);
    }

    /// <summary>
    /// The top is close to a half circle: the factors .55 and .45 place the control points as for a
    /// quarter circle. The straight sides end at top + halfWidth, for example 20 + 40 = 60, so foot
    /// must lie below that.
    /// </summary>
    private static SKPath Arch(float x, float top, float halfWidth, float foot) => Outline(b =>
    {
        b.MoveTo(x - halfWidth, foot);
        b.LineTo(x - halfWidth, top + halfWidth);
        b.CubicTo(x - halfWidth, top + halfWidth * .45f, x - halfWidth * .55f, top, x, top);
        b.CubicTo(x + halfWidth * .55f, top, x + halfWidth, top + halfWidth * .45f, x + halfWidth, top + halfWidth);
        b.LineTo(x + halfWidth, foot);
        b.Close();
    });

    /// Dark, heavy, and about to burst.
    private static void Cloud(SKCanvas canvas)
    {
        const float x = Middle;
        // Painted first, so that the cloud, whose base is at 84, hides the bolt's upper end.
        canvas.Toy("Flash", x + 4, 96, 56, Honey, 8, .1f, .3f);
        // Joined into one path, so that outline, shading and clip treat the cloud as a whole and
        // no circle shows its own edge.
        var cloud = Circle(x - 32, 60, 23).Union(Circle(x - 9, 40, 29)).Union(Circle(x + 23, 46, 24)).Union(Circle(x + 38, 64, 19)).Union(Rounded(x - 50, 54, 104, 30, 15));
        canvas.Toy(cloud, 98, Plum, .07f);
        canvas.Inside(cloud, () =>
        {
            canvas.Paint(Circle(x - 13, 33, 24), Radial(x - 17, 24, 27, [Berry.Light, Berry.Light.Alpha(0)]));
            canvas.Paint(Circle(x + 20, 40, 18), Radial(x + 17, 32, 20, [Berry.Light.Alpha(.8f), Berry.Light.Alpha(0)]));
            canvas.Paint(Circle(x - 34, 54, 16), Radial(x - 37, 48, 18, [Berry.Light.Alpha(.7f), Berry.Light.Alpha(0)]));
        });
        foreach (var side in new[] { -1, 1 })
        {
            canvas.Paint(Circle(x + side * 14, 62, 5.5f), White);
            canvas.Paint(Circle(x + side * 14, 63, 3), Ink);
            // The inner end is 5 lower than the outer one, which makes the brows frown.
            canvas.Stroke(Outline(b =>
            {
                b.MoveTo(x + side * 23, 50);
                b.LineTo(x + side * 8, 55);
            }), Ink, 4);
        }
    }

    /// <summary>
    /// A positive size puts the point 15 * size above y and the round end below. A negative size
    /// turns the drop over: the rain picture passes -1 at y 17, so its point is at 32, near the
    /// foot of the 34 high picture.
    /// </summary>
    internal static void Drop(SKCanvas canvas, float x, float y, float size, Lacquer lacquer) => canvas.Block(Outline(b =>
    {
        b.MoveTo(x, y - 15 * size);
        b.CubicTo(x + 4 * size, y - 5 * size, x + 9 * size, y, x + 9 * size, y + 6 * size);
        b.CubicTo(x + 9 * size, y + 17 * size, x - 9 * size, y + 17 * size, x - 9 * size, y + 6 * size);
        b.CubicTo(x - 9 * size, y, x - 4 * size, y - 5 * size, x, y - 15 * size);
        b.Close();
    }), lacquer, 1, 2, .2f);

    /// Low flames in a line; one piece joins the next.
    private static void Embers(SKCanvas canvas)
    {
        // Listed from the outer flames to the middle one, so the tallest is painted last and lies
        // in front.
        foreach (var (x, height, lean) in new[] { (15f, 27f, 4f), (82f, 25f, -3f), (33f, 39f, -4f), (65f, 35f, 5f), (49f, 46f, 3f) })
        {
            canvas.Paint(Flame(x, height, lean, 14), Vertical(50 - height, 50, Cherry.Mid.Alpha(.55f), Tangerine.Mid, Tangerine.Light.Alpha(.5f)));
            // The core has .6 of the height, half the lean and a narrower foot, so it stays within
            // the flame. For height 46 the tips lie at 4 and about 22. The 50 in both gradients is
            // the foot set in Flame and must match it.
            canvas.Paint(Flame(x, height * .6f, lean * .5f, 8), Vertical(50 - height * .6f, 50, Honey.Mid, Honey.Light, White.Alpha(.4f)));
        }
    }

    /// <summary>
    /// Lean shifts the tip sideways while the foot stays in place, .7 of halfWidth to each side of
    /// x.
    /// </summary>
    private static SKPath Flame(float x, float height, float lean, float halfWidth) => Outline(b =>
    {
        const float foot = 50;
        b.MoveTo(x - halfWidth * .7f, foot);
        b.CubicTo(x - halfWidth * 1.3f, foot - height * .45f, x + lean * .2f, foot - height * .5f, x + lean, foot - height);
        b.CubicTo(x + lean + halfWidth * .3f, foot - height * .6f, x + halfWidth * 1.4f, foot - height * .45f, x + halfWidth * .7f, foot);
        b.Close();
    });
}
