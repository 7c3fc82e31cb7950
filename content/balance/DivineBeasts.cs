using MasterData;
using static MasterData.MasterUpgradeType;
using static MasterData.MasterUpgradeValueType;

namespace Balance;

/// <summary>The divine beasts: one lives on every fifth field.</summary>
public static class DivineBeasts
{
    private const int Levels = 10, FirstField = 8, Apart = 5;

    /// <param name="Stats">What it raises, by so many percent a level.</param>
    /// <param name="Third">One more stat from exceed level 3 on, <paramref name="Fifth"/> from 5 on.</param>
    private sealed record Beast(string Name, MasterUpgradeType[] Stats, double Percent, MasterUpgradeType Third, MasterUpgradeType Fifth);

    private static readonly Beast[] Beasts =
    [
        new("harbour_cat", [Gold], 6, MiningSpeed, Gold),
        new("lantern_fox", [AllWeaponDmg], 6, CriDmg, AllWeaponDmg),
        new("moon_rabbit", [Power], 6, PrestigeBonus, Power),
        new("river_koi", [MiningSpeed, Gold], 4, RuneChance, Gold),
        new("honey_bee", [AllWeaponDmg, DefaultWeaponDmg], 4, WeaponEnhanceBonus, AllWeaponDmg),
        new("bell_turtle", [Power, RuneChance], 4, GoldBrickChance, Power),
        new("snow_owl", [SciencePoint], 5, SciencePoint, AllWeaponDmg),
        new("thunder_ram", [AllWeaponDmg], 5, SuperCriDmg, AllWeaponDmg),
        new("pearl_dolphin", [Gold], 5, MiningSpeed, Gold),
        new("silk_moth", [PrestigeBonus], 5, Ether, PrestigeBonus),
        new("night_wolf", [AllWeaponDmg, CriDmg], 4, CriDmg, AllWeaponDmg),
        new("star_elephant", [Power, SciencePoint], 4, SciencePoint, Power),
        new("sun_lion", [Gold, AllWeaponDmg], 4, Tachyon, Gold),
        new("dream_dragon", [AllWeaponDmg, Power, Gold], 4, DStone, AllWeaponDmg),
    ];

    /// <summary>The first level of the first and of the last beast is for who gets on so many fields beyond its own. Late players are strong when a field opens.</summary>
    private const double FirstHead = 1, LastHead = 2.5;

    /// <summary>The last levels of the first and of the last beast are for who fights on these fields: that is after four months and after a year.</summary>
    private const double FirstEnd = 50, LastEnd = 79;

    /// <summary>The bricks of the last level are tougher than those of the first one by ten to this power, raised to the beast's own.</summary>
    private const double Climb = 10;

    /// <summary>The higher a level, the larger the step to it.</summary>
    private const double Bend = 1.3;

    /// <summary>A hunter has a minute for one board, not some seconds, and comes with all that makes bricks weaker.</summary>
    private const double Toughness = 115;

    public static void Add(MasterTables tables)
    {
        foreach (var (i, beast) in Beasts.Index())
        {
            var (field, way) = (FirstField + Apart * i, i / (Beasts.Length - 1.0));
            var (first, last) = (Digits(field + double.Lerp(FirstHead, LastHead, way * way)), Digits(double.Lerp(FirstEnd, LastEnd, way)));
            tables.DivineBeast.Add(new()
            {
                Id = tables.DivineBeast.IdOf("beast_" + beast.Name, 9001), Name = "beast_" + beast.Name, Field = field, ValueType = Percent,
                TypeList = [.. beast.Stats], ValueList = [.. beast.Stats.Select(_ => 0.0)], ValueUpList = [.. beast.Stats.Select(stat => stat == MiningSpeed ? beast.Percent / 8 : beast.Percent)],
                HpMultiplier = Curve.Round(RankLadder.Number(first - RankLadder.Hp(field)) * Toughness), HpLevelPow = Math.Round((last - first) / Climb, 3),
                Rune = 6 + 2 * i, SpellBook = 4 + i, ExBonus = [1.2, 1.5, 1.9, 2.4, 3],
                Ex3Type = beast.Third, Ex3ValueType = Percent, Ex3Value = 25, Ex5Type = beast.Fifth, Ex5ValueType = Percent, Ex5Value = 100,
                BattleHp = Curve.Grow(600, 1.5, i), BattleAtk = Curve.Grow(50, 1.45, i),
            });
        }

        for (var level = 1; level <= Levels; level++)
        {
            tables.DivineBeastLevel.Add(new()
            {
                Level = level, TracePiece = 3 + level, Rune = level, SpellBook = 0.5 * level,
                Hp = Curve.Round(RankLadder.Number(Climb * Math.Pow((level - 1.0) / (Levels - 1), Bend)), 4),
                BattleHp = Math.Round(Math.Pow(1.35, level - 1), 2), BattleAtk = Math.Round(Math.Pow(1.3, level - 1), 2),
            });
        }

        tables.DivineBeastSetting = new()
        {
            CatchTime = 60, HpRatio = 0.5, ExMax = 5, ExPoint = [100, 200, 400, 800, 1500], ExPointChargeBlessing = 10, ExPointChargeRuinShard = 20,
            // The stones by exceed level: the first three levels take stars instead.
            ExStar = [1, 2, 3], ExRuinStone = [1, 1, 1, 3, 5], ExBattleBonus = 1.5, Ex4BattleBonus = 1.1,
        };
    }

    /// <summary>Digits of the hit points between two fields.</summary>
    private static double Digits(double field)
    {
        var before = (int)field;
        return double.Lerp(RankLadder.Hp(before), RankLadder.Hp(before + 1), field - before);
    }
}
