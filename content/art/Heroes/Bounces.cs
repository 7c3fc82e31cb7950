/*
 * Draws the icons of six weapons and two small cogs, built from filled shapes, lacquer colours and
 * shading. All pairs a weapon's name with the method that paints it, and Parts wraps its drawings
 * as ready pictures. The weapon methods take a canvas and place their shapes around Middle, with
 * fixed heights for much of the rest. They paint from back to front, so what should be hidden,
 * such as a stalk's foot or a wing's root, must come before the shape that covers it. Surface
 * detail is drawn within Inside, which confines it to the outline, so it may overrun the edge
 * freely.
 */
using SkiaSharp;
using static Content.Art.Brush;
using static Content.Art.Palette;
using static Content.Art.Shapes;

namespace Content.Art.Heroes;

/// What leaps from target to target.
internal static class Bounces
{
    /// <summary>
    /// Being a constant, it can feed the local constants below, such as x and y in Temari and
    /// Pumpkin.
    /// </summary>
    private const float Middle = Icons.Icon.Middle;

    /// What they break into or leave behind.
    public static IEnumerable<Picture> Parts =>
    [
        new("Battle/cog_small", 30, 30, c => c.Toy("Cog", 15, 15, 27, Honey, 0, .1f, .3f)),
        new("Battle/cog_small_mint", 30, 30, c => c.Toy("Cog", 15, 15, 27, Mint, 0, .1f, .3f)),
    ];

    /// <summary>
    /// The strings are the keys by which a drawing is found, so a renamed weapon needs its entry
    /// changed too. The array is built once, while Parts makes new pictures at every read.
    /// </summary>
    public static readonly (string Weapon, Action<SKCanvas> Draw)[] All =
    [
        ("temari_ball", Temari), ("firefly_spark", Firefly), ("koi_streamer", Koi),
        ("harvest_pumpkin", Pumpkin), ("storm_bell", Bell), ("clockwork_beetle", Beetle),
    ];

    /// A ball wound with thread: six petals at each pole, and a belt between them.
    private static void Temari(SKCanvas canvas)
    {
        // The ball sits 2 above the middle, and the pattern is measured in fractions of radius, so
        // it scales with the ball.
        const float x = Middle, y = x - 2, radius = 47;
        var ball = Circle(x, y, radius);
        canvas.Toy(ball, radius * 2, Cherry, .07f);
        canvas.Inside(ball, () =>
        {
            // The poles lie at -.42 and .62 of the radius, about 20 above and 29 below the centre.
            // The sideways shift of .35 of that sets them on a slant, so the ball looks turned.
            foreach (var (pole, lacquer) in new[] { (-.42f, Honey), (.62f, Mint) })
            {
                var (px, py) = (x + radius * pole * .35f, y + radius * pole);
                // Eight petals at 45 degrees close the circle, and as eight is even, the two
                // colours still alternate where the last petal meets the first.
                for (var i = 0; i < 8; i++)
                {
                    var petal = Oval(px, py - radius * .34f, radius * .115f, radius * .3f).Transformed(SKMatrix.CreateRotationDegrees(i * 45 + 10, px, py));
                    // The shadow is moved after the petal has been turned, so it falls straight
                    // down whatever the petal's angle.
                    canvas.Paint(petal.Moved(0, 1.6f), Cherry.Lip.Alpha(.45f));
                    canvas.Paint(petal, i % 2 == 0 ? lacquer.Light : Ivory.Light);
                }
                // Covers the inner ends of the petals, which start about 2 from the pole, under
                // this dot of 4.7.
                canvas.Paint(Circle(px, py, radius * .1f), lacquer.Mid);
            }
            // The light lies up and to the left. The farthest edge of the ball is about 74 from
            // it, within the gradient's 82, so the shade is still deepening at the rim.
            canvas.Paint(ball, Radial(x - radius * .3f, y - radius * .5f, radius * 1.75f, [White.Alpha(.34f), White.Alpha(0), Cherry.Lip.Alpha(.62f)], [0, .42f, 1]));
        });
        canvas.InnerShade(ball, 4, 2, White.Alpha(.55f));
    }

    /// Two wings, and a body that is mostly light.
    private static void Firefly(SKCanvas canvas)
    {
        const float x = Middle;
        foreach (var side in new[] { -1, 1 })
        {
            // Position and angle both take the sign of side, so one formula gives two mirrored
            // wings.
            var wing = Oval(x + side * 25, 47, 15, 29).Transformed(SKMatrix.CreateRotationDegrees(side * 38, x + side * 25, 47));
            canvas.Toy(wing, 60, Sky, .09f, .3f);
        }
        canvas.Glow(x, 78, 50, Honey.Light, .9f);
        var light = Oval(x, 78, 21, 29);
        canvas.Toy(light, 58, Honey, .1f, .25f);
        // Fades to the same yellow at alpha 0, so the lacquered body shows through again towards
        // its edge without a seam.
        canvas.Paint(light, Radial(x, 82, 26, [White, Hex("#FFF6A8"), Honey.Light.Alpha(0)]));
        // Reaches from 25 to 55 and so covers the top of the body, which begins at 49.
        canvas.Toy(Circle(x, 40, 15), 40, Plum, .1f, .2f);
        foreach (var side in new[] { -1, 1 }) canvas.Paint(Circle(x + side * 6, 36, 3.4f), White);
    }

    /// A streamer in the shape of a carp, as it swims upwards.
    private static void Koi(SKCanvas canvas)
    {
        const float x = Middle;
        // One closed line from the nose down the right side, round the notched tail and up the
        // left. The left half mirrors the right, so a change to one side needs its twin.
        var body = Outline(b =>
        {
            b.MoveTo(x, 9);
            b.CubicTo(x + 30, 12, x + 32, 50, x + 14, 86);
            b.LineTo(x + 29, 116);
            b.QuadTo(x + 12, 107, x, 112);
            b.QuadTo(x - 12, 107, x - 29, 116);
            b.LineTo(x - 14, 86);
            b.CubicTo(x - 32, 50, x - 30, 12, x, 9);
            b.Close();
        });
        // The fins go down first because the body, about 23 wide to each side at this height, must
        // hide their roots at 19 and 20.
        foreach (var side in new[] { -1, 1 }) canvas.Toy(Polygon(x + side * 20, 46, x + side * 43, 66, x + side * 19, 68).Fat(5), 50, Honey, .1f, .25f);
        canvas.Toy(body, 92, Rose, .07f);
        canvas.Inside(body, () =>
        {
            for (var row = 0; row < 5; row++)
                for (var i = -2; i <= 2; i++)
                {
                    // Odd rows shift by half a step, 7 of 14. Rows are 11 apart while a scale is
                    // 17 across, so each row covers the lower part of the one above.
                    var scale = Circle(x + (i + row % 2 * .5f) * 14, 44 + row * 11, 8.5f);
                    canvas.Paint(scale, (row + i) % 3 == 0 ? Ivory.Light : Rose.Light);
                    canvas.InnerShade(scale, -3, 1.5f, Rose.Deep.Alpha(.8f));
                }
            canvas.Paint(Square(Box(x - 40, 96, 80, 5)), Ivory.Light.Alpha(.8f));
        });
        foreach (var side in new[] { -1, 1 })
        {
            canvas.Paint(Circle(x + side * 12, 27, 7.5f), White);
            // The pupil sits 1.5 above the centre of the white, so the fish looks the way it
            // swims.
            canvas.Paint(Circle(x + side * 12, 25.5f, 4), Hex("#3B2350"));
        }
    }

    /// Carved and lit from within, squat and deeply ribbed.
    private static void Pumpkin(SKCanvas canvas)
    {
        const float x = Middle, y = 72, height = 37;
        (float Offset, float Width)[] ribs = [(-37, 18), (37, 18), (-20, 19), (20, 19), (0, 18)];
        var whole = Oval(x, y, 40, height);
        // The outer ribs count as shorter here: at offset 37 the half-height is 37 - 4.44, about
        // 32.6. That rounds the shoulders of the silhouette.
        foreach (var (offset, width) in ribs) whole = whole.Union(Oval(x + offset, y, width, height - Math.Abs(offset) * .12f));
        // Painted before the body, whose top at 35 hides the stalk's foot at 42.
        canvas.Toy(Polygon(x - 8, 42, x - 4, 24, x - 15, 12, x - 3, 7, x + 8, 22, x + 9, 42).Fat(4), 44, Leaf, .1f, .25f);
        canvas.Toy(whole, 100, Tangerine, .07f);
        canvas.Inside(whole, () =>
        {
            // The array runs from the outer ribs to the middle one, so the middle lies on top.
            // Ribs are painted at full height here, and the clip trims the outer ones to the
            // silhouette.
            foreach (var (offset, width) in ribs)
            {
                var rib = Oval(x + offset, y, width, height);
                canvas.Paint(rib, Vertical(y - height, y + height, Tangerine.Light, Tangerine.Mid, Tangerine.Deep));
                canvas.InnerShade(rib, -3, 3, Tangerine.Lip.Alpha(.8f));
                canvas.InnerShade(rib, 3, 2, White.Alpha(.4f));
            }
        });
        SKPath[] face =
        [
            Polygon(x - 31, 69, x - 19, 50, x - 8, 69).Fat(2), Polygon(x + 31, 69, x + 19, 50, x + 8, 69).Fat(2),
            Polygon(x - 35, 77, x - 18, 83, x - 12, 79, x - 6, 85, x + 6, 85, x + 12, 79, x + 18, 83, x + 35, 77, x + 20, 98, x, 102, x - 20, 98).Fat(2),
        ];
        foreach (var hole in face)
        {
            canvas.Paint(hole.Fat(2.5f), Tangerine.Lip);
            // The gradient spans the whole face from 50 to 102, so the eyes take its pale end and
            // the mouth its deeper one.
            canvas.Paint(hole, Vertical(50, 102, Hex("#FFF6A8"), Honey.Light, Honey.Mid));
        }
    }

    /// A temple bell with a band of bosses.
    private static void Bell(SKCanvas canvas)
    {
        const float x = Middle;
        canvas.Toy(Circle(x, 17, 9).Minus(Circle(x, 17, 3.5f)), 30, Gold, .1f, .2f);
        // Only the part below the bell's lower edge, about 106 at the middle, stays visible once
        // the bell is painted.
        canvas.Toy(Circle(x, 109, 9), 30, Cherry, .1f, .2f);
        var bell = Outline(b =>
        {
            b.MoveTo(x - 17, 25);
            b.QuadTo(x, 17, x + 17, 25);
            b.CubicTo(x + 35, 38, x + 26, 74, x + 45, 100);
            b.QuadTo(x, 112, x - 45, 100);
            b.CubicTo(x - 26, 74, x - 35, 38, x - 17, 25);
            b.Close();
        });
        canvas.Toy(bell, 94, Berry, .07f);
        canvas.Inside(bell, () =>
        {
            // Longer than the bell is wide, so the clip ends the bands exactly at its sides. The
            // bosses at 65 sit between them.
            foreach (var y in new[] { 44f, 78f }) canvas.Block(Rounded(x - 60, y, 120, 7, 3), Gold, 1, 1.5f, .2f);
            for (var i = -2; i <= 2; i++) canvas.Block(Circle(x + i * 15, 65, 4.6f), Gold, 1.5f, 1.4f, .2f);
            canvas.Paint(bell, Horizontal(x - 45, x + 45, Night.Alpha(.25f), White.Alpha(.3f), White.Alpha(0), Night.Alpha(.35f)));
        });
    }

    /// A wind-up toy: shell, key and all.
    private static void Beetle(SKCanvas canvas)
    {
        const float x = Middle, y = 74;
        // The angle follows (i - 1), so the front legs point up by 24 degrees, the middle ones lie
        // level and the back ones point down. The shell comes later and covers their inner ends.
        foreach (var side in new[] { -1, 1 })
            for (var i = 0; i < 3; i++)
                canvas.Block(Rounded(x + side * 39 - 11, y - 29 + i * 24, 22, 7, 3).Transformed(SKMatrix.CreateRotationDegrees(side * (i - 1) * 24, x + side * 34, y - 26 + i * 24)), Silver, 2, 1.5f, .3f);
        canvas.Toy(Circle(x, 31, 19), 44, Plum, .1f, .3f);
        foreach (var side in new[] { -1, 1 }) canvas.Paint(Circle(x + side * 8, 24, 4.4f), Honey.Light);
        var shell = Oval(x, y, 36, 41);
        canvas.Toy(shell, 84, Mint, .08f);
        canvas.Inside(shell, () =>
        {
            canvas.Paint(Square(Box(x - 2, y - 42, 4, 84)), Mint.Lip.Alpha(.8f));
            foreach (var side in new[] { -1, 1 }) canvas.Toy("Cog", x + side * 19, y + 12, 24, Honey, 0, .06f, .3f);
        });
        // Drawn outside the clip and after the seam, so the key stands on the shell.
        canvas.Toy("Key", x, y - 12, 34, Gold, 90, .1f, .4f);
        canvas.InnerShade(shell, 4, 2.5f, White.Alpha(.5f));
    }
}
