using MasterData;

namespace Content.Tables.Rules;

/// <summary>The four labs, and the dive's own science.</summary>
public static class Science
{
    /// <summary>Science that buys science: what a level gives against how much dearer it makes the next one. All such lines together stay below 1, or it runs away.</summary>
    private static void Growth(Checker check, MasterTables t)
    {
        if (t.ScienceSetting is not { } science || t.InnovationSetting is not { } innovation) return;
        var share = Math.Log(science.PointUpgrade) / Math.Log(science.PointUpgradeCostUp);
        check.Must(t.Innovation, "leave science below the point at which it feeds itself", row =>
        {
            if (row.TypeList?.Contains(MasterUpgradeType.SciencePoint) == true) share += Math.Log(innovation.ValueUp) / Math.Log(row.CostUp);
            return share < 1.0;
        });
    }

    public static void Check(Checker check, MasterTables t)
    {
        Growth(check, t);
        check.One(t.ScienceSetting, s =>
        [
            s.MaxRank > 1, s.Point > 0, s.PointTime > 0, s.RankExp > 0, s.RankExpUp > 0, s.AdsSciencePointTime > 0, s.PointUpgrade > 1,
            s.PointUpgradeCost >= 1, s.PointUpgradeCostUp > s.PointUpgrade, s.PointUpgradeDevilOrder > 1, s.PointUpgradeDevilOrderCost >= 1,
            s.PointUpgradeDevilOrderCostUp > s.PointUpgradeDevilOrder, IsBend(s.PointUpgradeDevilOrderCostUpPow), s.PointUpgradeWarAI > 1,
            s.PointUpgradeWarAICost >= 1, s.PointUpgradeWarAICostUp > s.PointUpgradeWarAI, IsBend(s.PointUpgradeWarAICostUpPow),
            s.PointUpgradeGoldenCube > 1, s.PointUpgradeGoldenCubeCost >= 1, s.PointUpgradeGoldenCubeCostUp > s.PointUpgradeGoldenCube,
            IsBend(s.PointUpgradeGoldenCubeCostUpPow),
        ]);
        Innovations(check, t);
        DevilOrders(check, t);
        WarAI(check, t);
        GoldenCube(check, t);
        DiveScience(check, t);
    }

    /// <summary>The second exponent of a price that bends upwards. Beyond 1.02 its last levels reach the largest number there is.</summary>
    internal static bool IsBend(double pow) => pow is >= 1 and <= 1.02;

    private static void Innovations(Checker check, MasterTables t)
    {
        check.Kinds(t.Innovation, DataIdType.Innovation, DataIdType.Block, DataIdType.Weapon);
        check.Names(t.Innovation.FindAll(row => row.Id < 11000), row => row.Id, [.. t.Block, .. t.Weapon]);
        check.Each(t.Innovation, row => [row.MaxLevel >= 1, row.Cost >= 1, row.CostUp > 0]);
        check.Each(t.Innovation.FindAll(row => row.Id >= 11000), row =>
        [
            row.Name is not null, row.TypeList.Count > 0, row.ValueType == MasterUpgradeValueType.Multiply,
            row.MaxLevel >= M.ProfileIcon_Innovation_UnlockLevel,
        ]);
        check.One(t.InnovationSetting, s => [s.ValueUp > 1, s.UpgradeBonus > 0, s.WeaponUpgradeBonus > 0, s.BrickUpgradeBonus > 0]);
    }

    private static void DevilOrders(Checker check, MasterTables t)
    {
        IRow[] targets = [.. t.Rank, .. t.Block.Where(row => !row.IsSpecial && row.Id < 2200), .. t.DivineBeast];
        check.Names(t.DevilOrder, row => row.Id, targets);
        check.Each(t.DevilOrder, row => [row.Cost >= 1, row.CostUp > 0, IsBend(row.CostUpPow)]);
        check.Whole("DevilOrder", targets.Select(target => target.Key), t.DevilOrder.Select(row => (object)row.Id), "one for each rank, brick and beast");
        check.One(t.DevilOrderSetting, s =>
        [
            s.MaxRank > 1, s.RankExpSciencePoint > 0, s.RankExpSciencePointUp > 0, s.RankExpSoul > 0, s.RankExpSoulUp > 0, IsBend(s.RankExpSoulUpPow),
            s.RankBonus > 1, s.MaxUpgradeLevel >= 1, s.RankUpgradeValue > 1, s.BrickUpgradeValue > 1, s.DivineBeastUpgradeValue > 1,
        ]);
    }

    private static void WarAI(Checker check, MasterTables t)
    {
        check.Each(t.WarAI, row =>
        [
            row.TargetType is MasterElementType.Research or MasterElementType.SoulAltar,
            row.Id == row.TargetId + (row.TargetType == MasterElementType.SoulAltar ? 1000 : 0), row.Bonus > 0, row.MaxLevel >= 1, row.Cost >= 1,
            row.CostUp > 0,
        ]);
        check.Names(t.WarAI.FindAll(row => row.TargetType == MasterElementType.Research), row => row.TargetId, t.Upgrade);
        check.Names(t.WarAI.FindAll(row => row.TargetType == MasterElementType.SoulAltar), row => row.TargetId, t.SoulAltar);
        check.Each(t.WarAILearning, row => [row.Id is >= 1 and <= 99, row.MaxLevel >= 1, row.Cost >= 1, row.CostUp > 0, IsBend(row.CostUpPow)]);
        check.One(t.WarAISetting, s =>
        [
            s.MaxRank > 1, s.RankExpSciencePoint > 0, s.RankExpSciencePointUp > 0, s.RankExpPower > 0, s.RankExpPowerUp > 0, IsBend(s.RankExpPowerUpPow),
            s.LearningBonus > 0, s.LearningTime > 0, s.RankBonus > 1,
        ]);

        // A tier opens with the upgrade of its basic research, which therefore heads the others.
        foreach (var tier in t.WarAI.Select(row => t.Upgrade.Find(research => research.Id == row.Id)).OfType<UpgradeRow>().GroupBy(research => research.Tier).Where(tier => tier.Key > 1 && !tier.First().IsTierBasic))
        {
            check.Faults.Add($"WarAI: tier {tier.Key} must begin with the row of its basic research");
        }
    }

    private static void GoldenCube(Checker check, MasterTables t)
    {
        check.Names(t.GoldenCube, row => row.Id, [.. t.DivineBeast, .. t.Innovation.Where(row => row.Id >= 11000)]);
        check.Each(t.GoldenCube, row => [row.Name is not null, row.Bonus > 1, row.MaxLevel >= 1, row.Cost >= 1, row.CostUp > 0]);
        check.Each(t.GoldenCubePower, row =>
        [
            row.Id is >= 1 and <= 99, row.Pow > 1, row.Multiplier > 0, row.UnlockCost >= 1, row.Cost >= 1, row.CostUp > 0, IsBend(row.CostUpPow),
        ]);
        check.One(t.GoldenCubeSetting, s =>
        [
            s.MaxRank > 1, s.RankExpSciencePoint > 0, s.RankExpSciencePointUp > 0, s.RankExpGold > 0, s.RankExpGoldUp > 0, IsBend(s.RankExpGoldUpPow),
            s.RankBonus > 1, s.MaxGoldenPowerLevel >= 1,
        ]);
    }

    private static void DiveScience(Checker check, MasterTables t)
    {
        check.Kinds(t.ModeScience, DataIdType.Innovation);
        check.Names(t.ModeScience, row => row.Id, t.Innovation);
        check.Each(t.ModeScience, row => [row.Name is not null, row.MaxLevel >= 1, row.ValueUp.TrueForAll(up => up > 1), row.Cost >= 1, row.CostUp > 0]);
        check.One(t.ModeContentScienceSetting, s =>
        [
            s.PointUpgradeScience > 1, s.PointUpgradeScienceCost >= 1, s.PointUpgradeScienceCostUp > s.PointUpgradeScience,
            s.PointUpgradeGold > 1, s.PointUpgradeGoldCost >= 1, s.PointUpgradeGoldCostUp > s.PointUpgradeGold, IsBend(s.PointUpgradeGoldCostUpPow),
            s.PointUpgradePower > 1, s.PointUpgradePowerCost >= 1, s.PointUpgradePowerCostUp > s.PointUpgradePower, IsBend(s.PointUpgradePowerCostUpPow),
            s.PointUpgradeSoul > 1, s.PointUpgradeSoulCost >= 1, s.PointUpgradeSoulCostUp > s.PointUpgradeSoul, IsBend(s.PointUpgradeSoulCostUpPow),
        ]);
    }
}
