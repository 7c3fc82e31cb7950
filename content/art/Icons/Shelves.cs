using Content.Art.Festivals;
using SkiaSharp;
using static Content.Art.Glyphs;
using static Content.Art.Palette;
using static Content.Art.Shapes;

namespace Content.Art.Icons;

/// Icons that the game asks for one by one, each kind in a folder of its own.
public static class Shelves
{
    private const float M = Icon.Middle;

    /// Folder, name, shape, lacquer.
    private const string Table =
        """
        Common unknown Help grape
        Booster bs_gold Coins gold
        Booster bs_damage Sword cherry
        Booster bs_power ArmFlex tangerine
        Challenge ch_wall Wall silver
        Challenge ch_licence Certificate honey
        Challenge ch_chaos WeatherTornado grape
        Challenge ch_lagrange Orbit mint
        Challenge ch_dive Waves berry
        """;

    public static IEnumerable<Picture> All(Things things)
    {
        foreach (var parts in Table.Split('\n').Select(line => line.Split(' ')))
        {
            yield return Icon.Of("Icon/" + parts[0], parts[1], c => c.Toy1(new Sign(parts[2], Lacquers.First(l => l.Name == parts[3]).Lacquer)));
        }

        foreach (var grade in Grades.Ladder.Append(Grades.Golden))
        {
            yield return Icon.Of("Icon/Grade", grade.Name, c => c.GradeStone(grade));
        }

        foreach (var picture in Named("Bullet", things.Bullets, ["Shuriken", "Bomb", "Leaf", "Flash", "Fire", "Water", "Snowflake", "Feather"])) yield return picture;
        foreach (var (sign, name, _) in SignsOf(things.Events)) yield return Icon.Of("Icon/Event", name, c => c.Toy1(sign));
        foreach (var (thing, picture) in things.Gachas.Zip(Named("Gacha", things.Gachas, ["CardsPlaying", "CrystalBall", "TreasureChest", "Gift", "Dice5", "Creation"])))
            yield return Pond.IconOf(thing.Name) ?? picture;
        foreach (var (box, i) in things.Boxes.Select((box, i) => (box, i)))
        {
            // One that is called like a lacquer has it.
            var lacquer = Lacquers.Where(named => box.Name.EndsWith("_" + named.Name, StringComparison.Ordinal)).Select(named => named.Lacquer)
                .DefaultIfEmpty(Candy[(i * 3 + 9) % Candy.Length]).First();
            yield return Icon.Of("Icon/Box", box.Name, c => c.Chest(Box(6, 22, 116, 80), lacquer));
        }

        foreach (var picture in Named("Profile", things.ProfileIcons, ["Star", "Heart", "Paw", "Crown", "Ghost", "Flower", "Music", "Clover"])) yield return picture;
        yield return Icon.Of("Icon/Profile", "spirit", c => c.Spirit(M, M + 12, 88, 0));
        foreach (var (frame, i) in things.ProfileFrames.Select((frame, i) => (frame, i)))
        {
            yield return Ranks.Frame("Icon/Profile/ui_" + frame.Name, i + 2);
        }

        foreach (var (banner, i) in things.ProfileBanners.Select((banner, i) => (banner, i)))
        {
            yield return Banner("Profile/Banner/" + banner.Name, banner.Name, i);
            yield return Icon.Of("Icon/Profile", banner.Name, c => c.SmallBanner(banner.Name, i));
        }
        yield return Banner("Profile/Banner/pb_unknown", "", -1);
    }

    /// What an event, its points and its bricks show.
    public static IEnumerable<(Sign Sign, string Name, int Points)> SignsOf(IReadOnlyList<(string Name, int Points)> events)
    {
        string[] others = ["PartyPopper", "Flower", "Gift", "Balloon", "Cake", "LeafMaple"];
        var signs = new Signs(Signs.OnTiles);
        for (var i = 0; i < events.Count; i++) yield return (signs.Next(Words.Object(events[i].Name, i, others), i, Honey), events[i].Name, events[i].Points);
    }

    private static IEnumerable<Picture> Named(string shelf, IReadOnlyList<Thing> things, string[] shapes)
    {
        var signs = new Signs(Signs.OnTiles);
        for (var i = 0; i < things.Count; i++)
        {
            var sign = signs.Next(Words.Object(things[i].Name, i, shapes), i, things[i].Grade == "" ? null : Grades.Of(things[i].Grade).Frame);
            yield return Icon.Of("Icon/" + shelf, things[i].Name, c => c.Toy1(sign));
        }
    }

    /// A gem in the colours of a grade, with its plus marks above.
    private static void GradeStone(this SKCanvas canvas, Grade grade)
    {
        canvas.Gem(M, M + 6, 104, grade.Frame);
        for (var i = 0; i < grade.Diamonds; i++) canvas.Block(Diamond(M + (i - (grade.Diamonds - 1) / 2f) * 24, 14, 11, 3), Gold, 2, 2, .4f);
    }

    /// The strip behind a player's name.
    private static Picture Banner(string path, string name, int number) => new(path, 480, 120, canvas =>
    {
        var (ground, sign) = Motif(name, number);
        var cloth = Rounded(0, 0, 480, 120, 22);
        canvas.Block(cloth, ground, 5, 4, .35f);
        canvas.Inside(cloth, () =>
        {
            for (var i = 0; i < 9; i++)
            {
                var (x, y) = (30 + i * 54f, i % 2 == 0 ? 36f : 84f);
                canvas.Paint(Glyph(sign.Glyph, x, y, 38, i * 25 % 40 - 20), (i % 3 == 0 ? ground.Deep : ground.Light).Alpha(.45f));
            }
        });
        canvas.Toy(sign.Glyph, 420, 58, 76, sign.Lacquer);
    });

    private static void SmallBanner(this SKCanvas canvas, string name, int number)
    {
        var (ground, sign) = Motif(name, number);
        canvas.Block(Polygon(24, 6, 104, 6, 104, 118, 64, 98, 24, 118).Fat(6), ground, 5, 4, .4f);
        canvas.Toy(sign.Glyph, M, 50, 56, sign.Lacquer);
    }

    private static (Lacquer Ground, Sign Sign) Motif(string name, int number) => number < 0
        ? (Plum, new Sign("Help", Mist))
        : (Candy[number * 3 % Candy.Length], new Sign(Words.Object(name, number * 7 + 3), Candy[(number * 3 + 4) % Candy.Length]));
}
