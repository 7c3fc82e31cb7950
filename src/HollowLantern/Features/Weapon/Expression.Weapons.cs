using static MasterData.MasterUpgradeType;

namespace HollowLantern;

/// <summary>Weapons, in gold and in soul.</summary>
public static partial class Expression
{
    /// <summary>The gold for owning it.</summary>
    public static ResultCode WeaponPrice(int id, UpgradeStatus? upgradeStatus, out LargeNumber result)
    {
        result = LargeNumber.Zero;
        if (!M.Data.TryGetWeapon(id, out var row)) return ResultCode.NotFoundWeapon;
        result = Rounded(C.ParseLargeNumberWithCache(row.Price) * Bonus(upgradeStatus, WeaponEnhanceCostDown) * OwnCostDown(upgradeStatus, id));
        return ResultCode.Success;
    }

    /// <summary>Goes up to the next special grade only; past the last one as far as the bonuses allow.</summary>
    public static ResultCode WeaponEnhanceCost(
        int id, int level, UpgradeStatus? upgradeStatus, LargeNumber resource, int upgradeCount, out LargeNumber result, out int resultCount)
    {
        if (!M.Data.TryGetWeapon(id, out var row)) return Missing(ResultCode.NotFoundWeapon, out result, out resultCount);
        var lastLevel = M.Data.WeaponSetting.SafeGetSpecialGradeEnhances(C.GetWeaponSpecialGrade(level));
        if (upgradeStatus is not null && lastLevel < level) lastLevel = upgradeStatus.Get(AllWeaponLevel, 0);

        var weapon = (Row: row, CostDown: Bonus(upgradeStatus, WeaponEnhanceCostDown), OwnCostDown: OwnCostDown(upgradeStatus, id));
        PriceLevels(weapon, level, lastLevel, static (weapon, level) => Rounded(weapon.Row.GetEnhanceCost(level) * weapon.CostDown * weapon.OwnCostDown),
            resource, upgradeCount, out result, out resultCount);
        return ResultCode.Success;
    }

    private static LargeNumber OwnCostDown(UpgradeStatus? upgradeStatus, int id) => upgradeStatus?.GetWeaponEnhanceCostDown(id) ?? LargeNumber.One;

    public static ResultCode WeaponPower(int id, int level, UpgradeStatus? upgradeStatus, out LargeNumber result)
    {
        result = LargeNumber.Zero;
        if (!M.Data.TryGetWeapon(id, out var row)) return ResultCode.NotFoundWeapon;
        result = C.ParseLargeNumberWithCache(row.Power);
        if (upgradeStatus is not null) result *= upgradeStatus.GetWeaponTotalBonus(id, level, row);
        return ResultCode.Success;
    }

    /// <summary>The soul for levels of one of a weapon's two soul upgrades.</summary>
    public static ResultCode SoulUpgradeCost(
        MasterSoulUpgradeType type, int id, int level, UpgradeStatus? upgradeStatus, LargeNumber resource, int upgradeCount, out LargeNumber result, out int resultCount)
    {
        var levelsLeft = M.Data.SoulMenuSetting.MaxLevel - level;
        return type switch
        {
            MasterSoulUpgradeType.DmgBonus => PriceSoul(id, level, levelsLeft,
                static (row, from, to) => row.GetCumulativeSoulDmgUpgradeCost(from, to), static (row, level) => row.GetSoulDmgUpgradeCost(level),
                resource, upgradeCount, out result, out resultCount),
            MasterSoulUpgradeType.EnhanceCostDown => PriceSoul(id, level, levelsLeft,
                static (row, from, to) => row.GetCumulativeSoulCostUpgradeCost(from, to), static (row, level) => row.GetSoulCostUpgradeCost(level),
                resource, upgradeCount, out result, out resultCount),
            _ => Missing(ResultCode.InvalidArgument, out result, out resultCount),
        };
    }

    /// <summary>The same for their enhancements, whose highest level is a bonus itself.</summary>
    public static ResultCode SoulEnhanceCost(
        MasterSoulUpgradeType type, int id, int level, UpgradeStatus? upgradeStatus, LargeNumber resource, int upgradeCount, out LargeNumber result, out int resultCount)
    {
        var levelsLeft = upgradeStatus is null ? 0 : upgradeStatus.Get(SoulEnhanceMaxLevelUp, 1) - level;
        return type switch
        {
            MasterSoulUpgradeType.DmgBonus => PriceSoul(id, level, levelsLeft,
                static (row, from, to) => row.GetCumulativeSoulDmgEnhanceCost(from, to), static (row, level) => row.GetSoulDmgEnhanceCost(level),
                resource, upgradeCount, out result, out resultCount),
            MasterSoulUpgradeType.EnhanceCostDown => PriceSoul(id, level, levelsLeft,
                static (row, from, to) => row.GetCumulativeSoulCostEnhanceCost(from, to), static (row, level) => row.GetSoulCostEnhanceCost(level),
                resource, upgradeCount, out result, out resultCount),
            _ => Missing(ResultCode.InvalidArgument, out result, out resultCount),
        };
    }

    private static ResultCode PriceSoul(
        int id, int level, int levelsLeft, Func<MasterWeapon, int, int, LargeNumber> sum, Func<MasterWeapon, int, LargeNumber> cost,
        LargeNumber resource, int upgradeCount, out LargeNumber result, out int resultCount)
    {
        if (!M.Data.TryGetWeapon(id, out var row)) return Missing(ResultCode.NotFoundWeapon, out result, out resultCount);
        PriceSum(row, level, levelsLeft, LargeNumber.One, sum, cost, resource, upgradeCount, out result, out resultCount);
        return ResultCode.Success;
    }
}
