/*
 * Stocks the labs: science and innovations, devil orders, war AI, golden cubes, tachyons and drop
 * control. AddLabs pairs lists of upgrades with settings that hold the limits on ranks and levels.
 * Growth factors and powers of 1 keep costs flat, so the price of several levels is a plain
 * product.
 */
using Element = MasterData.MasterElementType;

namespace HollowLantern.Tests.Data.User;

// The science labs: every rank takes 100, every level costs 10, and a power's level takes 60.
internal static partial class PlayTables
{
    private static void AddLabs(MasterTables tables)
    {
        tables.ScienceSetting = new()
        {
            MaxRank = 10, RankExp = 100, RankExpUp = 1, PointTime = 10, AdsSciencePointTime = 12, PointUpgradeCost = 10, PointUpgradeCostUp = 1,
            PointUpgradeGoldenCubeCost = 10, PointUpgradeGoldenCubeCostUp = 1, PointUpgradeGoldenCubeCostUpPow = 1,
        };
        tables.Innovation.Clear();
        // The rank comes from the id, 11001 giving rank 1 and 11003 rank 3, so ids outside this
        // run need a rank of their own.
        for (var id = 11001; id <= 11003; id++) tables.Innovation.Add(new() { Id = id, Rank = id - 11000, MaxLevel = 100, Cost = 10, CostUp = 1 });
        foreach (var id in new[] { 5001, 5004, 2001, 2009, 7001 }) tables.Innovation.Add(new() { Id = id, MaxLevel = 3, Cost = 10, CostUp = 1 });

        tables.DevilOrder.Clear();
        // These rows have no maximum of their own; the limit of 5 levels is in the setting below.
        foreach (var id in new[] { 1, 2, 5, 2001, 9001, 7001 }) tables.DevilOrder.Add(new() { Id = id, Cost = 10, CostUp = 1, CostUpPow = 1 });
        tables.DevilOrderSetting = new()
        {
            MaxRank = 3, RankExpSciencePoint = 100, RankExpSciencePointUp = 1, RankExpSoul = 100, RankExpSoulUp = 1, RankExpSoulUpPow = 1, MaxUpgradeLevel = 5,
        };

        for (var id = 1; id <= 2; id++) tables.WarAILearning.Add(new() { Id = id, MaxLevel = 1, Cost = 10, CostUp = 1, CostUpPow = 1 });
        // The id is that of a research from AddResearch, matching the target type.
        tables.WarAI.Add(new() { Id = 3101, TargetType = Element.Research, MaxLevel = 3, Cost = 10, CostUp = 1 });
        tables.WarAI.Add(new() { Id = 1001, TargetType = Element.SoulAltar, MaxLevel = 3, Cost = 10, CostUp = 1 });
        tables.WarAISetting = new() { MaxRank = 3, LearningTime = 60, LearningBonus = 0.5, RankBonus = 2 };

        // Unlocking costs 100 and a level 60, so the two can't be confused in a balance. The
        // highest level, 4, is in GoldenCubeSetting.
        for (var id = 1; id <= 2; id++) tables.GoldenCubePower.Add(new() { Id = id, UnlockCost = 100, Cost = 60, CostUp = 1, CostUpPow = 1 });
        foreach (var id in new[] { 9001, 11001, 5001 }) tables.GoldenCube.Add(new() { Id = id, MaxLevel = 3, Cost = 10, CostUp = 1 });
        tables.GoldenCubeSetting = new() { MaxRank = 3, MaxGoldenPowerLevel = 4 };

        // The lists are read by the same index: the first upgrade has 2 levels at 5 each, the
        // second a single level at 50, which makes 60 for everything.
        tables.TachyonSetting = new() { ProducePerEther = 2, ProduceUnitMax = 1000, UpgradeLevel = [2, 1], UpgradeValue = [1, 1], UpgradeCost = [5, 50], UpgradeCostUp = [1, 1] };
        tables.DropControl.Add(new() { Id = 1, MaxLevel = 3, CostType = Element.RuinStone, Cost = 10 });
        // Paid in gold, where the row above takes ruin stones, so both kinds of cost are covered
        // at the same price.
        tables.DropControl.Add(new() { Id = 2, MaxLevel = 3, CostType = Element.Gold, Cost = 10 });
    }
}
