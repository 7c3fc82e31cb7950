/*
 * Prices a weapon's enhancement in gold and its damage and cost improvements in soul, for one
 * level or a range. Single soul prices come from Growth and ranges from Sum, both fed with the
 * same columns. Those pairs of cost and growth must stay equal, or a range no longer costs what
 * its levels do.
 */
namespace HollowLantern;

/// <summary>What a weapon's levels cost, in gold and in soul.</summary>
public static partial class Extensions
{
    /// <summary>The gold for the next enhancement. Every so many levels the price makes a step of its own.</summary>
    public static LargeNumber GetEnhanceCost(this MasterWeapon row, int level)
    {
        var setting = M.Data.WeaponSetting;
        // Enhancement counts from level 1, which pays the bare cost; the soul prices below pay it
        // at level 0.
        var cost = Growth.From(row.EnhanceCost, row.EnhanceCostUp, level - 1);
        // With a unit of 100, levels 1 to 100 have no step and level 101 is the first to pay the
        // multiplier. A unit of zero turns the steps off and is kept out of the division.
        var steps = setting.EnhancePriceUnit > 0 ? (level - 1) / setting.EnhancePriceUnit : 0;
        return steps >= 1 ? cost * Growth.Factor(setting.EnhancePriceMultiplier, steps) : cost;
    }

    public static LargeNumber GetSoulDmgUpgradeCost(this MasterWeapon row, int level) => Growth.From(row.SoulDmgUpgradeCost, row.SoulUpgradeCostUp, level);
    public static LargeNumber GetSoulCostUpgradeCost(this MasterWeapon row, int level) => Growth.From(row.SoulCostUpgradeCost, row.SoulUpgradeCostUp, level);
    public static LargeNumber GetSoulDmgEnhanceCost(this MasterWeapon row, int level) => Growth.From(row.SoulDmgEnhanceCost, row.SoulEnhanceCostUp, level);
    public static LargeNumber GetSoulCostEnhanceCost(this MasterWeapon row, int level) => Growth.From(row.SoulCostEnhanceCost, row.SoulEnhanceCostUp, level);

    // All levels from one to another, both included.
    public static LargeNumber GetCumulativeSoulDmgUpgradeCost(this MasterWeapon row, int from, int to) => Sum(row.SoulDmgUpgradeCost, row.SoulUpgradeCostUp, from, to);
    public static LargeNumber GetCumulativeSoulCostUpgradeCost(this MasterWeapon row, int from, int to) => Sum(row.SoulCostUpgradeCost, row.SoulUpgradeCostUp, from, to);
    public static LargeNumber GetCumulativeSoulDmgEnhanceCost(this MasterWeapon row, int from, int to) => Sum(row.SoulDmgEnhanceCost, row.SoulEnhanceCostUp, from, to);
    public static LargeNumber GetCumulativeSoulCostEnhanceCost(this MasterWeapon row, int from, int to) => Sum(row.SoulCostEnhanceCost, row.SoulEnhanceCostUp, from, to);

    /// <summary>
    /// Cost 10 and growth 2 from level 1 to 3 make 20 + 40 + 80 = 140.
    /// </summary>
    private static LargeNumber Sum(string? cost, double growth, int from, int to) =>
        MathUtil.GetGeometricCumulative(from, to, LargeNumber.Zero, C.ParseLargeNumberWithCache(cost), growth);
}
