using Content.Art.Heroes;
using SkiaSharp;
using static Content.Art.Palette;

namespace Content.Art.Icons;

/// Weapons, items and the signs of bonuses, statuses and helpers.
public static class Goods
{
    private const string Folder = "Icon/atlas_icon";

    /// Statuses of bullets and the switches of automatic helpers, by snake-case name.
    private const string Table =
        """
        st_count DotsHexagon honey
        st_atk Sword cherry
        st_life_time Timer mint
        st_wall_bounce Soccer rose
        st_no_speed_bonus Speedometer mist
        st_no_duration_bonus Timer mist
        st_bounce Jump sky
        st_period Autorenew leaf
        st_no_size_bonus ArrowExpandAll mist
        as_research Flask leaf
        as_research_plus Flask honey
        as_weapon_buy Sack honey
        as_weapon_enhance Hammer cherry
        as_weapon_equip Sword sky
        as_field_unlock Flag leaf
        as_soul_upgrade Ghost grape
        as_soul_enhance Ghost rose
        as_soul_altar CandelabraFire cherry
        as_innovation_lab Lightbulb honey
        as_innovation_weapon Lightbulb cherry
        as_innovation_brick Lightbulb sky
        as_devil_order_corruption Skull grape
        as_devil_order_decay Skull leaf
        as_devil_order_curse Skull cherry
        """;

    public static IEnumerable<Picture> All(Things things) =>
    [
        .. Weapons(things.Weapons),
        .. Items(things.Items),
        .. Stats.All.Select(stat => Icon.Of(Folder, "bo_" + Glyphs.SnakeCase(stat.Key), c => c.Toy1(stat.Value))),
        .. Table.Split('\n').Select(line => line.Split(' ')).Select(parts =>
            Icon.Of(Folder, parts[0], c => c.Toy1(new Sign(parts[1], Lacquers.First(l => l.Name == parts[2]).Lacquer)))),
    ];

    /// The tile of a weapon changes with its special grade, so the colours of all four are left out.
    private static IEnumerable<Picture> Weapons(IReadOnlyList<Thing> weapons) => WeaponToys(weapons).Select(toy => Icon.Of(Folder, toy.Name, toy.Draw));

    /// The toy of each weapon, in the square of an icon: drawn for it, or the sign that its name tells.
    internal static IEnumerable<(string Name, Action<SKCanvas> Draw)> WeaponToys(IReadOnlyList<Thing> weapons)
    {
        var signs = new Signs(Mint, Tangerine, Rose, Honey, Berry, Leaf, Ivory, Lime);
        for (var i = 0; i < weapons.Count; i++)
        {
            var sign = signs.Next(Words.Object(weapons[i].Name, i), i);
            yield return (weapons[i].Name, HeroList.Of(weapons[i].Name) ?? (c => c.Toy1(sign)));
        }
    }

    /// A bottle, and what is in it.
    private static IEnumerable<Picture> Items(IReadOnlyList<Thing> items)
    {
        string[] vessels = ["BottleTonic", "FlaskRoundBottom", "Sack", "TreasureChest", "Cupcake", "Candy", "OilLamp", "ScriptText"];
        var signs = new Signs(Signs.OnTiles);
        for (var i = 0; i < items.Count; i++)
        {
            var effect = Stats.Of(items[i].Stat);
            var vessel = signs.Next(vessels[i % vessels.Length], i, effect.Lacquer);
            yield return Icon.Of(Folder, items[i].Name, c => c.Pair(vessel.Glyph, vessel.Lacquer, effect.Glyph, effect.Lacquer, Icon.Middle, Icon.Middle, Icon.Toy));
        }
    }
}
