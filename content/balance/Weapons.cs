using System.Globalization;
using MasterData;
using QuenAsset;

namespace Balance;

/// <summary>The weapons in the order in which they open, and the rules for all of them.</summary>
public static class Weapons
{
    /// <summary>A weapon's own character. Its strength and prices follow from its place in the list.</summary>
    /// <param name="Flight">The bullet of its plain shot.</param>
    /// <param name="Count">Bullets of a shot, <paramref name="Angle"/> degrees apart; bonuses make one into several. A volley opens wide: single shots rarely reach the lower corners.</param>
    /// <param name="Info">What its box tells of the bullet, besides damage and number.</param>
    /// <param name="Time">Seconds that the bullet flies, as its template has it; 0 when only an edge ends the flight.</param>
    private sealed record Weapon(string Name, string Flight, float Cooldown, int Count = 1, int Angle = 0, string Info = "i/a/c", double Time = 0);

    private static readonly Weapon[] Plain =
    [
        new("reed_bow", "reed_bow", 0.8f, 1, 6),
        new("ember_pot", "ember_pot", 1.2f, 1, 16),
        new("petal_star", "petal_star", 1.5f, 3, 40, "i/a/c/t", 1.7),
        new("comet_wand", "comet_wand", 1, 1, 9),
        new("powder_drum", "powder_drum", 2, 2, 60, "i/a/c/t/w", 1.5),
    ];

    /// <summary>
    /// Weapons with a skill of their own, behind each the skill that it is made for. Until that is ready they shoot a
    /// volley of the plain bullets.
    /// </summary>
    private static readonly Weapon[] Skilled =
    [
        new("temari_ball", "powder_drum", 3, 3, 40), // GymBall
        new("oil_lamp", "ember_pot", 3, 3, 40), // BlazeFlask
        new("spinning_top", "petal_star", 3, 4, 30), // TopToy
        new("chestnut_burr", "reed_bow", 3, 5, 24), // Durian
        new("firefly_spark", "comet_wand", 3, 4, 30), // ChainLightning
        new("koi_streamer", "reed_bow", 4, 5, 24), // Piranha
        new("glass_pinwheel", "petal_star", 3, 4, 30), // FidgetSpinner
        new("painted_egg", "powder_drum", 4, 5, 24), // Egg
        new("honey_bee", "reed_bow", 4, 6, 20), // BeeMissile
        new("cherry_basket", "powder_drum", 4, 6, 20), // CherryAndBanana
        new("moon_shield", "petal_star", 4, 5, 24), // HolyShield
        new("paper_umbrella", "reed_bow", 5, 7, 17), // Umbrella
        new("harvest_pumpkin", "powder_drum", 4, 5, 24), // RugbyBall
        new("wishing_meteor", "comet_wand", 4, 7, 17), // StarlightTrip
        new("crystal_chandelier", "petal_star", 4, 6, 20), // Chandelier
        new("powder_keg", "powder_drum", 4, 4, 30), // GasBarrel
        new("prism_mirror", "comet_wand", 4, 6, 20), // Prism
        new("ring_of_wishes", "petal_star", 5, 8, 15), // MagicWand
        new("star_orrery", "petal_star", 5, 6, 20), // Atom
        new("dawn_sword", "comet_wand", 5, 6, 20), // HolySword
        new("storm_mallet", "powder_drum", 5, 6, 20), // ThunderHammer
        new("clockwork_beetle", "ember_pot", 5, 6, 20), // NanoMachine
        new("dream_crystal", "comet_wand", 5, 7, 17), // Sphere
        new("night_rocket", "powder_drum", 5, 6, 20), // BunkerBuster
        new("fire_wheel", "ember_pot", 5, 7, 17), // Wheel
        new("moon_gate", "comet_wand", 6, 9, 13), // Portal
        new("clay_volcano", "ember_pot", 6, 9, 13), // Volcano
        new("puppeteer_hand", "powder_drum", 6, 8, 15), // GodFinger
        new("flint_moon", "petal_star", 6, 8, 15), // MoonFlint
        new("storm_bell", "comet_wand", 6, 9, 13), // ThorThunder
        new("thunder_cloud", "comet_wand", 6, 9, 13), // Zeus
        new("noon_sun", "ember_pot", 7, 10, 12), // Nova
        new("first_lantern", "ember_pot", 8, 12, 10), // BigBang
    ];

    /// <summary>More than anyone will ever hold: what is not for sale must not tempt the helpers that buy.</summary>
    private static readonly LargeNumber OutOfReach = new(1, 100_000);

    /// <summary>The field whose bricks pay for a weapon.</summary>
    private static int Field(int index) => 1 + 2 * index;

    private static LargeNumber Power(int index) => Curve.Grow(5, 4.9, index);

    /// <summary>The first prices are set by hand, so that each minute of the first evening brings something new.</summary>
    private static readonly double[] _firstPrices = [1, 0.68, 3.24, 1.07, 1.3], _firstEnhanceCosts = [1.65, 1.93, 1.7];

    private static LargeNumber Price(int index) => Curve.Round(Fields.Worth(Field(index)) * (8 + 2 * index) * Curve.AtFirst(_firstPrices, index), 2);

    /// <summary>A part of what a prestige pays when this weapon is the newest.</summary>
    private static LargeNumber Soul(int index, double part) => Curve.Round(Ranks.Soul(Math.Max(Field(index), Ranks.Prestige)) * part, 2);

    public static void Add(MasterTables tables)
    {
        tables.Weapon.AddRange(Default(5001, "wp_festival_lantern", 1), Default(5099, "wp_grand_lantern", 5));
        foreach (var (index, weapon) in Plain.Concat(Skilled).Index())
        {
            var skill = SkillList.Of(weapon.Name);
            // The power of a weapon is what it deals in a second when every bullet hits one brick.
            var attack = (weapon.Cooldown / weapon.Count).ToString("0.###", CultureInfo.InvariantCulture);
            tables.Weapon.Add(new()
            {
                Id = 5002 + index, Name = "wp_" + weapon.Name, Sort = index + 1, UnlockIndex = index,
                Price = Price(index), EnhanceCost = Curve.Round(Price(index) * 0.3 * Curve.AtFirst(_firstEnhanceCosts, index), 2), EnhanceCostUp = 1.05,
                SoulDmgUpgradeCost = Soul(index, 0.05), SoulCostUpgradeCost = Soul(index, 0.2), SoulUpgradeCostUp = 1.35,
                SoulDmgEnhanceCost = Soul(index, 1000), SoulCostEnhanceCost = Soul(index, 3000), SoulEnhanceCostUp = 10,
                EpicUpgradeCost = 100 + 10 * index, Power = Power(index), Cooldown = skill?.Cooldown ?? weapon.Cooldown,
                UseSkill = skill is not null, BasicData = skill is null ? Shot(weapon.Flight, weapon.Count, weapon.Angle, attack) : null,
                InfoData = skill is null ? [weapon.Info] : [.. skill.Info],
            });
            if (skill is not null)
            {
                tables.Parameter.AddRange(skill.Rows);
                continue;
            }
            tables.Parameter.AddRange(
                new() { Key = $"bt_{weapon.Name}_atk", Value = attack },
                new() { Key = $"bt_{weapon.Name}_cnt", Value = weapon.Count.ToString(CultureInfo.InvariantCulture) });
            if (weapon.Time > 0) tables.Parameter.Add(new() { Key = $"bt_{weapon.Name}_time", Value = weapon.Time.ToString(CultureInfo.InvariantCulture) });
        }

        tables.WeaponSetting = new()
        {
            StandardPower = 1, EnhanceDmgBonus = 10, EnhanceMaxDefault = 300, EnhancePriceUnit = 100, EnhancePriceMultiplier = 2,
            SpecialGradeEnhances = [100, 200, 300], SpecialGrade1Power = 1.5, SpecialGrade2Dmg = 3, SpecialGrade3Dmg = 1.1,
        };
        tables.EpicMenuSetting = new() { WeaponUpgradeDmgBonus = 20, WeaponUpgradeLevelMax = 10 };
        tables.SoulMenuSetting = new()
        {
            MaxLevel = 50, DmgBonus = 10, EnhanceCostDown = 1, DmgBonusMultiplier = 1.3, EnhanceCostDownMultiplier = 1.5, MultiplierLevelMax = 10,
        };
    }

    private static string Shot(string flight, int count, int angle, string attack) =>
        $$"""{"BulletId":"bt_{{flight}}","Count":{{count}},"Angle":{{angle}},"Atk":"{{attack}}"}""";

    private static WeaponRow Default(int id, string name, int power) => new()
    {
        Id = id, Name = name, IsDefault = true, UnlockIndex = 999, Power = power, BasicData = Shot(name[3..], 1, 8, "1"),
        Price = OutOfReach, EnhanceCost = OutOfReach, EnhanceCostUp = 2, EpicUpgradeCost = int.MaxValue,
        SoulDmgUpgradeCost = OutOfReach, SoulCostUpgradeCost = OutOfReach, SoulUpgradeCostUp = 2,
        SoulDmgEnhanceCost = OutOfReach, SoulCostEnhanceCost = OutOfReach, SoulEnhanceCostUp = 2,
    };
}
