/*
 * Lists the ladders of the sciences in the same shape as MainLadders, whose Values method it
 * borrows for rows that may raise several stats. Ladders of the settings come first, without an
 * id, and wrap formulas of Expression with Of; ladders of single rows follow and mostly ask the
 * row itself for its cost. The static import of MasterElementType lets Soul, Gold, Power and
 * SciencePoint stand bare, as the currency that a formula is asked for. Bounds come from a setting
 * or from the row's MaxLevel, except for the two production constants.
 */
using HollowLantern;
using MasterData;
using QuenAsset;
using static Content.Tables.Ladders.Column;
using static Content.Tables.Ladders.Formula;
using static MasterData.MasterElementType;

namespace Content.Tables.Ladders;

/// <summary>The science labs, and the dive's own science.</summary>
internal static class ScienceLadders
{
    /// <summary>Where the lines end that raise the labs' production.</summary>
    private const int ProductionLevels = 9999;
    /// <summary>
    /// Bounds each of the four currencies in the ModeContentScienceSetting ladder, well below the
    /// 9999 of the labs.
    /// </summary>
    private const int DiveProductionLevels = 1000;

    /// <summary>
    /// The dive's cost formula takes one more argument, passed as null, so a lambda brings it into
    /// the shape that Of expects, and each column is named after its currency. Bonuses grow in two
    /// ways: WarAI multiplies, GoldenCube raises to a power, so a Bonus of 2 at level 3 gives 6 in
    /// the first and 8 in the second. GoldenCubePower depends on rank as well as level; its values
    /// are taken at MaxRank. DevilOrder and GoldenCubePower rows share a bound from their setting,
    /// where the other rows bring their own MaxLevel.
    /// </summary>
    public static IEnumerable<Ladder> All(M.Root t) =>
    [
        new("ScienceSetting", null,
            Target("RankExp", t.ScienceSetting.MaxRank, Of<LargeNumber>(Expression.ScienceRankExpTarget)),
            Price("PointUpgrade", ProductionLevels, Of<LargeNumber>(Expression.SciencePointProductionInnovationLabUpgradeCost)),
            Price("DevilOrder", ProductionLevels, Of<LargeNumber>(Expression.SciencePointProductionDevilOrderUpgradeCost)),
            Price("WarAI", ProductionLevels, Of<LargeNumber>(Expression.SciencePointProductionWarAIUpgradeCost)),
            Price("GoldenCube", ProductionLevels, Of<LargeNumber>(Expression.SciencePointProductionGoldenCubeUpgradeCost))),
        new("DevilOrderSetting", null,
            Target("Soul", t.DevilOrderSetting.MaxRank, Of(Expression.DevilOrderRankExpTarget, Soul)),
            Target("SciencePoint", t.DevilOrderSetting.MaxRank, Of(Expression.DevilOrderRankExpTarget, SciencePoint)),
            Value("Bonus", t.DevilOrderSetting.MaxRank, Expression.DevilOrderRankBonus)),
        new("WarAISetting", null,
            Target("Power", t.WarAISetting.MaxRank, Of(Expression.WarAIRankExpTarget, Power)),
            Target("SciencePoint", t.WarAISetting.MaxRank, Of(Expression.WarAIRankExpTarget, SciencePoint)),
            Value("Bonus", t.WarAISetting.MaxRank, Expression.WarAIRankBonus)),
        new("GoldenCubeSetting", null,
            Target("Gold", t.GoldenCubeSetting.MaxRank, Of(Expression.GoldenCubeRankExpTarget, Gold)),
            Target("SciencePoint", t.GoldenCubeSetting.MaxRank, Of(Expression.GoldenCubeRankExpTarget, SciencePoint)),
            Value("Bonus", t.GoldenCubeSetting.MaxRank, Expression.GoldenCubeRankBonus)),
        new("ModeContentScienceSetting", null, [.. new[] { SciencePoint, Gold, Power, Soul }.Select(type =>
            Price($"{type}", DiveProductionLevels, Of((type, level, out result) => Expression.ModeContentSciencePointProductionUpgradeCost(type, level, null, out result), type)))]),

        .. t.InnovationList.Select(row => new Ladder("Innovation", row.Id,
            Price("Cost", row.MaxLevel, level => row.GetInnovationUpgradeCost(level)), Value("Value", row.MaxLevel, level => row.GetValue(level)))),
        .. t.DevilOrderList.Select(row => new Ladder("DevilOrder", row.Id, Price("Cost", t.DevilOrderSetting.MaxUpgradeLevel, level => row.GetDevilOrderUpgradeCost(level)))),
        .. t.WarAILearningList.Select(row => new Ladder("WarAILearning", row.Id, Price("Cost", row.MaxLevel, level => row.GetWarAITargetUpgradeCost(level)))),
        .. t.WarAIList.Select(row => new Ladder("WarAI", row.Id,
            Price("Cost", row.MaxLevel, level => row.GetWarAIUpgradeCost(level)), Value("Bonus", row.MaxLevel, level => row.Bonus * level))),
        .. t.GoldenCubePowerList.Select(row => new Ladder("GoldenCubePower", row.Id,
            Price("Cost", t.GoldenCubeSetting.MaxGoldenPowerLevel, level => row.GetGoldenCubeGoldenPowerUpgradeCost(level)),
            Value("Value", t.GoldenCubeSetting.MaxGoldenPowerLevel, level => Expression.GoldenCubeGoldenPowerBonus(row.Id, t.GoldenCubeSetting.MaxRank, level)))),
        .. t.GoldenCubeList.Select(row => new Ladder("GoldenCube", row.Id,
            Price("Cost", row.MaxLevel, level => row.GetGoldenCubeUpgradeCost(level)), Value("Bonus", row.MaxLevel, level => new LargeNumber(row.Bonus).Pow(level)))),
        .. t.ModeScienceList.Select(row => new Ladder("ModeScience", row.Id,
            [Price("Cost", row.MaxLevel, level => row.GetUpgradeCost(level)), .. MainLadders.Values(row.ValueUpLength, row.MaxLevel, (i, level) => row.GetValue(i, level))])),
        .. t.ModeDimensionList.Select(row => new Ladder("ModeDimension", row.Id,
            [Price("Cost", row.MaxLevel, level => row.GetUpgradeCost(level)), .. MainLadders.Values(row.ValueUpLength, row.MaxLevel, (i, level) => row.GetValue(i, level))])),
    ];
}
