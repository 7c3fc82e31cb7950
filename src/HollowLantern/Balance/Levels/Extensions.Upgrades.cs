/*
 * Computes costs and values of upgrades, where the row's type decides whether a level multiplies,
 * divides or adds. GetValue and GetCost share Grow, while GetCostInt and GetCumulativeCost repeat
 * its three cases for whole prices and for sums. A change to one of them must be made in the
 * others, or single and summed prices drift apart.
 */
using static MasterData.MasterUpgradeValueType;

namespace HollowLantern;

/// <summary>What a level of an upgrade costs and gives. The cost at level L is the price of going from L to L + 1.</summary>
public static partial class Extensions
{
    public static LargeNumber GetValue(this MasterUpgrade row, int index, int level) =>
        Grow(row.ValueUpType, row.SafeGetValueList(index), row.SafeGetValueUpList(index), level);

    public static LargeNumber GetCost(this MasterUpgrade row, int level) =>
        Grow(row.CostUpType, C.ParseLargeNumberWithCache(row.Cost), row.CostUp, level);

    /// <summary>The price of those that are paid in whole gems.</summary>
    public static int GetCostInt(this MasterUpgrade row, int level)
    {
        C.TryParseInt(row.Cost, out var cost);
        var grown = row.CostUpType switch
        {
            Multiply => Math.Pow(row.CostUp, level) * cost,
            Divide => cost / Math.Pow(row.CostUp, level),
            _ => row.CostUp * level + cost,
        };
        // Math.Round takes a half to the even neighbour: cost 5 divided by 2 at level 1 is 2.5 and
        // becomes 2.
        return (int)Math.Round(grown);
    }

    /// <summary>The price of all levels from one to another, both included.</summary>
    public static LargeNumber GetCumulativeCost(this MasterUpgrade row, int from, int to)
    {
        // Has to match GetCost added up over the same levels: cost 10 that doubles, from 0 to 2,
        // is 10 + 20 + 40 = 70. Dividing by the growth is the same row with the reciprocal as its
        // ratio.
        var cost = C.ParseLargeNumberWithCache(row.Cost);
        LargeNumber growth = row.CostUp;
        return row.CostUpType switch
        {
            Multiply => MathUtil.GetGeometricCumulative(from, to, LargeNumber.Zero, cost, growth),
            Divide => MathUtil.GetGeometricCumulative(from, to, LargeNumber.Zero, cost, growth.Reciprocal()),
            _ => MathUtil.GetArithmeticCumulative(from, to, cost, growth),
        };
    }

    /// <summary>
    /// Level 0 gives the start in each case. With start 10, growth 2 and level 3, Multiply gives
    /// 80, Divide 1.25 and the rest, Percent included, 10 + 2 × 3 = 16.
    /// </summary>
    private static LargeNumber Grow(MasterUpgradeValueType type, LargeNumber start, LargeNumber growth, int level) => type switch
    {
        Multiply => start * growth.Pow(level),
        Divide => start / growth.Pow(level),
        _ => start + growth * level,
    };

    /// <summary>
    /// There is no start value: the result is a pure factor, 1 at level 0.
    /// </summary>
    public static LargeNumber GetValue(this MasterModeScience row, int index, int level) => new LargeNumber(row.SafeGetValueUp(index)).Pow(level);
    public static LargeNumber GetUpgradeCost(this MasterModeScience row, int level) => Growth.From(row.Cost, row.CostUp, level);

    public static LargeNumber GetValue(this MasterModeDimension row, int index, int level) => new LargeNumber(row.SafeGetValueUp(index)).Pow(level);
    public static LargeNumber GetUpgradeCost(this MasterModeDimension row, int level) => Growth.From(row.Cost, row.CostUp, level);
}
