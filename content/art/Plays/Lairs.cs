using SkiaSharp;
using static Content.Art.Brush;
using static Content.Art.Palette;
using static Content.Art.Shapes;

namespace Content.Art.Plays;

/// Where each divine beast lives: the stage of its hunt. The beast stands in the middle, on the second of three layers;
/// below the bricks only the nearest one is seen at first, so that has to tell who is at home.
public static class Lairs
{
    private const float Clearing = 560;

    private static readonly SKRect Place = Box(0, 0, 688, 1014);

    /// What grows or stands on a layer: a glyph's name, where, how large.
    private readonly record struct Prop(string Glyph, float X, float Size);

    /// What lies about on the ground, in two colours.
    private readonly record struct Litter(string Glyph, Lacquer One, Lacquer Other, int Count = 26);

    private sealed record Lair(string Beast, string Sky, string Ground, string Light, Litter Litter, Prop[] Far, Prop[] Middle, Prop[] Near, Action<SKCanvas>? Above = null);

    private static readonly Lair[] All14 =
    [
        new("harbour_cat", "1B2E5E 2F5C8C 7FA6B8 FFD2A0", "2F6C86 1C4668 15304E", "FFE8C0", new("Fish", Palette.Sky, Ivory, 16),
            [new("Lighthouse", 580, 190), new("SailBoat", 130, 110), new("SailBoat", 250, 70)], [new("HomeVariant", 60, 110), new("HomeVariant", 636, 96)],
            [new("Anchor", 96, 150), new("SailBoat", 590, 170)], c => c.Beam(580, 330)),
        new("lantern_fox", "2A1E4C 4E2C62 A04E6C FFA868", "7A3E5C 53284E 361B3C", "FFC890", new("LeafMaple", Tangerine, Cherry),
            [new("Tree", 90, 170), new("Tree", 230, 130), new("Tree", 470, 150), new("Tree", 610, 190)], [new("Tree", 30, 220), new("Tree", 664, 230)],
            [new("Mushroom", 110, 96), new("Mushroom", 180, 60), new("Campfire", 580, 120)], c => c.Lanterns(Tangerine)),
        new("moon_rabbit", "14183E 28306E 5A5CA8 C8B4E0", "5A5CA0 3C3C80 272860", "FFFFFF", new("Clover", Mint, Leaf),
            [new("Tree", 70, 90), new("Tree", 620, 110)], [new("Carrot", 640, 80)], [new("Sprout", 90, 110), new("Carrot", 200, 74), new("Sprout", 600, 130)], c => c.Orb(344, 290, 200, Hex("#FFF6DC"))),
        new("river_koi", "123A4E 1F6272 5CA8A0 F4DCA8", "2A8088 1A5C70 124256", "D8FFF0", new("Waves", Mint, Palette.Sky, 30),
            [new("Bridge", 344, 380), new("Tree", 80, 120), new("Tree", 620, 140)], [], [new("Grass", 80, 150), new("Grass", 170, 100), new("Grass", 610, 160)]),
        new("honey_bee", "4A3A70 9C5A78 F09A60 FFE08A", "9C8A3C 5E7A3E 3C5A3A", "FFF2B8", new("Flower", Honey, Rose, 34),
            [new("Tree", 110, 170), new("Tree", 580, 190)], [new("FlowerTulip", 40, 110), new("FlowerTulip", 650, 120)], [new("FlowerPoppy", 80, 170), new("FlowerTulip", 190, 120), new("FlowerPoppy", 600, 180), new("FlowerTulip", 500, 100)]),
        new("bell_turtle", "1E2A50 3C4A78 8A7A9C F0C4A0", "6A6A88 47486C 2F3052", "FFE6C8", new("Bell", Gold, Wood, 18),
            [new("TempleBuddhist", 150, 170), new("TempleBuddhist", 560, 210)], [new("Pillar", 50, 130), new("Pillar", 640, 130)], [new("Bell", 100, 140), new("Grass", 200, 80), new("Bell", 590, 160)]),
        new("snow_owl", "101C48 24408C 6C98D8 E8F4FF", "B8D0F0 8CB0E0 6488C4", "FFFFFF", new("Snowflake", Ivory, Palette.Sky, 30),
            [new("PineTree", 70, 170), new("PineTree", 170, 120), new("PineTree", 530, 150), new("PineTree", 630, 200)], [new("PineTree", 26, 210), new("PineTree", 668, 200)], [new("Snowman", 120, 160), new("PineTree", 590, 220)], c => c.Dots(Hex("#FFFFFF"), 110, 5)),
        new("thunder_ram", "141428 2A2A4C 5A5480 C0A0A8", "5C5874 3C3A58 282742", "E8E0FF", new("Terrain", Plum, Silver, 16),
            [new("Terrain", 130, 260), new("Terrain", 540, 330)], [new("Terrain", 30, 170), new("Terrain", 660, 180)], [new("Terrain", 100, 220), new("Terrain", 600, 250)], c => c.Storm()),
        new("pearl_dolphin", "0E2C5A 1A5C9C 4CB0CC FFE4C4", "2A90B0 1A6C98 114C7C", "E8FFFF", new("Waves", Palette.Sky, Ivory, 34),
            [new("Island", 130, 170), new("SailBoat", 560, 100)], [], [new("PalmTree", 80, 230), new("PalmTree", 630, 200)], c => c.Orb(500, 330, 80, Hex("#FFE9C8"))),
        new("silk_moth", "2E1A50 6A3680 C878A8 FFD0D8", "A0649C 74447E 4E2C60", "FFE8F4", new("Flower", Rose, Ivory, 22),
            [new("Tree", 120, 210), new("Tree", 570, 230)], [new("Tree", 30, 170), new("Tree", 664, 180)], [new("FlowerTulip", 90, 130), new("Butterfly", 190, 70), new("FlowerTulip", 600, 150)], c => c.Lanterns(Rose)),
        new("night_wolf", "0A0E28 161E48 30407A 7888B8", "2C3A66 1C2648 121932", "C8D8FF", new("PineTree", Berry, Plum, 12),
            [new("PineTree", 60, 230), new("PineTree", 160, 170), new("PineTree", 250, 120), new("PineTree", 500, 180), new("PineTree", 610, 240)], [new("PineTree", 20, 260), new("PineTree", 670, 260)], [new("PineTree", 70, 240), new("PineTree", 620, 260)], c => c.Orb(500, 170, 74, Hex("#F0F4FF"))),
        new("star_elephant", "12103C 2E2468 7A4A8C F0A888", "74507C 4E3462 322048", "FFE0D0", new("Star", Gold, Grape, 24),
            [new("Tree", 150, 190), new("Tree", 580, 150)], [new("Grass", 50, 90), new("Grass", 640, 100)], [new("Grass", 90, 140), new("Grass", 200, 90), new("Grass", 600, 150)], c => c.Dots(Hex("#FFF0C0"), 190, 3)),
        new("sun_lion", "7A2C48 D05840 FF9C48 FFE898", "C88A3C 9A5C34 6A3A30", "FFF6C8", new("Barley", Gold, Tangerine, 26),
            [new("Cactus", 100, 130), new("Tree", 580, 150)], [new("Grass", 40, 100), new("Grass", 650, 110)], [new("Barley", 80, 170), new("Barley", 160, 120), new("Barley", 540, 110), new("Barley", 620, 180)], c => c.Orb(344, 400, 190, Hex("#FFF3B0"))),
        new("dream_dragon", "2C2A78 6A58C0 C890E0 FFE0EC", "B8A0E4 8C7CD0 6660B4", "FFFFFF", new("Cloud", Ivory, Rose, 20),
            [new("Island", 110, 170), new("Island", 590, 190)], [new("Cloud", 30, 170), new("Cloud", 660, 180)], [new("Cloud", 90, 230), new("Cloud", 610, 250)], c => { c.Rainbow(); c.Dots(Hex("#FFFFFF"), 70, 3); }),
    ];

    public static IEnumerable<Picture> All()
    {
        foreach (var lair in All14) yield return new Picture($"Lair/beast_{lair.Beast}", Place.Width, Place.Height, c => c.Paint(lair)) { Room = 0, IsOpaque = true };
    }

    private static void Paint(this SKCanvas canvas, Lair lair)
    {
        SKColor[] sky = Colours(lair.Sky), ground = Colours(lair.Ground);
        var light = Hex("#" + lair.Light);
        canvas.Paint(Square(Place), Linear(new SKPoint(0, 0), new SKPoint(0, Clearing), sky, [0, .36f, .7f, 1]));
        canvas.Inside(Square(Place), () =>
        {
            canvas.Glow(344, Clearing - 60, 380, sky[^1], .55f);
            lair.Above?.Invoke(canvas);
            canvas.Layer(new Ridge(510, 16, .011f, 1.2f, 7, .027f, 0), Mix(sky[^2], ground[0], .55f), Mix(ground[0], ground[1], .4f), light.Alpha(.5f), lair.Far);
            canvas.Layer(new Ridge(Clearing, 7, .009f, 2.4f, 3, .03f, 1), ground[0], ground[1], light.Alpha(.6f), lair.Middle, 420);
            canvas.Save(); // The light in which the beast stands.
            canvas.Scale(1, .26f, 344, Clearing + 22);
            canvas.Glow(344, Clearing + 22, 330, light, .5f);
            canvas.Restore();
            canvas.Strew(lair.Litter, lair.Beast.Length);
            canvas.Layer(new Ridge(936, 22, .0091f, 1.57f, 4, .03f, 2), Mix(ground[2], Night, .3f), Mix(ground[2], Night, .6f), light.Alpha(.75f), lair.Near);
        });
    }

    private static SKColor[] Colours(string text) => [.. text.Split(' ').Select(static colour => Hex("#" + colour))];

    /// Sawn from one board, with all that stands on it.
    private static void Layer(this SKCanvas canvas, Ridge ridge, SKColor top, SKColor foot, SKColor edge, Prop[] props, float depth = 180)
    {
        var board = Outline(b =>
        {
            b.MoveTo(-10, Place.Bottom + 10);
            for (var x = -10f; x <= Place.Right + 10; x += 5) b.LineTo(x, ridge.At(x));
            b.LineTo(Place.Right + 10, Place.Bottom + 10);
            b.Close();
        });
        foreach (var prop in props)
        {
            var glyph = Glyphs.Glyph(prop.Glyph, prop.X, 0, prop.Size);
            board = board.Union(glyph.Moved(0, ridge.At(prop.X) + 6 - glyph.TightBounds.Bottom).Fat(3));
        }
        canvas.Shadow(board, -4, 9, .35f);
        canvas.Paint(board, Vertical(ridge.Base - 130, ridge.Base + depth, top, foot));
        canvas.InnerShade(board, 3.4f, 1.4f, edge);
    }

    /// Small things on the open ground, larger the nearer they are. The middle stays free for the beast.
    private static void Strew(this SKCanvas canvas, Litter litter, int seed)
    {
        var random = new Random(seed);
        for (var i = 0; i < litter.Count; i++)
        {
            var depth = (i + .5f) / litter.Count;
            var (x, y, size) = (20 + random.NextSingle() * 648, Clearing + 44 + depth * 310, 17 + 25 * depth);
            if (MathF.Abs(x - 344) < 130 && depth < .4f) continue;
            var (thing, lacquer) = (Glyphs.Glyph(litter.Glyph, x, y, size, litter.Glyph is "Waves" or "Cloud" ? 0 : random.Next(-24, 25)), i % 2 == 0 ? litter.One : litter.Other);
            canvas.Shadow(thing, 3, 3, .35f);
            canvas.Paint(thing, Vertical(y - size / 2, y + size / 2, lacquer.Light.Alpha(.5f + .4f * depth), lacquer.Mid.Alpha(.5f + .4f * depth)));
        }
    }

    private static void Orb(this SKCanvas canvas, float x, float y, float radius, SKColor color)
    {
        canvas.Glow(x, y, radius * 2.1f, color, .5f);
        canvas.Paint(Circle(x, y, radius), Vertical(y - radius, y + radius, color, Mix(color, Hex("#FFB890"), .35f).Alpha(.9f)));
    }

    private static void Dots(this SKCanvas canvas, SKColor color, int count, float size)
    {
        var random = new Random(count);
        for (var i = 0; i < count; i++)
            canvas.Paint(Circle(random.NextSingle() * 688, random.NextSingle() * 540, size * (.3f + .7f * random.NextSingle())), color.Alpha(.25f + .65f * random.NextSingle()));
    }

    /// Light of a lighthouse to both sides.
    private static void Beam(this SKCanvas canvas, float x, float y)
    {
        foreach (var side in new[] { -1, 1 })
            canvas.Paint(Polygon(x, y, x + side * 640, y - 110, x + side * 640, y + 40), Horizontal(x - 560, x + 560, Hex("#FFF2C0").Alpha(0), Hex("#FFF2C0").Alpha(.6f), Hex("#FFF2C0").Alpha(0)).Blurred(7));
        canvas.Glow(x, y, 90, Hex("#FFF2C0"), .9f);
    }

    private static void Lanterns(this SKCanvas canvas, Lacquer lacquer)
    {
        foreach (var (x, y, size) in new[] { (70f, 250f, 17f), (180f, 330f, 13f), (300f, 210f, 11f), (430f, 300f, 12f), (530f, 230f, 16f), (640f, 320f, 19f) })
        {
            canvas.Stroke(x, 0, x, y, Night.Alpha(.35f), 2);
            canvas.Glow(x, y, size * 5, lacquer.Light, .8f);
            canvas.Paint(Oval(x, y, size, size * .9f), Radial(x, y, size * 1.2f, [Hex("#FFFBE0"), lacquer.Light, lacquer.Mid]));
        }
    }

    private static void Storm(this SKCanvas canvas)
    {
        foreach (var (x, y, size) in new[] { (110f, 120f, 330f), (560f, 90f, 400f), (330f, 190f, 280f) })
        {
            var cloud = Glyphs.Glyph("Cloud", x, y, size);
            canvas.Shadow(cloud, 10, 16, .4f);
            canvas.Paint(cloud, Vertical(y - size / 3, y + size / 3, Hex("#8A86AC"), Hex("#45426A")));
        }
        foreach (var (x, y, size) in new[] { (170f, 330f, 150f), (540f, 310f, 190f) })
        {
            canvas.Glow(x, y, size, Hex("#FFF2A0"), .6f);
            canvas.Paint(Glyphs.Glyph("LightningBolt", x, y, size), Vertical(y - size / 2, y + size / 2, White, Honey.Mid));
        }
    }

    private static void Rainbow(this SKCanvas canvas)
    {
        foreach (var (i, lacquer) in new[] { Cherry, Tangerine, Honey, Leaf, Palette.Sky, Grape }.Index())
            canvas.Stroke(Circle(344, 560, 330 - i * 17), lacquer.Light.Alpha(.42f), 17);
    }
}
