/*
 * Prices levels of revelations, quantum upgrades, network hubs and ash upgrades, and gives their
 * values and that of a destiny. Costs grow geometrically with the level. Values follow different
 * curves: some rise by a fixed amount, others are powers.
 */
namespace HollowLantern;

/// <summary>What a level in the late dimensions costs and gives.</summary>
public static partial class Extensions
{
    /// <summary>Nodes further out are dearer. Each is paid in miracle crystals or in revelation light.</summary>
    public static LargeNumber GetCost(this MasterRevelation row, int level)
    {
        var setting = M.Data.OracleSetting;
        // Cost and both growths are picked together, as they belong to one currency.
        var (cost, growth, ringGrowth) = row.IsMiracleCrystalCost
            ? (setting.RevelationMiracleCrystalCost, setting.RevelationMiracleCrystalCostUp, setting.RevelationMiracleCrystalCostUpCircle)
            : (setting.RevelationCost, setting.RevelationCostUp, setting.RevelationCostUpCircle);
        // Level 0 on circle 1 leaves both powers at 1. With cost 100, growth 2, ring growth 3 and
        // multiplier 1, level 2 on circle 2 costs 100 × 4 × 3 = 1200.
        return cost * new LargeNumber(growth).Pow(level) * new LargeNumber(ringGrowth).Pow(row.Circle - 1) * C.ParseLargeNumberWithCache(row.CostMultiplier);
    }

    public static LargeNumber GetValue(this MasterRevelation row, int level) => new LargeNumber(row.Value) * level;
    /// <summary>
    /// The row gives the exponent here, the intensity the base.
    /// </summary>
    public static LargeNumber GetValue(this MasterDestiny row, LargeNumber destinyIntensity) => destinyIntensity.Pow(row.Pow);

    public static LargeNumber GetCost(this MasterQuantumUpgrade row, int level) => Growth.From(row.Cost, row.CostUp, level);
    /// <summary>
    /// A factor: level 0 gives 1 and changes nothing.
    /// </summary>
    public static LargeNumber GetValue(this MasterQuantumUpgrade row, int index, int level) => new LargeNumber(row.SafeGetValueUp(index)).Pow(level);

    public static LargeNumber GetCost(this MasterNetworkHub row, int level) => Growth.From(row.Cost, row.CostUp, level);
    /// <summary>
    /// Level 0 already gives the base value, unlike an ash bonus, which starts at zero.
    /// </summary>
    public static LargeNumber GetValue(this MasterNetworkHub row, int level) => new LargeNumber(row.Value) + new LargeNumber(row.ValueUp) * level;

    public static LargeNumber GetCost(this MasterAshUpgrade row, int level) => Growth.From(row.Cost, row.CostUp, level);
    public static LargeNumber GetBonus(this MasterAshUpgrade row, int level) => row.Bonus * level;
}
