/*
 * Fills the card table and two tables of level costs. The lists name only the cards and their
 * stats; the numbers come from Strength by grade, from Parts by stat and from the share for cards
 * with two stats. Add goes through the lists from Common to Mystic, then the ultimate cards, and
 * afterwards writes the costs with Count and Books.
 */
using MasterData;
using static MasterData.MasterStandardGradeType;
using static MasterData.MasterUpgradeType;

namespace Balance;

/// <summary>The cards, grade by grade, and what their levels take.</summary>
public static class Cards
{
    /// <summary>
    /// The number of rows in both cost tables.
    /// </summary>
    private const int Levels = 20;

    /// <summary>Percent at level 1 and for each further level.</summary>
    private static readonly Dictionary<MasterStandardGradeType, (double First, double Up)> Strength = new()
    {
        [Common] = (4, 0.8), [Superior] = (6, 1.2), [Rare] = (10, 2), [Heroic] = (18, 4), [Epic] = (30, 7), [Legendary] = (50, 14), [Mystic] = (100, 40),
    };

    /// <summary>Stats that would run away with the strength of the others: speed and size count several times over.</summary>
    private static readonly Dictionary<MasterUpgradeType, double> Parts = new()
    {
        [AllWeaponSpd] = 0.15, [BulletSpd] = 0.15, [BulletDuration] = 0.15, [BulletSize] = 0.05, [DefaultWeaponSpd] = 0.3, [CriDmg] = 0.4, [SuperCriDmg] = 0.4,
        [WeaponEnhanceBonus] = 0.25, [DiamondBrickChance] = 0.4, [RuneChance] = 0.5, [PrestigeBonus] = 0.5, [MiningSpeed] = 0.4,
    };

    /// <summary>
    /// Names stand without the prefix card_, which Add puts in front. The order in the lists
    /// becomes the order of Sort.
    /// </summary>
    private static readonly (string Name, MasterUpgradeType[] Stats)[] CommonCards =
    [
        ("paper_fan", [AllWeaponDmg]), ("tin_whistle", [Gold]), ("clay_cup", [Power]), ("straw_broom", [MiningSpeed]),
        ("wooden_dice", [GoldBrickChance]), ("tallow_candle", [DefaultWeaponDmg]), ("candy_apple", [DefaultBulletMax]), ("red_balloon", [BulletSpd]),
        ("rope_ladder", [AllWeaponDmg]), ("lost_key", [Gold]), ("rain_barrel", [Power]), ("little_flag", [RuneChance]),
    ];

    /// <summary>
    /// A stat with a small part gives small numbers: moth_wing starts at 6 * 0.15 = 0.9, where
    /// toy_knight starts at the full 6.
    /// </summary>
    private static readonly (string Name, MasterUpgradeType[] Stats)[] SuperiorCards =
    [
        ("tea_kettle", [Power]), ("street_fiddle", [Gold]), ("toy_knight", [AllWeaponDmg]), ("harbour_anchor", [DefaultBulletRegen]),
        ("little_boat", [MiningSpeed]), ("night_tulip", [CriDmg]), ("fox_mask", [AllWeaponDmg]), ("moth_wing", [AllWeaponSpd]),
        ("popcorn_sack", [Gold]), ("snow_globe", [BulletDuration]), ("old_scroll", [RuneChance]), ("garden_gate", [Power]),
    ];

    /// <summary>
    /// The smallest part, 0.05 for BulletSize, leaves iron_shield 0.5 at first and 0.1 for each
    /// further level.
    /// </summary>
    private static readonly (string Name, MasterUpgradeType[] Stats)[] RareCards =
    [
        ("silver_trumpet", [Gold]), ("iron_shield", [BulletSize]), ("star_map", [Power]), ("moon_mirror", [CriDmg]),
        ("sand_hourglass", [MiningSpeed]), ("storm_kite", [AllWeaponDmg]), ("ink_quill", [SciencePoint]), ("copper_compass", [GoldBrickChance]),
        ("brass_gear", [DefaultWeaponSpd]), ("lucky_clover", [DiamondBrickChance]), ("harbour_lighthouse", [AllWeaponDmg]), ("wishing_well", [Gold]),
    ];

    private static readonly (string Name, MasterUpgradeType[] Stats)[] HeroicCards =
    [
        ("ember_crown", [AllWeaponDmg]), ("tide_necklace", [Gold]), ("thunder_violin", [Power]), ("giant_hammer", [WeaponEnhanceBonus]),
        ("crystal_flask", [SciencePoint]), ("night_butterfly", [AllWeaponSpd]), ("golden_corn", [Gold, MiningSpeed]), ("ghost_ship", [PrestigeBonus]),
        ("winter_snowflake", [CriDmg]), ("bronze_bell", [AllWeaponDmg, DefaultWeaponDmg]),
    ];

    private static readonly (string Name, MasterUpgradeType[] Stats)[] EpicCards =
    [
        ("phoenix_feather", [AllWeaponDmg]), ("sunken_treasure", [Gold]), ("titan_arm", [Power]), ("oracle_eye", [CriDmg, SuperCriDmg]),
        ("soul_candle", [PrestigeBonus]), ("world_tree", [Ether]), ("star_telescope", [SciencePoint]), ("dragon_sword", [AllWeaponDmg, Power]),
    ];

    /// <summary>
    /// Two stats at 0.7 each make 1.4 in all, so such a card gives more in sum: moon_castle starts
    /// at 35 and 35 instead of a single 50.
    /// </summary>
    private static readonly (string Name, MasterUpgradeType[] Stats)[] LegendaryCards =
    [
        ("festival_heart", [AllWeaponDmg, Gold]), ("eternal_flame", [AllWeaponDmg, CriDmg]), ("moon_castle", [Gold, Power]),
        ("golden_hourglass", [AllWeaponSpd, MiningSpeed]), ("wishing_star", [Power, PrestigeBonus]), ("endless_book", [SciencePoint, Ether]),
    ];

    /// <summary>
    /// DStone has no entry in Parts and therefore counts in full, 100 at first and 40 for each
    /// further level.
    /// </summary>
    private static readonly (string Name, MasterUpgradeType[] Stats)[] MysticCards =
    [
        ("first_dawn", [AllWeaponDmg]), ("last_star", [Gold]), ("silent_bell", [Power]),
        ("crimson_moon", [PrestigeBonus]), ("endless_knot", [SciencePoint]), ("hidden_door", [DStone]),
    ];

    /// <summary>Given, never drawn, and without a highest level.</summary>
    private static readonly (string Name, MasterUpgradeType[] Stats)[] UltimateCards =
    [
        ("golden_spirit", [Gold]), ("founder_medal", [AllWeaponDmg]), ("champion_trophy", [Power]), ("traveller_backpack", [MiningSpeed]),
    ];

    public static void Add(MasterTables tables)
    {
        // Adds one list of cards under one grade. The grade must have an entry in Strength, or the
        // lookup throws.
        void Cards((string Name, MasterUpgradeType[] Stats)[] cards, MasterStandardGradeType grade, bool isUltimate = false)
        {
            var (first, up) = Strength[grade];
            foreach (var (name, stats) in cards)
            {
                // A card with two stats gives a little less of each.
                var share = stats.Length > 1 ? 0.7 : 1;
                // Used for both the first value and the growth, so the two keep the same
                // proportion. For golden_corn, Heroic with two stats, 18 becomes 18 * 0.7 = 12.6
                // for Gold and 18 * 0.7 * 0.4 = 5.04 for MiningSpeed.
                List<double> Values(double value) => [.. stats.Select(stat => Math.Round(value * share * Parts.GetValueOrDefault(stat, 1), 2))];
                // Read before the row is added, so the numbers run on from one list to the next.
                var number = tables.Card.Count + 1;
                // The type list and the three value lists belong together by position: each needs
                // one entry for each stat, in the same order. The factor of 1.0 leaves growth to
                // the added values alone.
                tables.Card.Add(new()
                {
                    Id = tables.Card.IdOf("card_" + name, 6001), Name = "card_" + name, Sort = number, Grade = grade, IsUltimate = isUltimate, TypeList = [.. stats],
                    ValueType = MasterUpgradeValueType.Percent, ValueList = Values(first), ValueUpAddList = Values(up), ValueUpMulList = [.. stats.Select(_ => 1.0)],
                });
            }
        }

        // The order of these calls sets Sort: a card added to one list moves all the cards after
        // it by one.
        Cards(CommonCards, Common);
        Cards(SuperiorCards, Superior);
        Cards(RareCards, Rare);
        Cards(HeroicCards, Heroic);
        Cards(EpicCards, Epic);
        Cards(LegendaryCards, Legendary);
        Cards(MysticCards, Mystic);
        // Ultimate cards borrow the grade Legendary and with it its strength, 50 and 14; only the
        // flag tells them apart.
        Cards(UltimateCards, Legendary, isUltimate: true);

        for (var level = 1; level <= Levels; level++)
        {
            // Higher grades grow by smaller factors, so they ask for fewer copies but for more
            // books. The mystic costs rise evenly: the mold from 10 at level 1 to 105 at level 20.
            tables.CardLevel.Add(new()
            {
                Level = level, CountNormal = Count(level, 1.46), CountHeroic = Count(level, 1.37), CountEpic = Count(level, 1.31), CountLegendary = Count(level, 1.24),
                SpellBookNormal = Books(level, 8), SpellBookHeroic = Books(level, 18), SpellBookEpic = Books(level, 40), SpellBookLegenday = Books(level, 100),
                MysticMold = 5 + 5 * level, MysticToken = 2 * level, MysticPrismCard = level,
            });
            // Here the copies simply equal the level, whatever the grade, while the books start
            // higher than in the table above.
            tables.UltimateCardLevel.Add(new()
            {
                Level = level, CountNormal = level, CountHeroic = level, CountEpic = level, CountLegendary = level,
                SpellBookNormal = Books(level, 10), SpellBookHeroic = Books(level, 30), SpellBookEpic = Books(level, 80), SpellBookLegenday = Books(level, 200),
            });
        }
    }

    /// <summary>
    /// The power is 1 or less up to level 3, and Max keeps the count at 1 there instead of letting
    /// the cast cut it to 0. At level 10 the factor 1.46 reaches about 14.1 before rounding.
    /// </summary>
    private static int Count(int level, double factor) => (int)Curve.Round(Math.Max(1, Math.Pow(factor, level - 3)), 2).ToDouble();

    /// <summary>
    /// Level 1 has zero steps of growth, so first is the starting point of the curve; the cast
    /// drops any fraction.
    /// </summary>
    private static int Books(int level, int first) => (int)Curve.Grow(first, 1.4, level - 1).ToDouble();
}
