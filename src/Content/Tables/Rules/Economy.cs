using MasterData;

namespace Content.Tables.Rules;

/// <summary>What players begin with, boosters, prestige, the mine, surprise boxes and piggy banks.</summary>
public static class Economy
{
    public static void Check(Checker check, MasterTables t)
    {
        check.One(t.DefaultValues, s =>
        [
            s.BulletMax > 0, s.BulletRegen > 0, s.WeaponSpd > 0, s.CriDmg >= 100, s.SuperCriDmg >= 100, s.MiningTimeLimit > (t.MiningSetting?.TimeMin ?? 0),
            s.TapBuffBonus > 0, s.TapBuffMax > 0, s.ContentExpansionTime > 0, s.ChallengeTimeScaleMax >= 1,
        ]);
        check.One(t.BoosterSetting, s => [s.Cost >= 1, s.Duration > 0, s.BaseValue > 0, s.UpgradeValue > 0, s.UpgradeCost >= 1]);
        check.One(t.PrestigeSetting, s => [s.Rank is >= 1 and <= 15, s.SoulDivider >= 1, t.Rank.Find(rank => rank.Rank == s.Rank)?.Power >= s.SoulDivider]);
        check.One(t.MiningSetting, s => [s.TimeMin >= 1, s.GoldMultiplier > 0, s.PowerMultiplier > 0]);
        check.One(t.SurpriseSetting, s =>
        [
            s.RewardTimeMin >= 1, s.RewardTimeMin <= s.RewardTimeMax, s.RewardGemChance is >= 0 and <= 100, s.BuffTimeMin >= 1, s.BuffTimeMin <= s.BuffTimeMax,
            s.RewardMiningTime >= 1, s.BuffDuration >= 1, s.BoxCountMax >= 1, s.AnotherBoxTimeSpeed >= 1, s.RewardCountMax >= 1,
        ]);

        var stagesInShop = t.Shop.Count(row => row is { ShopId: M.ShopId_PiggyBank, PlacementId: 1 });
        check.One(t.PiggyBankSetting, s =>
        [
            s.MissionPoint >= 1, s.MiniGemSaving >= 1, s.MiniSavingMin <= s.MiniSavingMax, s.GemSaving.Count == stagesInShop, s.GemSaving.TrueForAll(gems => gems >= 1), s.SavingMin.Count == stagesInShop,
            s.SavingMax.Count == stagesInShop, s.SavingMin.Zip(s.SavingMax).All(pair => pair.First <= pair.Second),
        ]);
    }
}
