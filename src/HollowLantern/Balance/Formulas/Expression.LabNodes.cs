/*
 * Prices the upgrades of the science labs by id and level. Apart from the single unlock price,
 * each method looks up its master row and hands PriceNode the row, the code to report when it is
 * missing, the highest level and a function for the price at one level. PriceNode then fills the
 * price and the count of levels from the resource and the wished number. Nothing is paid or stored
 * here.
 */
namespace HollowLantern;

/// <summary>What the nodes of the science labs cost.</summary>
public static partial class Expression
{
    public static ResultCode InnovationUpgradeCost(
        int id, int level, UpgradeStatus? upgradeStatus, LargeNumber resource, int upgradeCount, out LargeNumber result, out int resultCount)
    {
        var row = M.Data.GetInnovation(id);
        // The lambda is static and captures nothing, so the row has to travel through PriceNode as
        // an argument.
        return PriceNode(row, ResultCode.NotFoundInnovation, level, row.MaxLevel, static (row, level) => row.GetInnovationUpgradeCost(level),
            resource, upgradeCount, out result, out resultCount);
    }

    /// <summary>
    /// The highest level comes from the lab's common setting, not from the row, so changing it
    /// there moves the limit of each devil order node.
    /// </summary>
    public static ResultCode DevilOrderUpgradeCost(
        int id, int level, UpgradeStatus? upgradeStatus, LargeNumber resource, int upgradeCount, out LargeNumber result, out int resultCount) =>
        PriceNode(M.Data.GetDevilOrder(id), ResultCode.NotFoundDevilOrder, level, M.Data.DevilOrderSetting.MaxUpgradeLevel,
            static (row, level) => row.GetDevilOrderUpgradeCost(level), resource, upgradeCount, out result, out resultCount);

    /// <summary>
    /// The targets have their own table, but a missing one gives the same NotFoundWarAI as a
    /// missing node in WarAIUpgradeCost; the code alone does not tell a caller which lookup failed.
    /// </summary>
    public static ResultCode WarAILearningTargetUnlockCost(
        int id, int level, UpgradeStatus? upgradeStatus, LargeNumber resource, int upgradeCount, out LargeNumber result, out int resultCount)
    {
        var row = M.Data.GetWarAILearning(id);
        return PriceNode(row, ResultCode.NotFoundWarAI, level, row.MaxLevel, static (row, level) => row.GetWarAITargetUpgradeCost(level),
            resource, upgradeCount, out result, out resultCount);
    }

    public static ResultCode WarAIUpgradeCost(
        int id, int level, UpgradeStatus? upgradeStatus, LargeNumber resource, int upgradeCount, out LargeNumber result, out int resultCount)
    {
        var row = M.Data.GetWarAI(id);
        return PriceNode(row, ResultCode.NotFoundWarAI, level, row.MaxLevel, static (row, level) => row.GetWarAIUpgradeCost(level),
            resource, upgradeCount, out result, out resultCount);
    }

    /// <summary>
    /// Golden powers share one highest level from the setting, while the nodes of
    /// GoldenCubeUpgradeCost each bring their own.
    /// </summary>
    public static ResultCode GoldenCubeGoldenPowerUpgradeCost(
        int id, int level, UpgradeStatus? upgradeStatus, LargeNumber resource, int upgradeCount, out LargeNumber result, out int resultCount) =>
        PriceNode(M.Data.GetGoldenCubePower(id), ResultCode.NotFoundGoldenCube, level, M.Data.GoldenCubeSetting.MaxGoldenPowerLevel,
            static (row, level) => row.GetGoldenCubeGoldenPowerUpgradeCost(level), resource, upgradeCount, out result, out resultCount);

    /// <summary>
    /// A one-time price, so there is no level or count. Success means only that the power exists:
    /// the resource is not compared with the price, which is left to the caller.
    /// </summary>
    public static ResultCode GoldenCubeGoldenPowerUnlockCost(int id, UpgradeStatus? upgradeStatus, LargeNumber resource, out LargeNumber result)
    {
        var isFound = M.Data.TryGetGoldenCubePower(id, out var row);
        // The price is text in the master data and becomes a number here. It is read before the
        // result is chosen because the out value must be set on both ways.
        result = C.ParseLargeNumberWithCache(row.UnlockCost);
        return isFound ? ResultCode.Success : ResultCode.NotFoundGoldenCube;
    }

    public static ResultCode GoldenCubeUpgradeCost(
        int id, int level, UpgradeStatus? upgradeStatus, LargeNumber resource, int upgradeCount, out LargeNumber result, out int resultCount)
    {
        var row = M.Data.GetGoldenCube(id);
        return PriceNode(row, ResultCode.NotFoundGoldenCube, level, row.MaxLevel, static (row, level) => row.GetGoldenCubeUpgradeCost(level),
            resource, upgradeCount, out result, out resultCount);
    }
}
