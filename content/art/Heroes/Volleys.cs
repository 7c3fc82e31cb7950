/*
 * Draws the toys of five weapons, two ground fires and a strip of ray colours. HeroList takes the
 * pictures from Parts and the weapon drawings from All. Lamp, OilFire and DawnFire build their
 * fires from Flame, so a change to its curve shows in all three. Where a pattern is simpler to
 * draw too large, as on the top, the prism and the blade, it is painted through Inside, which
 * holds it within the outline.
 */
using SkiaSharp;
using static Content.Art.Brush;
using static Content.Art.Palette;
using static Content.Art.Shapes;

namespace Content.Art.Heroes;

/// What comes in showers.
internal static class Volleys
{
    private const float Middle = Icons.Icon.Middle;

    /// What they break into or leave behind.
    public static IEnumerable<Picture> Parts =>
    [
        new("Battle/oil_fire", 120, 76, OilFire) { Light = c => c.Glow(60, 46, 56, Honey.Light, .4f) },
        new("Battle/dawn_fire", 96, 84, DawnFire) { Light = c => c.Glow(48, 56, 46, Rose.Light, .4f) },
        new("Battle/rainbow", 16, 60, Rainbow),
    ];

    /// <summary>
    /// HeroList puts "wp_" before each name to make the key, so an entry is found only if the rest
    /// matches the weapon's name exactly.
    /// </summary>
    public static readonly (string Weapon, Action<SKCanvas> Draw)[] All =
    [
        ("oil_lamp", Lamp), ("spinning_top", Top), ("wishing_meteor", Meteor), ("prism_mirror", Prism), ("dawn_sword", Sword),
    ];

    /// Glass between a foot and a lid, and a flame in it.
    private static void Lamp(SKCanvas canvas)
    {
        const float x = Middle;
        canvas.Block(Circle(x, 30, 22).Minus(Circle(x, 30, 16)), Gold, 2, 1.5f, .3f);
        var glass = Oval(x, 66, 31, 33);
        canvas.Toy(glass, 74, Honey, .09f, .4f);
        canvas.Paint(glass, Radial(x, 74, 34, [White, Hex("#FFF2A0"), Honey.Mid.Alpha(.2f)]));
        // The gradient spans 46 to 91, the flame's tip and foot. Move both when the flame changes.
        canvas.Paint(Flame(x, 91, 15, 45), Vertical(46, 91, Tangerine.Light, Tangerine.Mid, Cherry.Mid));
        canvas.Paint(Flame(x, 90, 7, 22), Honey.Light);
        // Lid and foot come after glass and flame. The glass reaches from 33 to 99, and they hide
        // its ends above 43 and below 95.
        canvas.Toy(Polygon(x - 17, 30, x + 17, 30, x + 27, 43, x - 27, 43).Fat(5), 60, Cherry, .08f, .25f);
        canvas.Toy(Polygon(x - 24, 95, x + 24, 95, x + 36, 113, x - 36, 113).Fat(5), 74, Cherry, .08f, .3f);
        canvas.Paint(Oval(x - 17, 60, 4, 13).Transformed(SKMatrix.CreateRotationDegrees(14, x - 17, 60)), White.Alpha(.85f));
    }

    /// Wound and painted in rings.
    private static void Top(SKCanvas canvas)
    {
        const float x = Middle;
        // Drawn before the body, whose upper edge at about 36.5 covers the end of the stem at 42.
        canvas.Toy(Rounded(x - 6, 8, 12, 34, 6), 44, Honey, .1f, .3f);
        var body = Outline(b =>
        {
            b.MoveTo(x - 52, 56);
            b.CubicTo(x - 40, 30, x + 40, 30, x + 52, 56);
            b.CubicTo(x + 50, 82, x + 14, 88, x + 4, 119);
            b.LineTo(x - 4, 119);
            b.CubicTo(x - 14, 88, x - 50, 82, x - 52, 56);
            b.Close();
        });
        canvas.Toy(body, 100, Berry, .07f);
        canvas.Inside(body, () =>
        {
            // The lowest ring comes first and each next one covers its upper part. The ovals end 8
            // below y, at 94, 80, 68, 54 and 44, so the first keeps a strip of 14 in the middle
            // and the second one of 12. In reverse order the low ovals would hide the others.
            foreach (var (y, colour) in new[] { (86f, Honey.Mid), (72f, Ivory.Light), (60f, Cherry.Mid), (46f, Ivory.Light), (36f, Mint.Mid) })
                canvas.Paint(Oval(x, y - 16, 62, 24), colour);
            // Laid over the rings, so that one shade from left to right rounds them together.
            canvas.Paint(body, Horizontal(x - 52, x + 52, Night.Alpha(.28f), White.Alpha(.45f), White.Alpha(0), Night.Alpha(.35f)));
        });
    }

    /// Flies upwards with three ribbons behind it.
    private static void Meteor(SKCanvas canvas)
    {
        const float x = Middle;
        // The middle ribbon is longest and comes last, so it lies over the other two.
        foreach (var (offset, length, lacquer) in new[] { (-22f, 108f, Sky), (22f, 108f, Rose), (0f, 122f, Grape) })
            canvas.Toy(Outline(b =>
            {
                // The ribbons fan out: the top is centred at 0.8 of the offset and the point lies
                // at 1.25 of it. With an offset of -22 the top runs from x - 28.6 to x - 6.6 and
                // the point is at x - 27.5.
                b.MoveTo(x + offset * .8f - 11, 50);
                b.QuadTo(x + offset - 6, 86, x + offset * 1.25f, length);
                b.QuadTo(x + offset + 9, 86, x + offset * .8f + 11, 50);
                b.Close();
            }), 60, lacquer, .08f, .25f);
        canvas.Toy(Star(x, 47, 43, 22, 5, 6), 86, Honey, .08f, .4f);
        foreach (var side in new[] { -1, 1 }) canvas.Paint(Oval(x + side * 9, 45, 3.6f, 5.4f), Ink);
        canvas.Stroke(Outline(b =>
        {
            b.MoveTo(x - 6, 55);
            b.QuadTo(x, 61, x + 6, 55);
        }), Ink, 3);
    }

    /// A cut glass: white light goes in, colours come out.
    private static void Prism(SKCanvas canvas)
    {
        const float x = Middle, foot = 104;
        var glass = Polygon(x, 18, x + 50, foot, x - 50, foot).Fat(8);
        canvas.Toy(glass, 100, Silver, .06f, .4f, Gold);
        canvas.Inside(glass, () =>
        {
            SKColor[] colours = [Cherry.Mid, Tangerine.Mid, Honey.Mid, Leaf.Mid, Sky.Mid, Grape.Mid];
            // Each wedge starts where the one above ends: the first spans 34 to 49 at the right,
            // the sixth 109 to 124. They aim at x + 66, outside the glass, so Inside cuts them off
            // along its slope.
            for (var i = 0; i < colours.Length; i++)
                canvas.Paint(Polygon(x - 22, 61, x + 66, 34 + i * 15, x + 66, 49 + i * 15), colours[i]);
            // Painted after the colours, to cover the point at x - 22 from which they spread.
            canvas.Paint(Polygon(x - 80, 86, x - 22, 58, x - 22, 65, x - 80, 100), White);
            canvas.Paint(Polygon(x, 8, x - 64, foot + 12, x - 36, foot + 12), White.Alpha(.45f));
            canvas.Paint(Square(Box(0, foot - 5, 128, 20)), Silver.Deep.Alpha(.55f));
        });
        canvas.InnerShade(glass, 4, 2, White);
    }

    /// Falls with its point down; the sun rises over its guard.
    private static void Sword(SKCanvas canvas)
    {
        const float x = Middle;
        canvas.Toy(Rounded(x - 6, 12, 12, 30, 5), 40, Cherry, .1f, .25f);
        canvas.Toy(Circle(x, 11, 8), 30, Gold, .1f, .25f);
        // The top at 46 lies beneath the guard, which is drawn later and spans about 43 to 56 in
        // the middle.
        var blade = Polygon(x - 12, 46, x + 12, 46, x + 10, 102, x, 121, x - 10, 102).Fat(2);
        canvas.Toy(blade, 80, Silver, .08f, .4f);
        canvas.Inside(blade, () =>
        {
            // Starts at the middle line, so the right half alone is coloured. The box is wider
            // than the blade and is trimmed by Inside.
            canvas.Paint(Square(Box(x, 40, 20, 90)), Vertical(46, 120, Rose.Light, Tangerine.Light, Honey.Light));
            // Covers the seam between the two halves and stops at 106, short of the tip at 121.
            canvas.Paint(Square(Box(x - 1.5f, 40, 3, 66)), White);
        });
        canvas.Toy(Outline(b =>
        {
            b.MoveTo(x - 37, 36);
            b.QuadTo(x, 50, x + 37, 36);
            b.QuadTo(x + 36, 52, x, 56);
            b.QuadTo(x - 36, 52, x - 37, 36);
            b.Close();
        }).Fat(3), 70, Gold, .08f, .3f);
        canvas.Toy(Star(x, 47, 15, 10, 8, 1), 34, Tangerine, .08f, .2f);
    }

    /// Burning oil runs flat over the ground.
    private static void OilFire(SKCanvas canvas)
    {
        canvas.Paint(Oval(60, 58, 56, 15), Radial(60, 58, 58, [Honey.Light.Alpha(.85f), Tangerine.Mid.Alpha(.7f), Cherry.Mid.Alpha(0)]));
        // Sorted by foot, 58 before 64 before 68, so that nearer flames cover those behind.
        foreach (var (x, foot, height) in new[] { (22f, 58f, 26f), (98f, 58f, 28f), (42f, 64f, 40f), (79f, 64f, 44f), (60f, 68f, 54f) })
        {
            // The fattened dark copy goes beneath the flame and shows as an outline round it.
            canvas.Paint(Flame(x, foot, 12, height).Fat(2.5f), Cherry.Deep.Alpha(.75f));
            canvas.Paint(Flame(x, foot, 12, height), Vertical(foot - height, foot, Tangerine.Mid, Honey.Mid, Honey.Light));
            canvas.Paint(Flame(x, foot, 5.5f, height * .55f), Hex("#FFF6C0"));
        }
    }

    /// A ray's colours, side by side. It is stretched along its way.
    private static void Rainbow(SKCanvas canvas)
    {
        SKColor[] colours = [Cherry.Mid, Tangerine.Mid, Honey.Light, White, Mint.Light, Sky.Mid, Grape.Mid];
        // The first and last colours are repeated fully clear, so the strip fades out at both ends
        // in its own hue.
        canvas.Paint(Square(Box(0, 0, 16, 60)), Vertical(0, 60, [colours[0].Alpha(0), .. colours, colours[^1].Alpha(0)]));
    }

    /// One piece joins the next.
    private static void DawnFire(SKCanvas canvas)
    {
        // The tallest flame stands lowest and comes last, in front of the two at the sides.
        foreach (var (x, foot, height) in new[] { (16f, 74f, 42f), (80f, 74f, 50f), (47f, 80f, 72f) })
        {
            canvas.Paint(Flame(x, foot, 17, height).Fat(3), Grape.Deep.Alpha(.7f));
            canvas.Paint(Flame(x, foot, 17, height), Vertical(foot - height, foot, Rose.Light, Rose.Mid, Tangerine.Mid));
            canvas.Paint(Flame(x, foot, 9, height * .55f), Vertical(foot - height * .55f, foot, Honey.Light, Hex("#FFF6C0"), Honey.Light.Alpha(.2f)));
        }
    }

    /// <summary>
    /// Gives a closed path that starts and ends at the foot and leans a little to the right. With
    /// halfWidth 15, foot 91 and height 45 the tip is at x + 2.25, 46.
    /// </summary>
    private static SKPath Flame(float x, float foot, float halfWidth, float height) => Outline(b =>
    {
        b.MoveTo(x, foot);
        // The control points lie well outside the flame, since a curve does not reach them. At 1.5
        // and 1.1 half widths the left side comes out by about one half width; the right side
        // swells to about 0.8, nearer the foot.
        b.CubicTo(x - halfWidth * 1.5f, foot, x - halfWidth * 1.1f, foot - height * .45f, x + halfWidth * .15f, foot - height);
        b.CubicTo(x + halfWidth * .2f, foot - height * .7f, x + halfWidth * 1.7f, foot - height * .3f, x, foot);
        b.Close();
    });
}
