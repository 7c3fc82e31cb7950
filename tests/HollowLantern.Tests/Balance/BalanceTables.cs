using static MasterData.MasterUpgradeValueType;

namespace HollowLantern.Tests.Balance;

/// <summary>The rows and settings that formulas look up by themselves.</summary>
internal static class BalanceTables
{
    public static void AddTo(MasterTables tables)
    {
        AddUpgrades(tables);
        AddNodes(tables);
        AddSettings(tables);
    }

    private static void AddUpgrades(MasterTables tables)
    {
        tables.Upgrade.Add(new() { Id = 3201, Tier = 7, MaxLevel = 5, Cost = 100, CostUp = 2, CostUpType = Multiply });
        tables.Upgrade.Add(new() { Id = 3202, Tier = 8, MaxLevel = 1, Cost = 0.3 });
        tables.Upgrade.Add(new() { Id = 3203, Tier = 8, MaxLevel = 1, Cost = 0.3 });
        tables.Upgrade.Add(new() { Id = 3204, Tier = 8, MaxLevel = 1, Cost = 1, IsTierBasic = true });
        tables.Weapon.Add(new()
        {
            Id = 5011, Price = 1000, Power = 50, EnhanceCost = 10, EnhanceCostUp = 1, SoulDmgUpgradeCost = 1, SoulCostUpgradeCost = 3, SoulUpgradeCostUp = 2,
            SoulDmgEnhanceCost = 5, SoulCostEnhanceCost = 7, SoulEnhanceCostUp = 3,
        });
        tables.Rank.Add(new() { Rank = 101, Tier = 1, Power = 1 });
        tables.Rank.Add(new() { Rank = 102, Tier = 1, Power = 1999 });
        tables.Field.Add(new() { Level = 50, Block = 2050, RuneMine = 2, RuneChance = 10 });
        tables.Block.Add(new() { Id = 2050, Reward = 500 });
    }

    // The first level costs 10.9, each further one twice as much, and there are three.
    private static void AddNodes(MasterTables tables)
    {
        tables.ModeScience.Add(new() { Id = 11001, MaxLevel = 3, Cost = 10.9, CostUp = 2 });
        tables.ModeDimension.Add(new() { Id = 24001, MaxLevel = 3, Cost = 10.9, CostUp = 2 });
        tables.Innovation.Add(new() { Id = 11001, MaxLevel = 3, Cost = 10.9, CostUp = 2 });
        tables.DevilOrder.Add(new() { Id = 2050, Cost = 10.9, CostUp = 2, CostUpPow = 1 });
        tables.WarAILearning.Add(new() { Id = 1, MaxLevel = 3, Cost = 10.9, CostUp = 2, CostUpPow = 1 });
        tables.WarAI.Add(new() { Id = 3201, MaxLevel = 3, Cost = 10.9, CostUp = 2 });
        tables.GoldenCubePower.Add(new() { Id = 1, Cost = 10.9, CostUp = 2, CostUpPow = 1, UnlockCost = 77.7, Pow = 3, Multiplier = 5 });
        tables.GoldenCube.Add(new() { Id = 9001, MaxLevel = 3, Cost = 10.9, CostUp = 2 });
        tables.QuantumUpgrade.Add(new() { Id = 20001, MaxLevel = 3, Cost = 10.9, CostUp = 2 });
        tables.NetworkHub.Add(new() { Id = 1, MaxLevel = 3, Cost = 10.9, CostUp = 2 });
        tables.AshUpgrade.Add(new() { Id = 15001, MaxLevel = 3, Cost = 10.9, CostUp = 2 });
        tables.TruthUpgrade.Add(new() { Id = 23001, MaxLevel = 3, Cost = 0, CostUp = 2.9 });
        tables.Exploration.Add(new() { Id = 1, Value = 2.5, CivilLevelBonus = 3 });
        tables.Artifact.Add(new() { Id = 15001, ValueRare = 1, ValueLegend = 10, ValueMystic = 100, LegendValue = 3, MysticValue = 7 });
        tables.DimensionalGear.Add(new() { Id = 21001, ValueRare = [1, 2], ValueLegend = [10, 20], ValueMystic = [100, 200], LegendValue = 3, MysticValue = 7 });
        tables.DivineBeast.Add(new() { Id = 9010, Field = 50, BattleHp = 1000, BattleAtk = 10 });
        tables.DivineBeastLevel.Add(new() { Level = 2, BattleHp = 2, BattleAtk = 3 });
    }

    private static void AddSettings(MasterTables tables)
    {
        tables.PrestigeSetting = new() { SoulDivider = 100 };
        tables.SoulMenuSetting = new() { MaxLevel = 10 };
        tables.BoosterSetting = new() { BaseValue = 100, UpgradeValue = 10, UpgradeCost = 5, UpgradeCostUp = 2 };
        tables.MiningSetting = new() { GoldMultiplier = 0.1, PowerMultiplier = 0.01 };
        tables.ChellengeWallSetting = new() { Bonus = 1.05 };
        tables.BattleSetting = new() { MonsterStatHpMin = 90, MonsterStatHpMax = 110, MonsterStatAtkMin = 80, MonsterStatAtkMax = 125 };
        tables.ModeContentScienceSetting = new()
        {
            PointUpgradeGoldCost = 3, PointUpgradeGoldCostUp = 2, PointUpgradeGoldCostUpPow = 1, PointUpgradeScienceCost = 5, PointUpgradeScienceCostUp = 2,
        };

        tables.ScienceSetting = new() { PointTime = 60, RankExp = 10, RankExpUp = 1e100 };
        tables.InnovationSetting = new() { ValueUp = 1.1, UpgradeBonus = 10, WeaponUpgradeBonus = 20, BrickUpgradeBonus = 30 };
        tables.DevilOrderSetting = new()
        {
            MaxUpgradeLevel = 3, RankExpSoul = 10, RankExpSoulUp = 3, RankExpSoulUpPow = 2, RankExpSciencePoint = 5, RankExpSciencePointUp = 2,
            RankBonus = 2, RankUpgradeValue = 3, BrickUpgradeValue = 4, DivineBeastUpgradeValue = 5,
        };
        tables.GoldenCubeSetting = new() { MaxGoldenPowerLevel = 3, RankBonus = 2 };

        tables.MeditationSetting = new()
        {
            GradeWeight = [1, 10], GradeWeightUp = [0, 1], GradeWeightPow = [1, 1], GradeWeightUp101 = [0, 2], GradeWeightPow101 = [1, 1.01],
        };
        tables.TruthPathSetting = new() { GradeWeight = [1, 10, -5], GradeWeightPow = [1, 2, 1] };
        tables.EnlightenSetting = new() { TrainingSpeed = 7, TrainingSpeedUp = 2 };

        tables.ArtifactSetting = new() { MergeMysticPrism = 3, MergeMysticToken = 4, DsLegendPlus2 = 50, DsMysticPlusToken = 6, DsMysticPlusPrism = 7 };
        tables.DimensionalGearSetting = new() { MergeLegendPlus2 = 8, DsRare = 9, DsMysticToken = 10 };
        tables.MysticCubeSetting = new() { UnlockCost = [10, 20, 30] };
        tables.TachyonSetting = new() { ProducePerEther = 0.5, UpgradeLevel = [10, 5, 5], UpgradeValue = [1, 2, 3], UpgradeCost = [100, 200, 300], UpgradeCostUp = [1, 2, 3] };
        tables.ExplorationSetting = new() { SimulationUpgradeBonus = 5, SimulationCoreUpgradeBonus = 2 };
        tables.WheelOfLifeSetting = new() { SoulPercent = 1, DStoneDivider = 1000, DStonePowBase = 10, DStonePowValue = 2, DStoneResultDivider = 4 };
        tables.ModeContentDimensionSetting = new() { DStoneDivider = 10 };

        tables.DimensionWarpSetting = new() { DStoneCost = 5, DStoneCostMultiply = 3 };
        tables.OracleSetting = new()
        {
            RevelationCost = 2, RevelationCostUp = 3, RevelationCostUpCircle = 7,
            RevelationMiracleCrystalCost = 11, RevelationMiracleCrystalCostUp = 13, RevelationMiracleCrystalCostUpCircle = 17,
            DestinyRankExp = 100, DestinyRankExpUp = 2,
        };
        tables.NexusSetting = new() { PointTime = 100, PointTimeConstant = 4, RankExp = 10, RankExpUp = 2 };
        tables.RagnarokSetting = new() { DoomRankExp = 10, DoomRankExpUp = 1.5 };
    }
}
