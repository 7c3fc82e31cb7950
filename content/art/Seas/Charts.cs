using SkiaSharp;
using static Content.Art.Brush;
using static Content.Art.Palette;
using static Content.Art.Shapes;

namespace Content.Art.Seas;

/// A painted toy in a sea: where it stands from 0 to 600, how large it is and how it is turned.
public sealed record Thing(string Glyph, float X, float Y, float Size, Lacquer Lacquer, float Turn = 0);

/// What a sea looks like, from the water's surface to its ground.
public sealed record Sea(string[] Water, string Ground, string Glow, float Floor, House[] Houses, Tree[] Trees, Thing[] Things);

/// The seas that are explored square by square. Each is 600 × 600, and what lies under a square can be told from it.
public static class Charts
{
    private const float Size = 600;
    private static readonly SKRect Whole = Box(0, 0, Size, Size);

    private static readonly Sea[] All8 =
    [
        new(["#6FD0C8", "#2F8FA6", "#1F5A86", "#173A66"], "#2A6C86", "#FFD890", 470,
            [new(84, 84, 96, 56, 2), new(196, 70, 70, 44, 1), new(420, 92, 110, 60, 2), new(536, 74, 78, 44, 1)], [new(300, 96, true), new(346, 70, true)],
            [new("Storefront", 300, 300, 150, Cherry), new("TreasureChest", 452, 470, 92, Honey, -8), new("Fish", 130, 180, 84, Tangerine), new("Fish", 460, 150, 62, Rose, 180), new("Barrel", 110, 500, 66, Wood), new("Lantern", 226, 128, 58, Honey), new("Lantern", 372, 96, 58, Rose)]),
        new(["#FFE3C8", "#FFB7B0", "#D98BC0", "#8A68B4"], "#F0A8B8", "#FFFFFF", 440,
            [], [new(60, 150, true), new(118, 110), new(210, 84, true), new(400, 120), new(470, 170, true), new(548, 130)],
            [new("Kite", 300, 400, 150, Ivory, -14), new("Fish", 180, 220, 112, Ivory), new("Fish", 400, 170, 84, Mint, 180), new("Butterfly", 480, 300, 76, Rose, 12), new("Snail", 120, 500, 72, Honey), new("Jellyfish", 300, 120, 90, Grape), new("Flower", 440, 500, 80, Cherry)]),
        new(["#E8F3A8", "#8CD08A", "#3E9C86", "#22617A"], "#3F8C78", "#FFF3B0", 490,
            [new(500, 96, 130, 70, 2)], [new(60, 120), new(120, 90), new(380, 110)],
            [new("Bell", 170, 200, 150, Gold, 8), new("Bell", 380, 130, 104, Honey, -10), new("Bell", 330, 370, 80, Tangerine, 14), new("Turtle", 170, 440, 110, Leaf), new("Fish", 480, 290, 70, Sky, 180), new("MusicNote", 266, 300, 44, Rose), new("MusicNote", 466, 210, 36, Cherry)]),
        new(["#8A6CE0", "#5A44B8", "#38287E", "#20164E"], "#4A3898", "#C8A8FF", 480,
            [], [],
            [new("Crystal", 120, 420, 190, Mint, -14), new("Crystal", 210, 470, 130, Sky, 12), new("Crystal", 440, 430, 210, Grape, 10), new("Crystal", 530, 480, 130, Rose, -10), new("Crystal", 300, 520, 90, Honey, 4), new("DiamondStone", 300, 230, 130, Sky), new("Jellyfish", 130, 150, 92, Rose), new("Fish", 470, 150, 74, Mint, 180)]),
        new(["#8ED0FF", "#4890E0", "#2A56B4", "#182E78"], "#2E5CB0", "#D8F0FF", 520,
            [], [new(70, 90, true), new(530, 80, true)],
            [new("Whale", 290, 270, 330, Berry), new("Dolphin", 470, 440, 96, Sky, 12), new("Fish", 110, 450, 60, Tangerine), new("Fish", 180, 490, 46, Honey), new("Anchor", 380, 510, 76, Silver, 18), new("SailBoat", 470, 80, 92, Cherry)]),
        new(["#FFD6E4", "#F2A0C8", "#A878D8", "#5A4CA8"], "#8C6CC8", "#FFF0F8", 560,
            [], [],
            [new("SailBoat", 300, 196, 170, Cherry), new("SailBoat", 300, 388, 170, Grape, 180), new("WeatherSunny", 480, 110, 88, Honey), new("WeatherSunny", 480, 480, 70, Grape), new("Duck", 120, 240, 82, Honey), new("Duck", 120, 350, 82, Grape, 180)]),
        new(["#2C2A66", "#3C4C9C", "#3A78B8", "#1C3468"], "#22386C", "#FFF3C8", 430,
            [new(70, 84, 90, 50, 2), new(160, 62, 66, 40, 1), new(250, 80, 110, 56, 2)], [new(330, 70)],
            [new("MoonWaningCrescent", 440, 130, 150, Honey, -16), new("LighthouseOn", 480, 340, 170, Cherry), new("SailBoat", 190, 500, 120, Ivory), new("SailBoat", 350, 530, 80, Mint), new("Star", 120, 110, 44, Honey), new("Star", 250, 70, 32, Rose), new("Star", 300, 190, 26, Honey)]),
        new(["#241A50", "#5A3488", "#C8688C", "#FFB884"], "#7C4470", "#FFE0B0", 500,
            [], [new(50, 60, true)],
            [new("CompassRose", 300, 250, 230, Gold), new("SailBoat", 130, 440, 112, Ivory, -10), new("Star", 100, 120, 50, Honey), new("Star", 500, 90, 40, Rose), new("MapLegend", 480, 460, 110, Tangerine, 10), new("Pirate", 480, 260, 84, Silver)]),
    ];

    public static IEnumerable<Picture> All()
    {
        for (var i = 0; i < All8.Length; i++)
        {
            var (sea, number) = (All8[i], i + 1);
            yield return new Picture($"Sea/chart_{number}", Size, Size, c => Draw(c, sea, number)) { Room = 0, IsOpaque = true };
        }
        yield return new Picture("Sea/route", 690, 1250, Route) { Room = 0, IsOpaque = true };
        yield return Picture.Sliced("Sea/cover", 100, 100, 30, Cover);
        yield return Picture.Sliced("Sea/seam", 60, 60, 20, c => c.Stroke(Rounded(1, 1, 58, 58, 8), White.Alpha(.4f), 2));
    }

    private static void Draw(SKCanvas canvas, Sea sea, int seed) => canvas.Inside(Square(Whole), () =>
    {
        canvas.Paint(Square(Whole), Linear(new SKPoint(0, 0), new SKPoint(0, Size), [.. sea.Water.Select(Hex)], [0, .34f, .7f, 1]));
        for (var i = 0; i < 6; i++)
        {
            var x = 30 + i * 108;
            canvas.Paint(Polygon(x, 0, x + 44, 0, x + 4, Size, x - 90, Size), Vertical(0, Size, Hex(sea.Glow).Alpha(.3f), Hex(sea.Glow).Alpha(0)).Blurred(6));
        }
        canvas.Glow(300, 40, 330, Hex(sea.Glow), .45f);
        var random = new Random(seed);
        for (var i = 0; i < 26; i++) canvas.Stroke(Circle(random.NextSingle() * Size, random.NextSingle() * Size, 2 + random.NextSingle() * 6), White.Alpha(.4f), 1.8f);
        var ground = Hex(sea.Ground);
        canvas.Stand(new CutOut(new Ridge(sea.Floor - 30, 18, .013f, seed, 7, .04f, 0), Mix(ground, White, .18f), ground, White.Alpha(.35f), .5f, [], []), Whole);
        canvas.Stand(new CutOut(new Ridge(sea.Floor, 14, .016f, seed + 2, 6, .034f, 1), ground, Mix(ground, Night, .5f), White.Alpha(.5f), 1, sea.Houses, sea.Trees), Whole);
        foreach (var thing in sea.Things) canvas.Place(thing);
    });

    /// The chart on which all seas lie, two in a row, with the way from one to the next.
    private static void Route(SKCanvas canvas)
    {
        var board = Box(0, 0, 690, 1250);
        canvas.Paint(Square(board), Vertical(0, 1250, Hex("#2C5A9C"), Hex("#2A4488"), Hex("#33286E"), Hex("#241A50")));
        var random = new Random(5);
        for (var i = 0; i < 70; i++)
        {
            var (x, y) = (random.NextSingle() * 690, random.NextSingle() * 1250);
            canvas.Stroke(Outline(b =>
            {
                b.MoveTo(x - 22, y);
                b.QuadTo(x - 11, y - 12, x, y);
                b.QuadTo(x + 11, y + 12, x + 22, y);
            }), White.Alpha(.12f), 4);
        }
        canvas.Inside(Square(board), () => canvas.Toy("CompassRose", 345, 1180, 110, Gold, 0, .06f));
        for (var i = 0; i < 7; i++)
        {
            var (from, to) = (Stop(i), Stop(i + 1));
            for (var step = 1; step < 14; step++)
            {
                var part = step / 14f;
                var bend = 26 * MathF.Sin(part * MathF.PI) * (i % 2 == 0 ? 1 : -1);
                canvas.Block(Circle(from.X + (to.X - from.X) * part + (from.X == to.X ? bend : 0), from.Y + (to.Y - from.Y) * part + (from.X == to.X ? 0 : bend), 6), Honey, 2, 1.5f, .3f);
            }
        }

        static SKPoint Stop(int number) => new(number % 4 is 0 or 3 ? 174 : 516, 180 + number / 2 * 274);
    }

    internal static void Place(this SKCanvas canvas, Thing thing)
    {
        var (glyph, x, y, size, lacquer, turn) = thing;
        if (glyph == "Crystal") canvas.Crystal(x, y, size, lacquer, turn, .3f);
        else if (glyph == "Whale") canvas.Toy(Whale(x, y, size), size * .6f, lacquer, .05f);
        else canvas.Toy(glyph, x, y, size, lacquer, turn);
    }

    /// It swims to the left and blows a fountain.
    private static SKPath Whale(float x, float y, float size)
    {
        var body = Outline(b =>
        {
            b.MoveTo(-50, 4);
            b.CubicTo(-50, -26, -16, -30, 6, -22);
            b.CubicTo(26, -15, 34, -6, 40, -18);
            b.CubicTo(34, -24, 30, -34, 34, -38);
            b.CubicTo(42, -38, 46, -34, 47, -29);
            b.CubicTo(50, -34, 56, -36, 62, -34);
            b.CubicTo(62, -24, 54, -18, 49, -16);
            b.CubicTo(48, 10, 22, 26, -8, 26);
            b.CubicTo(-34, 26, -50, 20, -50, 4);
            b.Close();
        });
        var eye = Circle(-32, 2, 3);
        var mouth = Outline(b =>
        {
            b.MoveTo(-50, 11);
            b.QuadTo(-34, 18, -18, 10);
        }).Stroked(2.4f);
        var fountain = Outline(b =>
        {
            b.MoveTo(-22, -30);
            b.QuadTo(-22, -44, -34, -44);
            b.MoveTo(-22, -30);
            b.QuadTo(-22, -44, -10, -44);
        }).Stroked(5);
        return body.Minus(eye).Minus(mouth).Union(fountain).Transformed(SKMatrix.CreateScale(size / 112, size / 112).PostConcat(SKMatrix.CreateTranslation(x, y)));
    }

    /// A square of the chart that nobody has seen: folded paper over what lies there.
    private static void Cover(SKCanvas canvas)
    {
        var paper = Rounded(2, 2, 96, 96, 12);
        canvas.Shadow(paper, 3, 3, .4f);
        canvas.Side(paper, 4, Plum.Lip, Night);
        canvas.Paint(paper, Vertical(2, 98, Hex("#7F6AA8"), Hex("#5D4A8A")));
        canvas.InnerShade(paper, 3, 2, White.Alpha(.35f));
        canvas.InnerShade(paper, -3, 3, Night.Alpha(.35f));
    }
}
