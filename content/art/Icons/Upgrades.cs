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

    /// Research climbs in tiers: first wood, then silver, then gold.
    public static IEnumerable<Picture> Research(IReadOnlyList<Thing> research) => Draw(
        ["Icon/atlas_icon_upgrade"],
        research.Select((thing, i) => new Upgrade(thing, Told(thing, Buildings), (i * 30 / research.Count) switch { < 20 => Wood, < 25 => Silver, _ => Gold })));

    public static IEnumerable<Picture> Others(Things things) =>
    [
        // An epic upgrade of a weapon is asked for beside the weapons.
        .. Draw([Folder, "Icon/atlas_icon"], things.EpicUpgrades.Select(thing => new Upgrade(thing, Told(thing, Honours), Gold))),
        .. Draw([Folder], things.Innovations.Select(thing => new Upgrade(thing, Told(thing, Machines), Silver))),
        .. Draw([Folder], things.QuantumUpgrades.Select((thing, i) => new Upgrade(thing, Particles[i % Particles.Length], Berry))),
    ];

    private const string Folder = "Icon/atlas_icon_upgrade_2";

    private readonly record struct Upgrade(Thing Thing, string Large, Lacquer Material);

    /// The shape that the name tells, unless the small toy shows it already. The tier behind a name changes nothing.
    private static string Told(Thing thing, string[] others)
    {
        var order = thing.Name.Where(char.IsLetter).Sum(letter => letter);
        var shape = Words.Object(thing.Name, order, others);
        return shape == Stats.Of(thing.Stat).Glyph ? others[order % others.Length] : shape;
    }

    /// What looks the same is drawn once: a research goes on under its sign from tier to tier.
    private static IEnumerable<Picture> Draw(string[] folders, IEnumerable<Upgrade> upgrades) =>
        from upgrade in upgrades
        group upgrade.Thing.Name by (upgrade.Large, upgrade.Material, Effect: Stats.Of(upgrade.Thing.Stat)) into same
        let look = same.Key
        select Icon.Shared(
            from folder in folders from name in same select $"{folder}/ui_{name}",
            c => c.Pair(look.Large, look.Material, look.Effect.Glyph, look.Effect.Lacquer, Icon.Middle, Icon.Middle, Icon.Toy));
}
