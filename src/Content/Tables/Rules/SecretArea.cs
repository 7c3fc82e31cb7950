using MasterData;

namespace Content.Tables.Rules;

/// <summary>Exploration, tachyons, the wheel of life and the dimension.</summary>
public static class SecretArea
{
    public static void Check(Checker check, MasterTables t)
    {
        check.One(t.TachyonSetting, s =>
        [
            s.ProducePerEther > 0, s.ProduceUnitMax >= 1, s.BonusPerScienceRank >= 1, s.UpgradeLevel.Count >= 1, s.UpgradeValue.Count == s.UpgradeLevel.Count,
            s.UpgradeCost.Count == s.UpgradeLevel.Count, s.UpgradeCostUp.Count == s.UpgradeLevel.Count,
            s.UpgradeLevel.TrueForAll(levels => levels >= 1), s.UpgradeValue.TrueForAll(value => value > 0), s.UpgradeCost.TrueForAll(cost => cost >= 1),
        ]);
        Exploration(check, t);

        check.One(t.WheelOfLifeSetting, s =>
        [
            s.SoulPercent > 0, s.DStoneDivider > 0, s.DStonePowBase > 1, s.DStonePowValue > 0, s.DStoneResultDivider > 0, s.AccelMax >= 1,
            s.AccelBonus.Count == s.AccelMax + 1, s.AccelTimeSpeed.Count == s.AccelMax + 1, s.AccelTimeSpeed.TrueForAll(speed => speed >= 1),
            s.MagicClockTimeHour >= 1, s.MagicClockGoldTimeHour >= s.MagicClockTimeHour,
        ]);
        check.One(t.DimensionWarpSetting, s => [s.MaxRank >= t.DimensionTech.Count(row => row.Circle > 0), s.DStoneCost >= 1, s.DStoneCostMultiply > 1]);
        check.One(t.DimensionTechSetting, s => [s.ResetCost >= 1, s.ResetCostByTech >= 0, s.ExpansionTechCount >= 1, s.ExpansionTechCount <= t.DimensionTech.Count(row => row.Circle > 0 && !row.IsExpansion)]);

        check.Kinds(t.DimensionTech, DataIdType.DimensionTech);
        check.NameEach(t.DimensionTech, row => row.TypeList.Zip(row.TargetList, (type, target) => type == MasterUpgradeType.EnhanceSoulAltar ? 0 : (object)target),
            [.. t.Upgrade, .. t.DivineBeast, .. t.EternityCube, .. t.Artifact, .. t.DimensionalGear]);
        check.NameEach(t.DimensionTech, row => row.TypeList.Zip(row.TargetList, (type, level) => type == MasterUpgradeType.EnhanceSoulAltar ? (object)level : 0), t.SoulAltar);
        check.Must(t.DimensionTech, "raise its targets", row => row.TargetList.Zip(row.ValueList).All(line => line.First == 0 || line.Second > 0));
        check.Each(t.DimensionTech.FindAll(row => row.IsExpansion), row => [!string.IsNullOrEmpty(row.Name)]);
        check.Ladder(t.DimensionMilestone);
        check.Each(t.DimensionMilestone, row => [row.Level <= t.DimensionTech.Count(tech => tech.IsExpansion)]);
    }

    private static void Exploration(Checker check, MasterTables t)
    {
        check.One(t.ExplorationSetting, s =>
        [
            s.DimensionCount is >= 1 and < 100, s.SimulationUpgradeBonus > 0, s.SimulationUpgradeLevelMax >= 1, s.SimulationCoreUpgradeBonus >= 1,
            s.CivilChargeSpeedUp > 1,
        ]);
        check.Ladder(t.Exploration);
        check.Each(t.Exploration, row =>
        [
            row.Name is not null, row.UnlockCost >= 1, row.GridSize is >= 3 and <= 6, row.Value > 0, row.MapCost >= 1, row.MapGoldCost >= 1, row.Search >= 1,
            row.SearchUp >= 0, row.SearchDimensionUp >= 1, row.SpeedUpgradeLevelMax >= 1, row.SpeedUpgradeCost >= 1, row.SpeedUpgradeCostUp > 0,
            row.SpeedUpgradeValue > 1, row.SpeedUpgradeMapLevelMax >= 1, row.SpeedUpgradeMapCost >= 1, row.SpeedUpgradeMapValue > 0,
            row.MultiUpgradeLevelMax >= 1, row.MultiUpgradeCost >= 1, row.CompressUpgradeLevelMax >= 1, row.CompressUpgradeCost >= 1,
            row.CompressUpgradeValue >= 1, row.SimulationCost >= 1, row.SimulationCoreCost >= 1, row.CivilTarget >= 1, row.CivilTargetUp >= 1,
            row.CivilScienceCost >= 1, row.CivilScienceCostUp > 0, row.CivilScienceCostUpLevel > 0, row.CivilRuinShardCost >= 1, row.CivilUpgradeCost >= 1,
            row.CivilLevelBonus >= 1,
        ]);
    }
}
