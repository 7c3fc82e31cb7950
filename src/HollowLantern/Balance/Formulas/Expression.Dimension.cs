namespace HollowLantern;

/// <summary>The dimension warp, the oracle, the nexus and ragnarok.</summary>
public static partial class Expression
{
    /// <summary>The dimension stones from one dimension to another.</summary>
    public static void DimensionWarpCost(int start, int target, out LargeNumber result)
    {
        result = LargeNumber.Zero;
        for (var dimension = start; dimension < target; dimension++)
        {
            result += Growth.From(M.Data.DimensionWarpSetting.DStoneCost, M.Data.DimensionWarpSetting.DStoneCostMultiply, dimension - 1);
        }
    }

    public static void RevelationLightCreationAmount(int revelationUpgradeTotalLevel, UpgradeStatus? upgradeStatus, out LargeNumber result) =>
        result = Math.Max(revelationUpgradeTotalLevel, 0) * Bonus(upgradeStatus, MasterUpgradeType.RevelationLight);

    /// <summary>The destiny energy of a second, from what the player holds.</summary>
    public static void DestinyEnergy(LargeNumber miracleCrystal, LargeNumber revelationLight, UpgradeStatus? upgradeStatus, out LargeNumber result) =>
        result = miracleCrystal * revelationLight * Bonus(upgradeStatus, MasterUpgradeType.DestinyEnergy);

    public static void DestinyRankExp(int rank, out LargeNumber result) =>
        result = rank < 1 ? LargeNumber.Zero : Growth.From(M.Data.OracleSetting.DestinyRankExp, M.Data.OracleSetting.DestinyRankExpUp, rank - 1);

    /// <summary>1 to 10 by rank, then 15, 20, 30 … 100, 150 and so on: ten times as much every ten ranks.</summary>
    public static void DestinyIntensity(int rank, out LargeNumber result)
    {
        result = new LargeNumber(10.0).Pow(rank / 10);
        var step = rank % 10;
        if (step >= 1) result *= rank > 1 && step == 1 ? 1.5 : step;
    }

    /// <summary>Seconds for a quantum point.</summary>
    public static void QuantumPointProductionDuration(int quantumRank, UpgradeStatus? upgradeStatus, out double result)
    {
        var s = M.Data.NexusSetting;
        result = s.PointTime / ((Math.Max(quantumRank, 1) - 1) / (double)s.PointTimeConstant + 1.0);
        if (upgradeStatus is not null) result /= upgradeStatus.Get(MasterUpgradeType.QuantumPointSpeed, 1.0);
    }

    public static void QuantumRankExp(int rank, out LargeNumber result) =>
        result = rank < 1 ? LargeNumber.Zero : Growth.From(M.Data.NexusSetting.RankExp, M.Data.NexusSetting.RankExpUp, rank - 1);

    // The next level of each line that raises the production.
    public static void QuantumPointProductionQuantumUpgradeCost(int level, UpgradeStatus? upgradeStatus, out LargeNumber result) =>
        result = M.Data.NexusSetting.PointUpgradeCost * new LargeNumber(M.Data.NexusSetting.PointUpgradeCostUp).Pow(level);

    public static void QuantumPointProductionScienceUpgradeCost(int level, UpgradeStatus? upgradeStatus, out LargeNumber result) =>
        result = Growth.From(M.Data.NexusSetting.PointUpgradeScienceCost, M.Data.NexusSetting.PointUpgradeScienceCostUp, level);

    public static ResultCode QuantumUpgradeCost(
        int id, int level, UpgradeStatus? upgradeStatus, LargeNumber resource, int upgradeCount, out LargeNumber result, out int resultCount)
    {
        var row = M.Data.GetQuantumUpgrade(id);
        return PriceNode(row, ResultCode.NotFoundQuantumUpgrade, level, row.MaxLevel, static (row, level) => row.GetCost(level),
            resource, upgradeCount, out result, out resultCount);
    }

    public static ResultCode NetworkHubUpgradeCost(
        int id, int level, UpgradeStatus? upgradeStatus, LargeNumber resource, int upgradeCount, out LargeNumber result, out int resultCount)
    {
        var row = M.Data.GetNetworkHub(id);
        return PriceNode(row, ResultCode.NotFoundNetworkHub, level, row.MaxLevel, static (row, level) => row.GetCost(level),
            resource, upgradeCount, out result, out resultCount);
    }

    public static ResultCode AshUpgradeCost(
        int id, int level, UpgradeStatus? upgradeStatus, LargeNumber resource, int upgradeCount, out LargeNumber result, out int resultCount)
    {
        var row = M.Data.GetAshUpgrade(id);
        return PriceNode(row, ResultCode.NotFoundAshUpgrade, level, row.MaxLevel, static (row, level) => row.GetCost(level),
            resource, upgradeCount, out result, out resultCount);
    }

    /// <summary>The burned runes that a rank takes. Its growth counts in whole numbers.</summary>
    public static void DoomRankExp(int rank, out long result)
    {
        var s = M.Data.RagnarokSetting;
        // Past the range it stays at the end: a negative target would give all other ranks away at once.
        result = rank < 1 ? 0 : (long)Int128.Min((Int128)s.DoomRankExp * (long)Math.Pow(s.DoomRankExpUp, rank - 1), long.MaxValue);
    }
}
