/*
 * Builds the pictures of bullets, splinters, a spark and two flags as a lazy sequence: All yields
 * one Picture for each shape and lacquer and hands it the drawing as a delegate. The lacquers in
 * Candy get a ball, a dart, a trail, a beam and the toys, while the full Lacquers list is used for
 * splinters. Names are joined from shape and lacquer, so renaming a lacquer or a toy renames its
 * pictures.
 */
using static Content.Art.Brush;
using static Content.Art.Palette;
using static Content.Art.Shapes;

namespace Content.Art.Battle;

/// What flies through the stage. Everything flies upwards as it is drawn; a trail hangs below its upper edge.
public static class Flights
{
    /// Shapes of bullets, each a small toy: name, glyph, size, turn.
    private static readonly (string Name, string Glyph, float Size, float Turn)[] Toys =
    [
        ("star", "Shuriken", 50, 20), ("bomb", "Bomb", 46, 0), ("leaf", "Leaf", 42, -45), ("bolt", "Flash", 44, 0),
        ("flame", "Fire", 44, 0), ("drop", "Water", 40, 0), ("flake", "Snowflake", 42, 0), ("moon", "MoonWaningCrescent", 42, 0),
        ("feather", "Feather", 48, -45), ("note", "Music", 40, 0), ("heart", "Heart", 40, 0), ("card", "CardsDiamond", 42, 0),
        ("gear", "Cog", 44, 0), ("axe", "Axe", 48, 0), ("kite", "Kite", 50, 0), ("flower", "FlowerTulip", 44, 0),
    ];

    public static IEnumerable<Picture> All()
    {
        // The filter matters to Trail, which looks its lacquer up in Candy to find the hue after
        // it.
        foreach (var (name, lacquer) in Lacquers.Where(l => Candy.Contains(l.Lacquer)))
        {
            yield return Ball(name, lacquer);
            yield return Dart(name, lacquer);
            yield return Trail(name, lacquer);
            yield return Beam(name, lacquer);
            foreach (var (toy, glyph, size, turn) in Toys)
            {
                yield return new Picture($"Battle/{toy}_{name}", size, size, c => c.Toy(glyph, size / 2, size / 2, size, lacquer, turn, .12f, .35f));
            }
        }

        foreach (var (name, lacquer) in Lacquers)
        {
            for (var i = 1; i <= 2; i++)
            {
                // Size and corner follow the number: 1 is a bar of 18 by 13 with corners of 3.9, 2
                // a square of 12 with corners of 3.6.
                var (width, height) = i == 1 ? (18f, 13f) : (12f, 12f);
                yield return new Picture($"Battle/splinter_{name}_{i}", width, height, c =>
                    c.Block(Rounded(0, 0, width, height, height * .3f), lacquer, 1.5f, 1.6f, .25f));
            }
        }

        yield return new Picture("Battle/sparkle", 48, 48, c => c.Sparkle(24, 24, 22)) { Light = c => c.Glow(24, 24, 34, Hex("#FFE9A0"), .6f) };
        foreach (var (name, lacquer) in new[] { ("flag", Ivory), ("banner", Honey) })
        {
            yield return new Picture("Battle/" + name, 74, 40, c =>
            {
                // The pole comes first and ends at x 7, just where the cloth begins; it stands out
                // 3 above and below the 40 of the picture.
                c.Block(Rounded(0, -3, 7, 46, 3), Wood, 1, 2, .3f);
                c.Block(Polygon(7, 2, 74, 2, 64, 20, 74, 38, 7, 38).Fat(3), lacquer, 3, 3, .3f);
            });
        }
    }

    private static Picture Ball(string name, Lacquer lacquer) => new("Battle/ball_" + name, 30, 30, c =>
    {
        var ball = Circle(15, 15, 15);
        // The gradient is centred up and left of the ball's middle, at 12, 11 instead of 15, 15,
        // which makes the ball look round.
        c.Paint(ball, Radial(12, 11, 19, [Mix(lacquer.Light, White, .8f), Mix(lacquer.Light, lacquer.Mid, .3f), lacquer.Deep]));
        c.InnerShade(ball, 2, 1, White.Alpha(.9f));
    })
    {
        Light = c => c.Glow(15, 15, 48, lacquer.Mid, .8f),
    };

    private static Picture Dart(string name, Lacquer lacquer) => new("Battle/dart_" + name, 24, 72, c =>
    {
        // The dart is drawn lying down with its tip towards positive x. Points are scaled, then
        // turned upright, then moved, so the tip at 22 lands at y 29 - 22 * 1.18, about 3. Another
        // order of these three calls would put it elsewhere.
        c.Translate(12, 29);
        c.RotateDegrees(-90);
        c.Scale(1.18f);
        c.Block(Rounded(-34, -3, 40, 6, 3), Wood, 0, 1.5f, .3f);
        c.Block(Polygon(-38, -10, -24, -10, -18, 0, -24, 10, -38, 10, -32, 0).Fat(3), lacquer, 0, 2, .3f);
        c.Block(Polygon(2, -9, 22, 0, 2, 9, 7, 0).Fat(4), Silver, 0, 2, .3f);
    });

    /// White core, light, then the neighbouring hue, fading to nothing.
    private static Picture Trail(string name, Lacquer lacquer)
    {
        // The remainder wraps the last candy round to the first. A lacquer that is not in Candy
        // would give index -1 and so quietly take the first one.
        var next = Candy[(Array.IndexOf(Candy, lacquer) + 1) % Candy.Length];
        return new Picture("Battle/trail_" + name, 28, 150, _ => { })
        {
            Light = c => c.Trail(14, 2, 0, -1, 140, 13, lacquer.Light, next.Mid),
            Pivot = new(.5f, 1),
        };
    }

    /// Three bars in each other, to be stretched along the flight.
    private static Picture Beam(string name, Lacquer lacquer) => new("Battle/beam_" + name, 18, 48, c =>
    {
        // Each bar is centred on x 9, with widths of 18, 10 and 4, and must be painted from the
        // widest to the narrowest or the core is covered.
        c.Paint(Rounded(0, 0, 18, 48, 9), lacquer.Mid.Alpha(.55f));
        c.Paint(Rounded(4, 3, 10, 42, 5), lacquer.Light);
        c.Paint(Rounded(7, 5, 4, 38, 2), White);
    })
    {
        Slice = new(8, 8, 14, 14),
        Light = c => c.Paint(Rounded(-2, -2, 22, 52, 11), Fill(lacquer.Mid.Alpha(.7f)).Blurred(5)),
    };
}
