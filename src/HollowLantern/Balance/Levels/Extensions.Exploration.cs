namespace HollowLantern;

/// <summary>What exploring an area takes, and what its upgrades cost and give.</summary>
public static partial class Extensions
{
    /// <summary>The work of a search.</summary>
    public static LargeNumber GetSearch(this MasterExploration row, int searchIndex, int dimensionIndex) =>
        ((double)row.Search + (double)row.SearchUp * searchIndex) * Growth.Factor(row.SearchDimensionUp, dimensionIndex);

    public static LargeNumber GetSpeedUpgradeCost(this MasterExploration row, int level) => Growth.From(row.SpeedUpgradeCost, row.SpeedUpgradeCostUp, level);
    public static LargeNumber GetSpeedUpgradeValue(this MasterExploration row, int level) => new LargeNumber(row.SpeedUpgradeValue).Pow(level);

    /// <summary>The factor on speed that is bought with maps.</summary>
    public static LargeNumber GetSpeedMapUpgradeValue(this MasterExploration row, int level)
    {
        if (level == 0) return LargeNumber.One;
        var percent = level * ((level - 1L) * row.SpeedUpgradeMapValueUp + 2L * row.SpeedUpgradeMapValue) >> 1;
        return new LargeNumber(percent).ToMultiplier();
    }

    /// <summary>The factor on the work, below one.</summary>
    public static LargeNumber GetCompressUpgradeValue(this MasterExploration row, int level) => new LargeNumber(1.0 / row.CompressUpgradeValue).Pow(level);

    public static long GetCivilChargeTarget(this MasterExploration row, int civilLevel) => (long)(row.CivilTarget * Math.Pow(row.CivilTargetUp, civilLevel));

    /// <summary>The price of a charge, in ruin shards or in science points.</summary>
    public static LargeNumber GetCivilChargeUpgradeCost(this MasterExploration row, MasterElementType type, int chargeLevel, int civilLevel) => type switch
    {
        MasterElementType.RuinShard => row.CivilRuinShardCost + (double)chargeLevel * row.CivilRuinShardCostUp + (double)civilLevel * row.CivilRuinShardCostUpLevel,
        MasterElementType.SciencePoint => Growth.From(row.CivilScienceCost, row.CivilScienceCostUp, chargeLevel) * Growth.Factor(row.CivilScienceCostUpLevel, civilLevel),
        _ => LargeNumber.Zero,
    };

    public static long GetCivilLevelUpgradeCost(this MasterExploration row, int civilLevel) => row.CivilUpgradeCost + (long)civilLevel * row.CivilUpgradeCostUp;
}
