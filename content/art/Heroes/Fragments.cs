/*
 * Draws small battle pictures, such as splinters, glass pieces and hands, and the toys of seven
 * weapons. Parts builds a fresh list whenever it is read, and HeroList joins it to the lists of
 * the other families. All pairs a weapon's name with a drawing method, and HeroList merges these
 * pairs into one lookup by name. The methods share nothing but constants and helpers, so they can
 * run in any order. Within a method order matters: what is painted later covers what came before,
 * so glows and backs come first.
 */
using SkiaSharp;
using static Content.Art.Brush;
using static Content.Art.Palette;
using static Content.Art.Shapes;

namespace Content.Art.Heroes;

/// What breaks into pieces.
internal static class Fragments
{
    private const float Middle = Icons.Icon.Middle;

    /// What they break into or leave behind.
    public static IEnumerable<Picture> Parts =>
    [
        new("Battle/burr_thorn", 16, 52, c => c.Toy(Polygon(8, 2, 14, 42, 8, 50, 2, 42), 30, Lime, .07f, .2f)),
        new("Battle/moon_splinter", 18, 58, c => c.Paint(Polygon(9, 0, 17, 20, 9, 58, 1, 20), Vertical(0, 58, White, Sky.Light, Berry.Mid.Alpha(.2f))))
        {
            // Centred at height 20, where the splinter is widest, not at half of its 58.
            Light = c => c.Glow(9, 20, 34, Sky.Light, .7f),
        },
        Glass("glass_drop", Sky, Outline(b =>
        {
            // The left side mirrors the right about x = 20: 26 answers 14, 36 answers 4 and 34
            // answers 6. Change both sides together or the drop leans.
            b.MoveTo(20, 2);
            b.CubicTo(26, 16, 36, 20, 34, 30);
            b.CubicTo(31, 42, 9, 42, 6, 30);
            b.CubicTo(4, 20, 14, 16, 20, 2);
            b.Close();
        })),
        Glass("glass_diamond", Rose, Polygon(12, 5, 28, 5, 37, 16, 20, 38, 3, 16).Fat(2)),
        Glass("glass_prism", Mint, Polygon(20, 2, 31, 12, 31, 28, 20, 38, 9, 28, 9, 12).Fat(2)),
        new("Battle/hand_blow", 50, 50, c => Fist(c, 25, 27, 40)),
        new("Battle/hand_cross", 150, 46, c =>
        {
            // 12 and 138 add up to the width of 150, so the knobs lie evenly. They come before the
            // bar, which starts at 10 and covers their inner halves.
            foreach (var x in new[] { 12f, 138f }) c.Toy(Circle(x, 23, 9), 30, Gold, .08f, .2f);
            c.Toy(Rounded(10, 14, 130, 17, 8), 60, Wood, .06f, .35f);
            c.Toy(Rounded(66, 2, 18, 42, 8), 44, Grape, .07f, .3f);
        }),
        new("Battle/chandelier_chain", 12, 60, c =>
        {
            // Links are 17 high but follow at steps of 15, so neighbours overlap by 2. They run
            // from -1 to 61, past both edges of the 60. Four links of alternating width fill the
            // height, so a fifth would begin at 59 just as the first does at -1, and the pattern
            // repeats.
            for (var i = 0; i < 4; i++) c.Paint(Rounded(i % 2 == 0 ? 2 : 4, i * 15 - 1, i % 2 == 0 ? 8 : 4, 17, 4), Vertical(i * 15, i * 15 + 15, Gold.Light, Gold.Deep));
        }),
        new("Battle/first_light", 110, 30, _ => { })
        {
            Light = c =>
            {
                // The whole picture is light: the normal drawing above stays empty, and the arc is
                // painted in this layer instead.
                var arc = Outline(b =>
                {
                    b.MoveTo(2, 27);
                    // A quadratic curve goes halfway to its control point. The upper edge peaks at
                    // 5.5 and the lower one at 14.5, which makes a sickle 9 thick in the middle
                    // and pointed at both ends.
                    b.QuadTo(55, -16, 108, 27);
                    b.QuadTo(55, 2, 2, 27);
                    b.Close();
                });
                // The blurred copy goes down first, so that it shows as a soft rim round the sharp
                // arc.
                c.Paint(arc, Fill(Tangerine.Mid.Alpha(.7f)).Blurred(6));
                c.Paint(arc, Vertical(0, 28, White, Honey.Light));
            },
        },
    ];

    /// <summary>
    /// Names stand here without "wp_", which HeroList puts in front. A name may occur once across
    /// the families, because ToDictionary throws on a duplicate key.
    /// </summary>
    public static readonly (string Weapon, Action<SKCanvas> Draw)[] All =
    [
        ("chestnut_burr", Burr), ("moon_shield", Shield), ("crystal_chandelier", Chandelier), ("puppeteer_hand", Hand),
        ("flint_moon", Flint), ("noon_sun", Sun), ("first_lantern", Lantern),
    ];

    /// <summary>
    /// The shape is made once, when Parts is read, and each drawing of that picture uses it again.
    /// It has to fit a square of 40, since the gradient, the highlight and the glow have fixed
    /// places there.
    /// </summary>
    private static Picture Glass(string name, Lacquer lacquer, SKPath shape) => new("Battle/" + name, 40, 40, c =>
    {
        c.Paint(shape, Vertical(0, 40, White, lacquer.Light, lacquer.Mid));
        c.InnerShade(shape, -3, 2, lacquer.Deep.Alpha(.8f));
        c.InnerShade(shape, 3, 1.5f, White);
        c.Paint(Oval(15, 15, 3, 6), White.Alpha(.9f));
    })
    {
        Light = c => c.Glow(20, 20, 40, lacquer.Light, .6f),
    };

    /// Half open, so that the chestnut shows.
    private static void Burr(SKCanvas canvas)
    {
        const float x = Middle, y = Middle;
        canvas.Toy(Star(x, y, 58, 34, 24, 1), 100, Lime, .04f);
        canvas.Paint(Star(x, y, 49, 32, 21, 1), Leaf.Deep);
        // Opening and nut are both turned by -24 degrees about the same middle. Change one angle
        // and the nut no longer sits straight in its gap.
        var gap = Oval(x, y + 2, 31, 25).Transformed(SKMatrix.CreateRotationDegrees(-24, x, y));
        canvas.Paint(gap.Fat(7), Ivory.Mid);
        canvas.Paint(gap, Wood.Lip);
        var nut = Outline(b =>
        {
            b.MoveTo(x, y - 24);
            b.CubicTo(x + 12, y - 13, x + 28, y - 8, x + 25, y + 8);
            b.CubicTo(x + 20, y + 26, x - 20, y + 26, x - 25, y + 8);
            b.CubicTo(x - 28, y - 8, x - 12, y - 13, x, y - 24);
            b.Close();
        }).Transformed(SKMatrix.CreateRotationDegrees(-24, x, y));
        // The gradient is laid over the nut after its turn, so the colours run straight down the
        // icon and not along the tilted nut.
        canvas.Paint(nut, Vertical(y - 24, y + 24, Hex("#D9793A"), Hex("#A0431F"), Hex("#6B2417")));
        canvas.Paint(Oval(x - 9, y - 4, 5, 9).Transformed(SKMatrix.CreateRotationDegrees(20, x - 9, y - 4)), White.Alpha(.6f));
    }

    /// A round shield of silver with the moon on it.
    private static void Shield(SKCanvas canvas)
    {
        const float x = Middle, y = Middle - 2;
        canvas.Toy(Circle(x, y, 52), 100, Berry, .05f);
        canvas.Block(Circle(x, y, 42), Silver, 2, 2.5f, .3f);
        for (var i = 0; i < 8; i++)
        {
            // The studs have radius 4 and sit at 47, so they reach from 43 to 51 and fit the
            // purple ring between 42 and 52. Adding 22.5, half a step, turns the ring of studs by
            // half a gap.
            var boss = Around(x, y, 47, i * 45 + 22.5f);
            canvas.Block(Circle(boss.X, boss.Y, 4), Silver, 1, 1.2f, .2f);
        }
        // The centres lie about 14.3 apart. The cutting circle therefore reaches 39.3 to the upper
        // right, beyond the moon's 29, and opens it into a crescent about 18.3 thick at its
        // widest.
        var moon = Circle(x - 2, y, 29).Minus(Circle(x + 11, y - 6, 25));
        canvas.Toy(moon, 56, Berry, 0, .2f);
        canvas.Paint(Star(x + 12, y - 6, 10, 4.5f, 5, 1.5f), Berry.Mid);
    }

    /// Three arms with candles, and drops of glass below.
    private static void Chandelier(SKCanvas canvas)
    {
        const float x = Middle;
        canvas.Block(Rounded(x - 4, 6, 8, 66, 4), Gold, 1, 2, .3f);
        var arms = Outline(b =>
        {
            // Left open on purpose of the shape: closing it would draw a straight bar between the
            // outer candles once it is stroked. The ends at 46 to either side must match the
            // candles below.
            b.MoveTo(x - 46, 56);
            b.CubicTo(x - 44, 92, x - 10, 84, x, 70);
            b.CubicTo(x + 10, 84, x + 44, 92, x + 46, 56);
        }).Stroked(9);
        canvas.Toy(arms, 74, Gold, .05f);
        foreach (var side in new[] { -46, 0, 46 })
        {
            // The middle candle stands 8 lower. Its cup then ends at 46 + 26 = 72, just where the
            // rod from 6 ends.
            var top = side == 0 ? 46 : 38;
            canvas.Glow(x + side, top - 12, 26, Honey.Light, .8f);
            canvas.Block(Rounded(x + side - 6, top, 12, 22, 3), Ivory, 1, 2, .3f);
            canvas.Block(Rounded(x + side - 11, top + 19, 22, 7, 3), Gold, 1, 2, .2f);
            canvas.Paint(Oval(x + side, top - 9, 6, 11), Vertical(top - 20, top + 2, Honey.Light, Tangerine.Mid));
            canvas.Paint(Oval(x + side, top - 6, 3, 6), White);
        }
        // The first number counts from the middle of the icon, the second from its top.
        foreach (var (dx, dy, size, lacquer) in new[] { (-46f, 82f, 9f, Sky), (46f, 82f, 9f, Sky), (-22f, 96f, 10f, Rose), (22f, 96f, 10f, Rose), (0f, 98f, 14f, Sky) })
        {
            // A kite from one size above its centre to one and a half below. The middle drop, at
            // 98 with size 14, runs from 84 to 119 and is 21 wide before it is fattened.
            var drop = Polygon(x + dx, dy - size, x + dx + size * .75f, dy + size * .4f, x + dx, dy + size * 1.5f, x + dx - size * .75f, dy + size * .4f).Fat(3);
            canvas.Toy(drop, 30, lacquer, .08f, .2f);
            canvas.Paint(Circle(x + dx - size * .2f, dy, size * .25f), White.Alpha(.9f));
        }
    }

    /// A gloved hand: the first finger points up, the others are folded under the thumb.
    private static void Hand(SKCanvas canvas)
    {
        const float x = Middle;
        var finger = Rounded(x - 32, 4, 23, 74, 11.5f);
        var palm = Rounded(x - 32, 46, 66, 50, 19);
        // Palm and finger become one path, so no edge or shade shows where they meet.
        canvas.Toy(palm.Union(finger), 92, Grape, .06f);
        // Each finger starts 3 lower and is 3 shorter than the last, so the three end together at
        // 77. They are 15 wide at steps of 14 and overlap by 1.
        for (var i = 0; i < 3; i++) canvas.Block(Rounded(x - 8 + i * 14, 43 + i * 3, 15, 34 - i * 3, 7), Grape, 1, 2.5f, .4f);
        // Comes after the fingers, since the thumb lies across them.
        canvas.Block(Rounded(x - 26, 68, 44, 17, 8.5f).Transformed(SKMatrix.CreateRotationDegrees(-9, x, 76)), Grape, 1, 2.5f, .45f);
        foreach (var y in new[] { 20, 38 }) canvas.Paint(Rounded(x - 29, y, 17, 3, 1.5f), Grape.Lip.Alpha(.6f));
        canvas.Toy(Rounded(x - 36, 93, 74, 23, 9), 60, Honey, .06f, .3f);
        canvas.Block(Circle(x + 1, 104, 6), Cherry, 1, 2, .2f);
    }

    /// <summary>
    /// Measures are fractions of size, taken from the centre x, y, so the fist scales as a whole.
    /// At 25, 27 with size 40 the hand fills 5 to 45 across and 7 to 39 down; the fingers are 8.8
    /// wide at steps of 9.6, which leaves gaps of 0.8.
    /// </summary>
    private static void Fist(SKCanvas canvas, float x, float y, float size)
    {
        canvas.Toy(Rounded(x - size * .5f, y - size * .5f, size, size * .8f, size * .3f), size, Grape, .08f, .3f);
        for (var i = 0; i < 4; i++) canvas.Block(Rounded(x - size * .47f + i * size * .24f, y - size * .52f, size * .22f, size * .42f, size * .1f), Grape, .5f, 1.5f, .2f);
        canvas.Block(Rounded(x - size * .42f, y + size * .26f, size * .84f, size * .2f, size * .08f), Honey, .5f, 1.5f, .2f);
    }

    /// A chipped crescent of dark stone that glows where it strikes.
    private static void Flint(SKCanvas canvas)
    {
        const float x = Middle, y = Middle;
        // The first eight points run down the outer edge from the upper tip to the lower, the last
        // four come back along the hollow.
        var stone = Polygon(
            x + 24, y - 48, x - 2, y - 54, x - 32, y - 42, x - 51, y - 14, x - 48, y + 18, x - 28, y + 44, x + 2, y + 53, x + 28, y + 44,
            x + 4, y + 30, x - 12, y + 10, x - 13, y - 12, x - 1, y - 32).Fat(4);
        canvas.Glow(x + 20, y - 46, 30, Tangerine.Mid, .9f);
        canvas.Glow(x + 24, y + 43, 30, Tangerine.Mid, .9f);
        canvas.Toy(stone, 94, Plum, .07f);
        canvas.Inside(stone, () =>
        {
            // The facets reuse corners of the stone's outline, such as x - 32, y - 42, and have to
            // move with them.
            canvas.Paint(Polygon(x - 32, y - 42, x - 10, y - 30, x - 26, y - 4, x - 51, y - 14), Mist.Mid.Alpha(.35f));
            canvas.Paint(Polygon(x - 48, y + 18, x - 24, y + 10, x - 8, y + 34, x - 28, y + 44), Mist.Light.Alpha(.22f));
            // The last colour is fully clear at 20, the circle's own radius, so the heat fades out
            // without a rim.
            canvas.Paint(Circle(x + 22, y - 47, 20), Radial(x + 22, y - 47, 20, [Honey.Light, Tangerine.Mid, Cherry.Mid.Alpha(0)]));
            canvas.Paint(Circle(x + 26, y + 43, 20), Radial(x + 26, y + 43, 20, [Honey.Light, Tangerine.Mid, Cherry.Mid.Alpha(0)]));
        });
        // Stands in the hollow, outside the stone, and so must be drawn after the Inside block.
        canvas.Toy("Flash", x + 26, y, 38, Honey, 0, .1f, .25f);
    }

    private static void Sun(SKCanvas canvas)
    {
        const float x = Middle, y = Middle;
        // The valleys between the rays lie at 37, just outside the face's 35, so a narrow ring of
        // orange stays visible.
        canvas.Toy(Star(x, y, 57, 37, 12, 4), 104, Tangerine, .04f);
        var face = Circle(x, y, 35);
        canvas.Toy(face, 74, Honey, .03f, .2f);
        foreach (var side in new[] { -1, 1 })
        {
            canvas.Paint(Oval(x + side * 12, y - 4, 3.6f, 5.2f), Hex("#7A3514"));
            canvas.Paint(Circle(x + side * 20, y + 8, 5.5f), Cherry.Light.Alpha(.7f));
        }
        canvas.Stroke(Outline(b =>
        {
            // An open curve, stroked and not filled. Its lowest point is y + 13.5, halfway to the
            // control point.
            b.MoveTo(x - 8, y + 9);
            b.QuadTo(x, y + 18, x + 8, y + 9);
        }), Hex("#7A3514"), 3.4f);
    }

    /// Older than all paper ones: a house of wood for a flame, with a roof.
    private static void Lantern(SKCanvas canvas)
    {
        const float x = Middle;
        canvas.Glow(x, 72, 74, Honey.Mid, .8f);
        canvas.Toy(Circle(x, 12, 7), 30, Gold, .07f, .2f);
        var room = Polygon(x - 33, 46, x + 33, 46, x + 28, 98, x - 28, 98).Fat(4);
        canvas.Toy(room, 70, Wood, .05f);
        canvas.Paint(Polygon(x - 26, 50, x + 26, 50, x + 22, 94, x - 22, 94), Radial(x, 76, 40, [White, Hex("#FFF3A0"), Honey.Mid, Tangerine.Mid]));
        canvas.Flat("Fire", x, 75, 34, Tangerine.Mid.Alpha(.85f));
        // Painted after the fire, so that the flame seems to burn behind the bars.
        foreach (var side in new[] { -9, 9 }) canvas.Paint(Rounded(x + side - 2, 48, 4, 48, 2), Wood.Deep);
        canvas.Toy(Rounded(x - 38, 96, 76, 15, 6), 60, Berry, .05f, .3f);
        var roof = Outline(b =>
        {
            // The tip at 16 covers the foot of the ring, which reaches down to 19. The lower edge
            // rises to 50 in the middle, still below the top of the room at 46, so the roof hides
            // that seam.
            b.MoveTo(x, 16);
            b.QuadTo(x + 20, 38, x + 54, 42);
            b.LineTo(x + 50, 54);
            b.QuadTo(x, 46, x - 50, 54);
            b.LineTo(x - 54, 42);
            b.QuadTo(x - 20, 38, x, 16);
            b.Close();
        });
        canvas.Toy(roof, 84, Berry, .05f, .35f);
    }
}
