namespace HollowLantern;

/// <summary>Tachyons, exploration and the wheel of life.</summary>
public static partial class Expression
{
    public static ResultCode TachyonProduction(long ether, int scienceRank, UpgradeStatus? upgradeStatus, out LargeNumber result)
    {
        result = new LargeNumber(ether) * M.Data.TachyonSetting.ProducePerEther;
        if (upgradeStatus is not null) result *= upgradeStatus.Get(MasterUpgradeType.Tachyon, 1.0);
        return ResultCode.Success;
    }

    /// <summary>The percentage of all levels. They come in tiers, each with a value and a price of its own.</summary>
    public static ResultCode TachyonProductionUpgradeBonus(int level, out long result)
    {
        result = 0;
        var s = M.Data.TachyonSetting;
        for (var tier = 0; tier < s.UpgradeLevelLength && level > 0; tier++)
        {
            result += (long)Math.Min(level, s.UpgradeLevel(tier)) * s.SafeGetUpgradeValue(tier);
            level -= s.UpgradeLevel(tier);
        }
        return ResultCode.Success;
    }

    /// <summary>In runes. There is no price past the last tier.</summary>
    public static ResultCode TachyonProductionUpgradeCost(int level, out long result)
    {
        result = 0;
        var s = M.Data.TachyonSetting;
        for (var tier = 0; tier < s.UpgradeLevelLength; tier++)
        {
            if (level < s.UpgradeLevel(tier))
            {
                result = s.SafeGetUpgradeCost(tier) + (long)level * s.SafeGetUpgradeCostUp(tier);
                return ResultCode.Success;
            }
            level -= s.UpgradeLevel(tier);
        }
        return ResultCode.InvalidArgument;
    }

    public static ResultCode ExplorationSpeedUpgradeCost(
        MasterExploration master, int level, LargeNumber resource, int upgradeCount, out LargeNumber result, out int resultCount)
    {
        PriceLevels(master, level, master.SpeedUpgradeLevelMax - 1, static (row, level) => Rounded(row.GetSpeedUpgradeCost(level)),
            resource, upgradeCount, out result, out resultCount);
        return ResultCode.Success;
    }

    public static ResultCode ExplorationBonus(UserData.ExplorationAreaData areaData, out LargeNumber percent)
    {
        var isFound = M.Data.TryGetExploration(areaData.AreaId, out var row);
        percent = areaData.CompletedZoneCount * row.Value;
        return isFound ? ResultCode.Success : ResultCode.NotFoundExploration;
    }

    public static ResultCode ExplorationSimulationUpgradeBonus(int coreLevel, UserData.ExplorationDimensionData dimensionData, out LargeNumber percent)
    {
        var s = M.Data.ExplorationSetting;
        percent = Growth.From(s.SimulationUpgradeBonus * dimensionData.SimulationUpgradeLevel, s.SimulationCoreUpgradeBonus, coreLevel);
        return ResultCode.Success;
    }

    public static ResultCode ExplorationCivilLevelBonus(UserData.ExplorationDimensionData dimensionData, out LargeNumber multiplier)
    {
        var isFound = M.Data.TryGetExploration(dimensionData.AreaId, out var row);
        multiplier = isFound ? Growth.Factor(row.CivilLevelBonus, dimensionData.CivilLevel) : LargeNumber.One;
        return isFound ? ResultCode.Success : ResultCode.NotFoundExploration;
    }

    public static double ExplorationCivilChargeSpeed(int level) => Growth.Bounded(Math.Pow(M.Data.ExplorationSetting.CivilChargeSpeedUp, level));

    /// <summary>The soul that the wheel makes in a second.</summary>
    public static void WheelOfLifeSoul(LargeNumber totalPower, UpgradeStatus? upgradeStatus, out LargeNumber result)
    {
        PrestigeSoul(totalPower, upgradeStatus, out result);
        result = OrNothing(result * M.Data.WheelOfLifeSetting.SoulPercent * 0.01, 0.001);
    }

    /// <summary>The dimension stones that it makes in a second; none up to a certain soul.</summary>
    public static void WheelOfLifeDStone(bool isModeContent, LargeNumber totalSoul, UpgradeStatus? upgradeStatus, out LargeNumber result)
    {
        result = LargeNumber.Zero;
        var s = M.Data.WheelOfLifeSetting;
        var divider = C.ParseLargeNumberWithCache(isModeContent ? M.Data.ModeContentDimensionSetting.DStoneDivider : s.DStoneDivider);
        if (totalSoul <= divider) return;
        var exponent = (totalSoul / divider).Log(s.DStonePowBase).Pow(s.DStonePowValue).ToDouble();
        result = new LargeNumber(s.DStonePowBase).Pow(exponent) / s.DStoneResultDivider * Bonus(upgradeStatus, MasterUpgradeType.DStone);
        result = OrNothing(result, 1e-9);
    }

    private static LargeNumber OrNothing(LargeNumber value, double least) => value < least ? LargeNumber.Zero : value;
}
