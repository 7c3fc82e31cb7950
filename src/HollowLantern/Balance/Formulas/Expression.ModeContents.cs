/*
 * Prices the upgrades of the dive's science and dimension. Nodes are looked up by id and priced by
 * PriceNode, as in the labs. Production levels have no row: they are told apart by the resource
 * that pays for them, and their two overloads work together, the longer one passing the shorter to
 * PriceLevels as the price of a single level.
 */
using static MasterData.MasterElementType;

namespace HollowLantern;

/// <summary>The dive's own science and dimension.</summary>
public static partial class Expression
{
    /// <summary>
    /// Production has no master row to name its highest level, so this limit is handed to
    /// PriceLevels instead.
    /// </summary>
    private const int LastProductionLevel = 999;

    public static ResultCode ModeContentScienceUpgradeCost(
        int id, int level, UpgradeStatus? upgradeStatus, LargeNumber resource, int upgradeCount, out LargeNumber result, out int resultCount)
    {
        var row = M.Data.GetModeScience(id);
        return PriceNode(row, ResultCode.NotFoundModeScience, level, row.MaxLevel, static (row, level) => row.GetUpgradeCost(level),
            resource, upgradeCount, out result, out resultCount);
    }

    public static ResultCode ModeContentDimensionUpgradeCost(
        int id, int level, UpgradeStatus? upgradeStatus, LargeNumber resource, int upgradeCount, out LargeNumber result, out int resultCount)
    {
        var row = M.Data.GetModeDimension(id);
        return PriceNode(row, ResultCode.NotFoundModeDimension, level, row.MaxLevel, static (row, level) => row.GetUpgradeCost(level),
            resource, upgradeCount, out result, out resultCount);
    }

    /// <summary>The price of levels of production that are paid in a resource.</summary>
    public static ResultCode ModeContentSciencePointProductionUpgradeCost(
        MasterElementType type, int level, UpgradeStatus? upgradeStatus, LargeNumber resource, int upgradeCount, out LargeNumber result, out int resultCount)
    {
        PriceLevels(type, level, LastProductionLevel, static (type, level) =>
        {
            // Four arguments choose the overload for a single level, so this does not call itself.
            // That overload does not read the upgrade status, and so null changes no price.
            ModeContentSciencePointProductionUpgradeCost(type, level, null, out var cost);
            return cost;
        }, resource, upgradeCount, out result, out resultCount);
        // There is no id that could be missing, so the code is Success whatever the resource; what
        // came of the request is told by result and resultCount.
        return ResultCode.Success;
    }

    /// <summary>The price of the next one.</summary>
    public static void ModeContentSciencePointProductionUpgradeCost(MasterElementType type, int level, UpgradeStatus? upgradeStatus, out LargeNumber result)
    {
        var s = M.Data.ModeContentScienceSetting;
        // Science points grow by a plain power, the other three by a bent curve. With a factor of
        // 1.5, level 0 costs PointUpgradeScienceCost itself and level 2 costs 2.25 times that.
        // Other types cost zero, which the overload above passes on without an error.
        result = type switch
        {
            Gold => Growth.Bent(s.PointUpgradeGoldCost, s.PointUpgradeGoldCostUp, s.PointUpgradeGoldCostUpPow, level),
            Power => Growth.Bent(s.PointUpgradePowerCost, s.PointUpgradePowerCostUp, s.PointUpgradePowerCostUpPow, level),
            Soul => Growth.Bent(s.PointUpgradeSoulCost, s.PointUpgradeSoulCostUp, s.PointUpgradeSoulCostUpPow, level),
            SciencePoint => s.PointUpgradeScienceCost * new LargeNumber(s.PointUpgradeScienceCostUp).Pow(level),
            _ => LargeNumber.Zero,
        };
    }
}
