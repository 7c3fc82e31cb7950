/*
 * Works out what cards, beasts, buffs, drop controls, artifacts and gears give, from their master
 * rows. The first four grow by a formula with the level, while artifacts and gears read a fixed
 * column for each grade. The slot bonuses in Expression add up those grade values. Each formula
 * treats low levels in its own way, so they can't be swapped for one another.
 */
using static MasterData.MasterExtendedGradeType;

namespace HollowLantern;

/// <summary>What cards, beasts, artifacts, gears and buffs give at a level or of a grade.</summary>
public static partial class Extensions
{
    /// <summary>
    /// Level 1 gives the bare value, since both parts count level - 1. With value 10, factor 1.1
    /// and addend 2, level 3 gives 10 × 1.21 + 2 × 2 = 16.1.
    /// </summary>
    public static double GetValue(this MasterCard row, int index, int level) => level < 1 ? 0.0 : Growth.Bounded(
        row.SafeGetValueList(index) * Math.Pow(row.SafeGetValueUpMulList(index), level - 1) + row.SafeGetValueUpAddList(index) * (level - 1));

    /// <summary>
    /// Unlike a card, a beast gets its raise from level 1 on: value 10 and raise 2 give 12 at level
    /// 1 and 16 at level 3.
    /// </summary>
    public static double GetValue(this MasterDivineBeast row, int index, int level) =>
        level < 1 ? 0.0 : row.SafeGetValueList(index) + row.SafeGetValueUpList(index) * level;

    /// <summary>
    /// Levels 0 and 1 both give the bare value.
    /// </summary>
    public static double GetValue(this MasterSpecialBuff row, int level) => row.Value + row.ValueUp * Math.Max(level - 1, 0);
    /// <summary>
    /// Level 0 gives 1.0, so a drop that the player hasn't set keeps the weight 1 in GetWeight.
    /// </summary>
    public static double GetValue(this MasterDropControl row, int controlLevel) => row.Value * controlLevel + 1.0;

    /// <summary>How often the player lets it drop beside the others; his upgrade only says how far he may go.</summary>
    public static decimal GetWeight(this MasterDropControl row, UserData.IReadOnlyGameData data) =>
        (decimal)row.GetValue(data.DropControlValues.GetValueOrDefault(row.Id));

    /// <summary>
    /// A grade without a column gives 0.0 instead of failing, and so adds nothing to a cube's main
    /// value.
    /// </summary>
    public static double GetValue(this MasterArtifact row, MasterExtendedGradeType grade) => grade switch
    {
        Common => row.ValueCommon,
        Superior => row.ValueSuperior,
        Rare => row.ValueRare,
        Heroic => row.ValueHeroic,
        HeroicPlus => row.ValueHeroicPlus,
        Epic => row.ValueEpic,
        EpicPlus => row.ValueEpicPlus,
        Legendary => row.ValueLegend,
        LegendaryPlus => row.ValueLegendPlus,
        LegendaryPlus2 => row.ValueLegendPlus2,
        Mystic => row.ValueMystic,
        MysticPlus => row.ValueMysticPlus,
        MysticPlus2 => row.ValueMysticPlus2,
        _ => 0.0,
    };

    /// <summary>A gear raises several stats, each with a value of its own.</summary>
    public static double GetValue(this MasterDimensionalGear row, MasterExtendedGradeType grade, int index) => grade switch
    {
        Rare => row.SafeGetValueRare(index),
        Heroic => row.SafeGetValueHeroic(index),
        HeroicPlus => row.SafeGetValueHeroicPlus(index),
        Epic => row.SafeGetValueEpic(index),
        EpicPlus => row.SafeGetValueEpicPlus(index),
        Legendary => row.SafeGetValueLegend(index),
        LegendaryPlus => row.SafeGetValueLegendPlus(index),
        LegendaryPlus2 => row.SafeGetValueLegendPlus2(index),
        Mystic => row.SafeGetValueMystic(index),
        MysticPlus => row.SafeGetValueMysticPlus(index),
        MysticPlus2 => row.SafeGetValueMysticPlus2(index),
        _ => 0.0,
    };
}
