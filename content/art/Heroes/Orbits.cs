/*
 * Draws the toys of four weapons and the small pictures that go with them: a star of light,
 * coloured planets and a sheet of circles. HeroList reads both lists, joining Parts to the other
 * pictures and All to the lookup by weapon name. Most shapes are made once in an upright position
 * and then turned or placed round the middle, so a change to one blade or stone changes its whole
 * ring. Pinwheel and Ring take their colours from the same array.
 */
using SkiaSharp;
using static Content.Art.Brush;
using static Content.Art.Palette;
using static Content.Art.Shapes;

namespace Content.Art.Heroes;

/// What goes round a middle.
internal static class Orbits
{
    private const float Middle = Icons.Icon.Middle;

    /// <summary>
    /// Pinwheel and Ring read this by index from 0 to 5, so it needs at least six entries. The
    /// order decides which colours become neighbours.
    /// </summary>
    private static readonly Lacquer[] _glass = [Sky, Rose, Honey, Mint, Grape, Tangerine];

    /// What they break into or leave behind.
    public static IEnumerable<Picture> Parts =>
    [
        new("Battle/wish_light", 44, 44, c => c.Toy(Star(22, 23, 17, 8, 5, 3), 40, Rose, .08f, .2f)) { Light = c => c.Glow(22, 22, 34, Rose.Light, .9f) },
        .. new[] { ("sky", Sky), ("rose", Rose), ("mint", Mint) }.Select(one => new Picture("Battle/planet_" + one.Item1, 50, 50, c => Planet(c, one.Item2))),
        new("Battle/orbits", 256, 256, Rails),
    ];

    public static readonly (string Weapon, Action<SKCanvas> Draw)[] All =
    [
        ("glass_pinwheel", Pinwheel), ("painted_egg", Egg), ("ring_of_wishes", Ring), ("star_orrery", Orrery),
    ];

    /// Six blades of coloured glass, all bent the same way.
    private static void Pinwheel(SKCanvas canvas)
    {
        const float x = Middle, y = Middle;
        for (var i = 0; i < 6; i++)
        {
            var blade = Outline(b =>
            {
                // Drawn upright, then turned by i * 60 about the hub, so six blades close the full
                // circle. The outline bulges to the left and its tip lies 8 to the right, which
                // gives the bend.
                b.MoveTo(x, y);
                b.CubicTo(x - 16, y - 14, x - 20, y - 46, x + 8, y - 55);
                b.QuadTo(x + 26, y - 30, x, y);
                b.Close();
            }).Transformed(SKMatrix.CreateRotationDegrees(i * 60, x, y));
            canvas.Toy(blade, 60, _glass[i], .07f, .3f);
            // Turned 12 degrees further than its blade, which moves the highlight from x - 2 to
            // about x + 6, towards the middle of the bent glass.
            canvas.Paint(Oval(x - 2, y - 38, 4, 11).Transformed(SKMatrix.CreateRotationDegrees(i * 60 + 12, x, y)), White.Alpha(.6f));
        }
        // Last, to cover the point where the blades meet.
        canvas.Toy(Circle(x, y, 11), 40, Gold, .1f, .3f);
    }

    /// Bands, zigzag and dots.
    private static void Egg(SKCanvas canvas)
    {
        const float x = Middle;
        var egg = Outline(b =>
        {
            b.MoveTo(x, 11);
            b.CubicTo(x + 30, 11, x + 43, 52, x + 42, 76);
            b.CubicTo(x + 41, 104, x + 22, 116, x, 116);
            b.CubicTo(x - 22, 116, x - 41, 104, x - 42, 76);
            b.CubicTo(x - 43, 52, x - 30, 11, x, 11);
            b.Close();
        });
        canvas.Toy(egg, 96, Ivory, .07f, .45f, Rose);
        // The bands, zigzag and dots run past the egg's outline, and Inside keeps them within it.
        canvas.Inside(egg, () =>
        {
            canvas.Paint(Square(Box(0, 0, 128, 38)), Rose.Mid);
            canvas.Paint(Square(Box(0, 90, 128, 38)), Sky.Mid);
            canvas.Stroke(Outline(b =>
            {
                b.MoveTo(x - 52, 70);
                // Eight steps of 13 lead from x - 52 to x + 52, beyond the egg on both sides, so
                // no end of the line shows. Odd steps go up to 56, even ones down to 70.
                for (var i = 1; i <= 8; i++) b.LineTo(x - 52 + i * 13, i % 2 == 0 ? 70 : 56);
            }), Tangerine.Mid, 8);
            for (var i = -3; i <= 3; i++)
            {
                canvas.Paint(Circle(x + i * 14, 47, 3.8f), Leaf.Mid);
                // Shifted by 7, half the step of 14, so that these dots stand between those of the
                // upper row.
                canvas.Paint(Circle(x + i * 14 + 7, 81, 3.8f), Grape.Mid);
                canvas.Paint(Circle(x + i * 16, 100, 4.5f), Honey.Light);
            }
            // Comes after the pattern to round it off. The highlight is gone at 0.4 of 84, about
            // 34 from its centre, and from there the shade grows towards the edge.
            canvas.Paint(egg, Radial(x - 14, 44, 84, [White.Alpha(.6f), White.Alpha(0), Plum.Mid.Alpha(.5f)], [0, .4f, 1]));
        });
    }

    /// A golden ring with a stone for each wish.
    private static void Ring(SKCanvas canvas)
    {
        const float x = Middle, y = Middle;
        var band = Circle(x, y, 49).Minus(Circle(x, y, 33));
        canvas.Toy(band, 100, Gold, .06f, .4f);
        for (var i = 0; i < 6; i++)
        {
            // 41 is halfway between the band's edges at 33 and 49.
            var place = Around(x, y, 41, i * 60);
            canvas.Block(Diamond(place.X, place.Y, 13, 2), _glass[i], 2, 2.5f, .3f);
            canvas.Paint(Circle(place.X - 2, place.Y - 4, 2.4f), White.Alpha(.9f));
        }
    }

    /// A brass globe of rings with the sun in its middle.
    private static void Orrery(SKCanvas canvas)
    {
        const float x = Middle, y = Middle;
        // The level ring stands last in the list and so lies over the two tilted ones.
        foreach (var (angle, lacquer) in new[] { (-60f, Rose), (60f, Mint), (0f, Sky) })
        {
            var turn = SKMatrix.CreateRotationDegrees(angle, x, y);
            canvas.Block(Oval(x, y, 54, 21).Stroked(5).Transformed(turn), Gold, 2, 1.5f, .35f);
            // The point 51, -7 lies on the ellipse of 54 by 21, as (51/54)² + (7/21)² is about 1.
            // Sent through the same turn as the ring, it keeps the ball on its rail at any angle.
            var place = turn.MapPoint(x + 51, y - 7);
            canvas.Toy(Circle(place.X, place.Y, 9), 34, lacquer, .08f, .25f);
        }
        canvas.Toy(Star(x, y, 29, 20, 10, 3), 58, Tangerine, .08f, .35f);
        canvas.Paint(Circle(x, y, 17), Radial(x - 5, y - 6, 24, [White, Honey.Light, Honey.Mid]));
    }

    /// <summary>
    /// Draws a rounded star with five points. Its places are fixed for a picture of 50 by 50.
    /// </summary>
    private static void Planet(SKCanvas canvas, Lacquer lacquer)
    {
        canvas.Toy(Star(25, 26, 21, 11, 5, 3), 46, lacquer, .09f, .3f);
        canvas.Paint(Circle(21, 20, 3.5f), White.Alpha(.9f));
    }

    /// Three fine circles; the outer one touches the edges.
    private static void Rails(SKCanvas canvas)
    {
        // The outer line is 2.2 thick, so it reaches 126 + 1.1 = 127.1 from the centre at 128. A
        // larger radius would soon be cut by the edge.
        foreach (var radius in new[] { 54f, 90f, 126f }) canvas.Stroke(Circle(128, 128, radius), White, 2.2f);
    }
}
