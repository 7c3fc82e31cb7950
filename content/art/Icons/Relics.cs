using SkiaSharp;
using static Content.Art.Glyphs;
using static Content.Art.Palette;
using static Content.Art.Shapes;

namespace Content.Art.Icons;

/// Artifacts lie on gold, gears are set into a cog of silver.
public static class Relics
{
    private const string Folder = "Icon/atlas_icon_2";
    private const float M = Icon.Middle;

    public static IEnumerable<Picture> All(Things things) => [.. Artifacts(things.Artifacts), .. Gears(things.Gears), .. Beasts.All(things.Beasts)];

    private static IEnumerable<Picture> Artifacts(IReadOnlyList<Thing> artifacts)
    {
        var signs = new Signs(Signs.OnTiles);
        for (var i = 0; i < artifacts.Count; i++)
        {
            var sign = signs.Next(Words.Object(artifacts[i].Name, i + 40), i);
            yield return Upgradable(artifacts[i], c =>
                c.Toy(Glyph(sign.Glyph, M, M - 2, Icon.Toy - 4).Fat(4.5f), Icon.Toy, sign.Lacquer, .12f, slice: Gold));
        }
    }

    /// Gears as toys without their wheel: on a stage they move.
    public static IEnumerable<Picture> GearToys(Things things) =>
        Signed(things.Gears).Select(static gear => new Picture($"Gear/{gear.Thing.Name}", 160, 160, c => c.Toy(gear.Sign.Glyph, 80, 78, 138, gear.Sign.Lacquer)));

    private static IEnumerable<Picture> Gears(IReadOnlyList<Thing> gears) => Signed(gears).Select(static gear => Upgradable(gear.Thing, c =>
    {
        c.Block(Scalloped(M, M - 2, 58, 10, 11).Fat(5), Silver, 7, 4.5f, .4f);
        c.Recess(Circle(M, M - 2, 39), Hex("#4A3C78"));
        c.Toy(gear.Sign.Glyph, M, M - 2, 50, gear.Sign.Lacquer, 0, .12f, .3f);
    }));

    private static IEnumerable<(Thing Thing, Sign Sign)> Signed(IReadOnlyList<Thing> gears)
    {
        var signs = new Signs(Signs.OnTiles);
        for (var i = 0; i < gears.Count; i++) yield return (gears[i], signs.Next(Words.Object(gears[i].Name, i + 80), i));
    }

    /// Upgrades by ash show the thing that they strengthen.
    private static Picture Upgradable(Thing thing, Action<SKCanvas> draw) =>
        Icon.Shared([$"{Folder}/ui_{thing.Name}", $"Icon/atlas_icon_upgrade_2/ui_{thing.Name}"], draw);
}
