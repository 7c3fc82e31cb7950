using MasterData;
using QuenAsset;
using static MasterData.MasterUpgradeType;
using static MasterData.MasterUpgradeValueType;

namespace Balance;

/// <summary>The divine beasts: one lives on every fifth field.</summary>
public static class DivineBeasts
{
    private const int Levels = 10, FirstField = 8, Distance = 5;

    /// <param name="Stats">What it raises, by so many percent a level.</param>
    /// <param name="Third">One more stat from exceed level 3 on, <paramref name="Fifth"/> from 5 on.</param>
    private sealed record Beast(string Name, MasterUpgradeType[] Stats, double Percent, MasterUpgradeType Third, MasterUpgradeType Fifth);

    private static readonly Beast[] Beasts =
    [
        new("harbour_cat", [Gold], 10, MiningSpeed, Gold),
        new("lantern_fox", [AllWeaponDmg], 10, CriDmg, AllWeaponDmg),
        new("moon_rabbit", [Power], 10, PrestigeBonus, Power),
        new("river_koi", [MiningSpeed, Gold], 8, RuneChance, Gold),
        new("honey_bee", [AllWeaponDmg, DefaultWeaponDmg], 9, WeaponEnhanceBonus, AllWeaponDmg),
        new("bell_turtle", [Power, RuneChance], 9, GoldBrickChance, Power),
        new("snow_owl", [SciencePoint], 12, SciencePoint, AllWeaponDmg),
        new("thunder_ram", [AllWeaponDmg], 16, SuperCriDmg, AllWeaponDmg),
        new("pearl_dolphin", [Gold], 18, MiningSpeed, Gold),
        new("silk_moth", [PrestigeBonus], 10, Ether, PrestigeBonus),
        new("night_wolf", [AllWeaponDmg, CriDmg], 12, CriDmg, AllWeaponDmg),
        new("star_elephant", [Power, SciencePoint], 16, SciencePoint, Power),
        new("sun_lion", [Gold, AllWeaponDmg], 18, Tachyon, Gold),
        new("dream_dragon", [AllWeaponDmg, Power, Gold], 20, DStone, AllWeaponDmg),
    ];

    /// <summary>A beast can be beaten by who gets on so many fields beyond its own, and each level by who comes that much farther.</summary>
    private const int Head = 6, Climb = 7;

    /// <summary>How much harder the bricks are after these fields, on the first ones: ten to this power.</summary>
    private const double ClimbLog = 2;

    public static void Add(MasterTables tables)
    {
        foreach (var (i, beast) in Beasts.Index())
        {
            var field = FirstField + Distance * i;
            var first = Strength(field, Head);
            tables.DivineBeast.Add(new()
            {
                Id = 9001 + i, Name = "beast_" + beast.Name, Field = field, ValueType = Percent,
                TypeList = [.. beast.Stats], ValueList = [.. beast.Stats.Select(_ => 0.0)], ValueUpList = [.. beast.Stats.Select(stat => stat == MiningSpeed ? beast.Percent / 8 : beast.Percent)],
                HpMultiplier = 0.2 * first, HpLevelPow = Math.Round(Math.Log10((Strength(field, Head + Climb) / first).ToDouble()) / ClimbLog, 3), Rune = 10 + 3 * i, SpellBook = 4 + i, ExBonus = [1.2, 1.5, 1.9, 2.4, 3],
                Ex3Type = beast.Third, Ex3ValueType = Percent, Ex3Value = 25, Ex5Type = beast.Fifth, Ex5ValueType = Percent, Ex5Value = 100,
                BattleHp = Curve.Grow(600, 1.5, i), BattleAtk = Curve.Grow(50, 1.45, i),
            });
        }

        for (var level = 1; level <= Levels; level++)
        {
            tables.DivineBeastLevel.Add(new()
            {
                Level = level, TracePiece = 3 + 3 * level, Rune = level * (level + 1) / 2.0, SpellBook = level * (level + 1) / 2.0,
                Hp = Curve.Grow(1, Math.Pow(10, ClimbLog), level - 1), BattleHp = Math.Round(Math.Pow(1.35, level - 1), 2), BattleAtk = Math.Round(Math.Pow(1.3, level - 1), 2),
            });
        }

        tables.DivineBeastSetting = new()
        {
            CatchTime = 60, HpRatio = 0.5, ExMax = 5, ExPoint = [100, 200, 400, 800, 1500], ExPointChargeBlessing = 10, ExPointChargeRuinShard = 20,
            // The stones by exceed level: the first three levels take stars instead.
            ExStar = [1, 2, 3], ExRuinStone = [1, 1, 1, 3, 5], ExBattleBonus = 1.5, Ex4BattleBonus = 1.1,
        };
    }

    /// <summary>How much harder bricks are some fields farther. Behind the last field it goes on as before it.</summary>
    private static LargeNumber Strength(int field, int farther)
    {
        var last = Math.Min(field + farther, Fields.Count);
        var step = Fields.Hp(Fields.Count) / Fields.Hp(Fields.Count - 1);
        return Fields.Hp(last) / Fields.Hp(field) * step.Pow(field + farther - last);
    }
}
