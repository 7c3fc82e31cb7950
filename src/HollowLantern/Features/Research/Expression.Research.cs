using static MasterData.MasterUpgradeType;

namespace HollowLantern;

/// <summary>Research, epic upgrades, ranks and prestige.</summary>
public static partial class Expression
{
    public static ResultCode ResearchCost(
        int id, int level, UpgradeStatus? upgradeStatus, LargeNumber resource, int upgradeCount, out LargeNumber result, out int resultCount)
    {
        if (!M.Data.TryGetUpgrade(id, out var row)) return Missing(ResultCode.NotFoundUpgrade, out result, out resultCount);
        PriceSum(row, level, row.MaxLevel - level, Bonus(upgradeStatus, ResearchCostDown),
            static (row, from, to) => row.GetCumulativeCost(from, to), static (row, level) => row.GetCost(level), resource, upgradeCount, out result, out resultCount);
        return ResultCode.Success;
    }

    /// <summary>The price of finishing all research of a tier, and how many levels that is.</summary>
    public static ResultCode ResearchAssistCost(
        UserData.IReadOnlyGameData? gameData, int tier, UpgradeStatus? upgradeStatus, out LargeNumber result, out int resultCount)
    {
        (result, resultCount) = (LargeNumber.Zero, 0);
        if (gameData is null) return ResultCode.InstanceError;
        foreach (var row in M.Data.UpgradeList)
        {
            if (row.Tier != tier || row.IsTierBasic || C.GetDataIdType(row.Id) != DataIdType.Research) continue;
            var level = gameData.GetResearchData(row.Id).Level;
            if (level >= row.MaxLevel) continue;
            result += ResearchRestCost(row, level, upgradeStatus);
            resultCount += row.MaxLevel - level;
        }
        return ResultCode.Success;
    }

    /// <summary>The price of all levels that are left.</summary>
    public static LargeNumber ResearchRestCost(MasterUpgrade row, int level, UpgradeStatus? upgradeStatus) =>
        level >= row.MaxLevel ? LargeNumber.Zero : Rounded(row.GetCumulativeCost(level, row.MaxLevel - 1) * Bonus(upgradeStatus, ResearchCostDown));

    /// <summary>In gems.</summary>
    public static ResultCode EpicUpgradeCost(int id, int level, out int result)
    {
        var isFound = M.Data.TryGetUpgrade(id, out var row);
        result = isFound ? row.GetCostInt(level) : 0;
        return isFound ? ResultCode.Success : ResultCode.NotFoundUpgrade;
    }

    /// <summary>The power that a rank asks for.</summary>
    public static ResultCode RankUpPower(int rank, UpgradeStatus? upgradeStatus, out LargeNumber result)
    {
        var isFound = M.Data.TryGetRank(rank, out var row);
        result = isFound ? Rounded(C.ParseLargeNumberWithCache(row.Power) * Bonus(upgradeStatus, RankPowerDown)) : LargeNumber.Zero;
        return isFound ? ResultCode.Success : ResultCode.NotFoundRank;
    }

    /// <summary>The soul that a prestige pays for power; too little power pays none.</summary>
    public static void PrestigeSoul(LargeNumber power, UpgradeStatus? upgradeStatus, out LargeNumber result) =>
        result = Rounded(power / M.Data.PrestigeSetting.SoulDivider * Bonus(upgradeStatus, PrestigeBonus), LargeNumber.Zero);
}
