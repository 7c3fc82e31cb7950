using SkiaSharp;
using static Content.Art.Glyphs;
using static Content.Art.Palette;
using static Content.Art.Shapes;

namespace Content.Art.Icons;

/// Medals, profile frames and emblems. The tier chooses material and outline, the rank within it colour and studs, so a
/// glance tells how far someone is.
public static class Ranks
{
    private const string Folder = "Icon/atlas_icon_rank";
    private const float M = Icon.Middle;

    private static readonly Lacquer[] Metals = [Wood, Silver, Gold, Rose, Palette.Sky, Grape, Cherry, Leaf, Berry, Ivory, Tangerine, Mint];

    private static readonly string[] Marks =
        ["", "Star", "Crown", "Fire", "Flash", "Heart", "Clover", "Eye", "MoonWaningCrescent", "WhiteBalanceSunny", "Infinity", "DiamondStone"];

    private static readonly (string Name, Lacquer Lacquer, string Glyph)[] Leagues =
    [
        ("brick", Wood, "ToyBrick"), ("bronze", Tangerine, "ChevronUp"), ("silver", Silver, "ChevronDoubleUp"), ("gold", Gold, "ChevronTripleUp"),
        ("platinum", Mint, "Star"), ("diamond", Palette.Sky, "DiamondStone"), ("master", Grape, "Trophy"), ("grandmaster", Rose, "Crown"), ("brickgod", Cherry, "Fire"),
    ];

    public static IEnumerable<Picture> All(Things things)
    {
        foreach (var rank in things.Ranks.DistinctBy(rank => rank.Icon))
        {
            var path = $"{Folder}/{rank.Icon}";
            var picture = Icon.Of(Folder, rank.Icon, c => c.Medal(rank.Tier, rank.TierRank));
            yield return picture with { Also = [.. picture.Also, new(path), .. Icon.Sizes(path)] };
        }
        // What new players wear is of plain wood, as the frame that stands for unknown ones.
        var others = things.RankFrames.Select((frame, i) => (frame.Name, Tier: Math.Max(i, 1), TierRank: 1 + i));
        foreach (var (frame, tier, rank) in things.Ranks.Select(rank => (rank.Frame, rank.Tier, rank.TierRank)).Concat(others).DistinctBy(frame => frame.Item1))
            yield return Frame($"{Folder}/{frame}", tier, rank);
        foreach (var (name, lacquer, glyph) in Leagues) yield return Icon.Of(Folder, "em_" + name, c => c.Emblem(lacquer, glyph));
    }

    private static void Medal(this SKCanvas canvas, int tier, int rank)
    {
        var metal = Metals[(tier - 1) % Metals.Length];
        var lacquer = LacquerOf(metal, tier, rank);
        var round = (tier - 1) / Metals.Length;
        var outline = (tier % 3) switch
        {
            1 => Scalloped(M, M - 3, 58, 10 + round * 2, 8),
            2 => Star(M, M - 3, 60, 49, 8 + round * 2, 6),
            _ => Star(M, M - 3, 60, 53, 6 + round, 10),
        };
        if (round > 0)
        {
            // The metals begin again, now with ribbons.
            foreach (var side in new[] { -1, 1 })
            {
                var tail = Polygon(M + side * 8, M + 30, M + side * 44, M + 20, M + side * 50, M + 58, M + side * 34, M + 50, M + side * 22, M + 61);
                canvas.Block(tail.Fat(4), lacquer, 3, 3, .4f);
            }
        }
        canvas.Block(outline, metal, 7, 5, .45f, metal == Wood);
        canvas.Stroke(Circle(M, M - 3, 41), metal.Lip.Alpha(.45f), 3);
        canvas.Block(Circle(M, M - 3, 37), lacquer, 0, 5.5f, 0);
        var mark = Marks[(tier - 1) % Marks.Length];
        var face = mark == "" ? Treasures.LanternMark(M, M - 6, 36) : Glyph(mark, M, M - 6, 38).Fat(2);
        canvas.Toy(face, 42, lacquer == Honey ? Cherry : Honey, .13f, .3f);
        var studs = (rank - 1) % 5 + 1;
        for (var i = 0; i < studs; i++)
        {
            var place = Around(M, M - 3, 49, 90 + (i - (studs - 1) / 2f) * 20);
            canvas.Block(Circle(place.X, place.Y, 5.2f), metal == Gold ? Ivory : Gold, 1.5f, 1.8f, .35f);
        }
    }

    /// A ring around a portrait; higher tiers add bosses, nubs and a crown. Its stones are of the colour of the rank's medal.
    public static Picture Frame(string path, int tier, int rank = 1) => Icon.Named(path, canvas =>
    {
        var metal = Metals[(tier - 1) % Metals.Length];
        var stone = LacquerOf(metal, tier, rank);
        var box = Box(4, 4, 120, 120);
        var outline = Rounded(box, 30);
        if (tier > 1)
        {
            foreach (var (x, y) in new[] { (16f, 16f), (112f, 16f), (16f, 112f), (112f, 112f) }) outline = outline.Union(Circle(x, y, 13));
        }
        if (tier > 3) outline = outline.Union(Rounded(0, 46, 128, 36, 8)).Union(Rounded(46, 0, 36, 128, 8));
        var hole = Rounded(17, 17, 94, 94, 20);
        canvas.Block(outline.Minus(hole), metal, 5, 3.5f, .4f, metal == Wood);
        canvas.InnerShade(hole, 4, 4, Night.Alpha(.5f));
        foreach (var (x, y) in new[] { (14f, 14f), (114f, 14f), (14f, 114f), (114f, 114f) })
        {
            canvas.Block(Circle(x, y, tier > 1 ? 6 : 4.5f), stone, 1, 2.4f, .35f);
        }
        if (tier > 5) canvas.Toy("Crown", M, 8, 34, metal == Gold ? Cherry : Gold, 0, .12f, .4f);
    });

    private static Lacquer LacquerOf(Lacquer metal, int tier, int rank) =>
        Candy.Where(l => l != metal).ElementAt((tier * 2 + rank * 4) % (Candy.Length - 1));

    private static void Emblem(this SKCanvas canvas, Lacquer lacquer, string glyph)
    {
        canvas.Block(Glyph("Shield", M, M - 2, 116).Fat(4), lacquer, 7, 5, .45f, lacquer == Wood);
        canvas.Paint(Glyph("Shield", M, M - 2, 88).Fat(2), Mix(lacquer.Deep, lacquer.Lip, .35f));
        canvas.Toy(glyph, M, M - 4, 52, lacquer == Gold || lacquer == Tangerine ? Cherry : Honey, 0, .12f, .3f);
    }
}
