using MasterData;

namespace Balance;

/// <summary>What every player starts with, and the settings of the everyday economy.</summary>
public static class Economy
{
    public static void Add(MasterTables tables)
    {
        tables.DefaultValues = new()
        {
            BulletRegen = 2.5, BulletMax = 50, WeaponSpd = 5, CriDmg = 200, SuperCriDmg = 200, MiningTimeLimit = 4 * 3600,
            TapBuffBonus = 2, TapBuffMax = 50, ContentExpansionTime = 12 * 3600, ChallengeTimeScaleMax = 3,
        };
        tables.MiningSetting = new() { TimeMin = 600, GoldMultiplier = 1.25, PowerMultiplier = 0.1, MagicClock = 5, MagicClockPrismPass = 5 };
        tables.BoosterSetting = new() { Cost = 100, Duration = 3600, BaseValue = 100, UpgradeValue = 10, UpgradeCost = 100, UpgradeCostUp = 50 };
        tables.SurpriseSetting = new()
        {
            RewardTimeMin = 300, RewardTimeMax = 600, RewardCountMax = 30, RewardGemChance = 25, RewardMiningTime = 600,
            BuffTimeMin = 240, BuffTimeMax = 480, BuffDuration = 120, TimeGap = 60, BoxCountMax = 3, AnotherBoxTimeSpeed = 3,
        };
        tables.PiggyBankSetting = new()
        {
            MissionPoint = 10, MiniGemSaving = 5, MiniSavingMin = 300, MiniSavingMax = 600,
            GemSaving = [10, 14, 18, 24, 30], SavingMin = [1000, 1500, 2200, 3000, 4000], SavingMax = [2000, 3000, 4400, 6000, 8000],
        };
    }
}
