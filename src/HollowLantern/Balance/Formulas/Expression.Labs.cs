/*
 * Works out what lab ranks and science point production cost, and how long a point takes. The
 * three labs with two resources choose their curve by element type: the lab's own resource follows
 * Growth.Bent, and science points go through SciencePointTarget. Rank targets count their growth
 * steps from rank 1, production upgrades from level 0. Each method reads the settings anew and
 * keeps no state.
 */
using static MasterData.MasterElementType;

namespace HollowLantern;

/// <summary>The science labs: their ranks, and how they make points.</summary>
public static partial class Expression
{
    /// <summary>
    /// The growth takes rank - 1 steps: rank 1 has none behind it, rank 5 has four.
    /// </summary>
    public static void ScienceRankExpTarget(int rank, out LargeNumber result) =>
        result = Growth.From(M.Data.ScienceSetting.RankExp, M.Data.ScienceSetting.RankExpUp, rank - 1);

    /// <summary>What a rank takes of each of its two resources.</summary>
    public static void DevilOrderRankExpTarget(MasterElementType type, int rank, out LargeNumber result)
    {
        var s = M.Data.DevilOrderSetting;
        // A type that the lab does not take gives zero rather than an error, so a caller must ask
        // only for Soul or SciencePoint to get a real target.
        result = type switch
        {
            Soul => Growth.Bent(s.RankExpSoul, s.RankExpSoulUp, s.RankExpSoulUpPow, rank - 1),
            SciencePoint => SciencePointTarget(s.RankExpSciencePoint, s.RankExpSciencePointUp, rank),
            _ => LargeNumber.Zero,
        };
    }

    /// <inheritdoc cref="DevilOrderRankExpTarget"/>
    public static void WarAIRankExpTarget(MasterElementType type, int rank, out LargeNumber result)
    {
        var s = M.Data.WarAISetting;
        // Power takes the place that Soul has in the devil order; the science point part is the
        // same calculation with this lab's numbers.
        result = type switch
        {
            Power => Growth.Bent(s.RankExpPower, s.RankExpPowerUp, s.RankExpPowerUpPow, rank - 1),
            SciencePoint => SciencePointTarget(s.RankExpSciencePoint, s.RankExpSciencePointUp, rank),
            _ => LargeNumber.Zero,
        };
    }

    /// <inheritdoc cref="DevilOrderRankExpTarget"/>
    public static void GoldenCubeRankExpTarget(MasterElementType type, int rank, out LargeNumber result)
    {
        var s = M.Data.GoldenCubeSetting;
        result = type switch
        {
            Gold => Growth.Bent(s.RankExpGold, s.RankExpGoldUp, s.RankExpGoldUpPow, rank - 1),
            SciencePoint => SciencePointTarget(s.RankExpSciencePoint, s.RankExpSciencePointUp, rank),
            _ => LargeNumber.Zero,
        };
    }

    /// <summary>
    /// The base cost is text, so it is parsed through the cache before it is multiplied. The method
    /// takes the rank itself and subtracts the 1 here; callers must not do so beforehand, unlike
    /// with Growth.Bent above.
    /// </summary>
    private static LargeNumber SciencePointTarget(string? cost, double growth, int rank) => C.ParseLargeNumberWithCache(cost) * Growth.Factor(growth, rank - 1);

    /// <summary>Seconds for a science point.</summary>
    public static void SciencePointProductionDuration(int scienceRank, out double result) => result = M.Data.ScienceSetting.PointTime / Math.Max(scienceRank, 1);

    // The next level of each line that raises the production.
    public static void SciencePointProductionInnovationLabUpgradeCost(int level, UpgradeStatus? upgradeStatus, out LargeNumber result)
    {
        var s = M.Data.ScienceSetting;
        // Here level is the one already reached, so level 0 costs PointUpgradeCost itself; with a
        // factor of 2, level 3 costs 8 times that.
        result = s.PointUpgradeCost * new LargeNumber(s.PointUpgradeCostUp).Pow(level);
    }

    public static void SciencePointProductionDevilOrderUpgradeCost(int level, UpgradeStatus? upgradeStatus, out LargeNumber result)
    {
        var s = M.Data.ScienceSetting;
        // The level goes in without subtracting 1, unlike the rank targets, because the first
        // upgrade is bought at level 0.
        result = Growth.Bent(s.PointUpgradeDevilOrderCost, s.PointUpgradeDevilOrderCostUp, s.PointUpgradeDevilOrderCostUpPow, level);
    }

    public static void SciencePointProductionWarAIUpgradeCost(int level, UpgradeStatus? upgradeStatus, out LargeNumber result)
    {
        var s = M.Data.ScienceSetting;
        result = Growth.Bent(s.PointUpgradeWarAICost, s.PointUpgradeWarAICostUp, s.PointUpgradeWarAICostUpPow, level);
    }

    public static void SciencePointProductionGoldenCubeUpgradeCost(int level, UpgradeStatus? upgradeStatus, out LargeNumber result)
    {
        var s = M.Data.ScienceSetting;
        result = Growth.Bent(s.PointUpgradeGoldenCubeCost, s.PointUpgradeGoldenCubeCostUp, s.PointUpgradeGoldenCubeCostUpPow, level);
    }
}
