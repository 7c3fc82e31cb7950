using static MasterData.MasterUpgradeType;

namespace HollowLantern;

/// <summary>What the mine yields in a second, runes, boosters and the wall.</summary>
public static partial class Expression
{
    public static void MiningGold(int field, UpgradeStatus? upgradeStatus, out LargeNumber result)
    {
        result = LargeNumber.Zero;
        if (!M.TryGetBlockByField(field, out var block)) return;
        result = C.ParseLargeNumberWithCache(block.Reward) * M.Data.MiningSetting.GoldMultiplier;
        if (upgradeStatus is not null) result = result * upgradeStatus.GetBlockGoldBonus(block.Id) * Bonus(upgradeStatus, Gold) * Bonus(upgradeStatus, MiningSpeed);
    }

    public static void MiningPower(LargeNumber allWeaponPower, UpgradeStatus? upgradeStatus, out LargeNumber result) =>
        result = allWeaponPower * M.Data.MiningSetting.PowerMultiplier * Bonus(upgradeStatus, Power) * Bonus(upgradeStatus, MiningSpeed);

    public static void MiningRune(int field, UpgradeStatus? upgradeStatus, out LargeNumber result)
    {
        result = M.Data.TryGetField(field, out var row) ? row.RuneMine : LargeNumber.Zero;
        if (upgradeStatus is null) return;
        result = result * (upgradeStatus.Get(Rune, 0) + 1.0) * Bonus(upgradeStatus, MasterUpgradeType.RuneChance) * Bonus(upgradeStatus, MiningSpeed);
    }

    /// <summary>The chance that a brick of a field drops runes, from 0 to 1.</summary>
    public static ResultCode RuneChance(int field, UpgradeStatus? upgradeStatus, out double result)
    {
        result = 0.0;
        if (!M.Data.TryGetField(field, out var row)) return ResultCode.NotFoundField;
        result = row.RuneChance * 0.01;
        if (upgradeStatus is not null) result *= upgradeStatus.Get(MasterUpgradeType.RuneChance, 1.0);
        return ResultCode.Success;
    }

    /// <summary>The percentage that a booster adds.</summary>
    public static void BoosterValue(int level, out int value) => value = M.Data.BoosterSetting.BaseValue + M.Data.BoosterSetting.UpgradeValue * (level - 1);
    public static void BoosterUpgradeCost(int level, out int cost) => cost = M.Data.BoosterSetting.UpgradeCost + M.Data.BoosterSetting.UpgradeCostUp * (level - 1);

    /// <summary>After so many lines of the wall its bonus grows.</summary>
    internal const int ChallengeWallStretch = 100;

    /// <summary>The factor on damage.</summary>
    public static void ChallengeWallBonus(int distance, out LargeNumber result) => result = new LargeNumber(M.Data.ChellengeWallSetting.Bonus).Pow(distance / ChallengeWallStretch);
}
