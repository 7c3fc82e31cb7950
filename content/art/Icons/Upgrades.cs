using static Content.Art.Palette;

namespace Content.Art.Icons;

/// Upgrades are built of two toys: a large one in the material of its family and a small one that names the effect.
public static class Upgrades
{
    private static readonly string[] Buildings =
    [
        "Home", "Hammer", "BookOpenPageVariant", "Anvil", "Castle", "Telescope", "WaterWell", "Lighthouse", "Abacus", "Gate",
        "Tent", "Flask", "WindTurbine", "Barrel", "Pillar", "Ladder", "Compass", "TowerBeach", "Kettle", "Bookshelf",
        "Silo", "Fountain", "School", "Bank", "WheelBarrow",
    ];

    private static readonly string[] Honours =
        ["Crown", "Trophy", "Medal", "ShieldStar", "Bell", "TreasureChest", "ScriptText", "Key", "Compass", "StarCircle", "Hourglass", "Ring", "Sack", "Flag", "Lantern"];

    private static readonly string[] Machines =
        ["Cogs", "Lightbulb", "Magnet", "Piston", "Turbine", "Robot", "Engine", "Tools", "WaterPump", "RadioTower", "Factory", "Speedometer", "Kettle", "Wrench", "Abacus"];

    private static readonly string[] Particles =
        ["Atom", "Hexagon", "Cube", "Orbit", "Octagram", "Dna", "Sphere", "CrystalBall", "HexagonMultiple", "Graph", "Radar", "Decagram", "LayersTriple"];

    private static readonly string[] Embers = ["Volcano", "Campfire", "Fire", "Barrel", "Candle", "Terrain", "Skull"];

    /// Research climbs in tiers: first wood, then silver, then gold.
    public static IEnumerable<Picture> Research(IReadOnlyList<Thing> research)
    {
        for (var i = 0; i < research.Count; i++)
        {
            var material = (i * 30 / research.Count) switch { < 20 => Wood, < 25 => Silver, _ => Gold };
            yield return Upgrade("Icon/atlas_icon_upgrade", research[i], Buildings[i % Buildings.Length], material);
        }
    }

    public static IEnumerable<Picture> Others(Things things) =>
    [
        // An epic upgrade of a weapon is asked for beside the weapons.
        .. things.EpicUpgrades.Select((thing, i) => Upgrade(Folder, thing, Honours[i % Honours.Length], Gold).AlsoIn("Icon/atlas_icon")),
        .. things.Innovations.Select((thing, i) => Upgrade(Folder, thing, Machines[i % Machines.Length], Silver)),
        .. things.QuantumUpgrades.Select((thing, i) => Upgrade(Folder, thing, Particles[i % Particles.Length], Berry)),
        .. things.AshUpgrades.Select((thing, i) => Upgrade(Folder, thing, Embers[i % Embers.Length], Plum)),
    ];

    private const string Folder = "Icon/atlas_icon_upgrade_2";

    private static Picture Upgrade(string folder, Thing thing, string large, Lacquer material)
    {
        var effect = Stats.Of(thing.Stat);
        return Icon.Of(folder, thing.Name, c => c.Pair(large, material, effect.Glyph, effect.Lacquer, Icon.Middle, Icon.Middle, Icon.Toy));
    }
}
