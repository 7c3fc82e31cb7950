/*
 * Checks artifacts, dimensional gears and the tables that build on them. Check goes table by
 * table: values must rise with the grade, slots must have sensible costs, and cubes must ask for
 * artifacts that can be had. Merging compares what taking apart yields with what merging costs,
 * using IsYield for plain runs of grades and written-out bounds where a currency is paid as well.
 * IsRising, Grades and Sources turn the many fields of a row into lists that can be compared in
 * order, so the order of grades inside them matters.
 */
using MasterData;

namespace Content.Tables.Rules;

/// <summary>Artifacts, gears, their cubes and systems, and what strengthens them.</summary>
public static class Artifacts
{
    public static void Check(Checker check, MasterTables t)
    {
        check.Kinds(t.Artifact, DataIdType.Artifact);
        check.Each(t.Artifact, row =>
        [
            row.Name is not null, row.LegendValue > 0, row.MysticValue > 0,
        ]);
        // The leading 0 makes the Common value positive as well, and equal neighbours fail.
        check.Must(t.Artifact, "have values that rise with the grade", row =>
            IsRising(0, row.ValueCommon, row.ValueSuperior, row.ValueRare, row.ValueHeroic, row.ValueHeroicPlus, row.ValueEpic, row.ValueEpicPlus, row.ValueLegend,
                row.ValueLegendPlus, row.ValueLegendPlus2, row.ValueMystic, row.ValueMysticPlus, row.ValueMysticPlus2));
        check.Kinds(t.DimensionalGear, DataIdType.DimensionalGear);
        check.Each(t.DimensionalGear, row =>
        [
            row.Name is not null, row.Type.Count == 2, row.ValueType.Count == 2, row.LegendValue > 0, row.MysticValue > 0,
        ]);
        // The count is tested first, so that the indexes 0 and 1 are only read when both values
        // are there. Each of the two stats must rise by itself.
        check.Must(t.DimensionalGear, "have two values for each grade, which rise with it", row =>
            Grades(row).All(grade => grade.Count == 2) && IsRising([0, .. Grades(row).Select(grade => grade[0])]) && IsRising([0, .. Grades(row).Select(grade => grade[1])]));
        Merging(check, t);

        // There must be one cost for each slot: the first slot is free and the others cost at
        // least 1.
        check.One(t.MysticCubeSetting, s => [s.UnlockCost.Count == M.MysticCubeSlotCount, s.UnlockCost[0] == 0, s.UnlockCost.Skip(1).All(cost => cost >= 1)]);
        check.One(t.DimensionalSystemSetting, s => [s.UnlockCost.Count == M.DimensionalSystemSlotCount, s.UnlockCost[0] == 0, s.UnlockCost.Skip(1).All(cost => cost >= 1)]);

        check.Ladder(t.EternityCube);
        // Ids just above 1000 are kept free, one for each level of the soul altar: with 200
        // levels, 1001 to 1200 are refused.
        check.Each(t.EternityCube, row =>
        [
            row.ArtifactCount is >= 1 and <= 5, row.TypeList.Count > 0, row.Id <= 1000 || row.Id > 1000 + t.SoulAltar.Count,
        ]);
        // Looks only at the slots that count: with an ArtifactCount of 3, the fourth and fifth may
        // stay empty.
        check.Must(t.EternityCube, "ask for artifacts from Common to MysticPlus2", row =>
            Sources(row).Take(row.ArtifactCount).All(source => source.Id != 0 && source.Grade is >= MasterExtendedGradeType.Common and <= MasterExtendedGradeType.MysticPlus2));
        check.NameEach(t.EternityCube, row => Sources(row).Select(source => (object)source.Id), t.Artifact);

        // Ash upgrades and drop controls take their ids from artifacts and gears alike, so both
        // are checked against one list.
        IRow[] things = [.. t.Artifact, .. t.DimensionalGear];
        check.Names(t.AshUpgrade, row => row.Id, things);
        check.Each(t.AshUpgrade, row => [row.Name is not null, row.MaxLevel >= M.ProfileIcon_Ash_UnlockLevel, row.Bonus > 0, row.Cost >= 1, row.CostUp > 0]);
        check.Names(t.DropControl, row => row.Id, things);
        check.Each(t.DropControl, row =>
        [
            row.Name is not null, row.MaxLevel >= 1, row.Cost >= 1, row.Value > 0,
            row.CostType is MasterElementType.DShard or MasterElementType.RuinStone or MasterElementType.RuinShard,
        ]);
        check.Whole("DropControl", things.Select(thing => thing.Key), t.DropControl.Select(row => (object)row.Id), "else they never drop");
    }

    /// <summary>Taking things apart always gives something, but less than merging took: else it would make currency.</summary>
    private static void Merging(Checker check, MasterTables t)
    {
        // From Legend on, a yield must stay below two yields of the grade before plus the currency
        // paid. With DsEpicPlus 10 and MergeEpicPlus 5, DsLegend may be 24 at most.
        check.One(t.ArtifactSetting, s =>
        [
            IsYield(3, [s.DsCommon, s.DsSuperior, s.DsRare, s.DsHeroic, s.DsHeroicPlus, s.DsEpic, s.DsEpicPlus]), s.DsLegend >= 1,
            s.DsLegend < 2 * s.DsEpicPlus + s.MergeEpicPlus, s.DsLegendPlus >= 1, s.DsLegendPlus < 2 * s.DsLegend + s.MergeLegend, s.DsLegendPlus2 >= 1,
            s.DsLegendPlus2 < 2 * s.DsLegendPlus + s.MergeLegendPlus, s.MergeLegendPlus2 >= 1, s.DsMysticToken >= 1, s.DsMysticPlusToken >= 1,
            s.DsMysticPlusToken < s.DsMysticToken + s.MergeMysticToken, s.DsMysticPlusPrism >= 1, s.DsMysticPlusPrism < s.MergeMysticPrism,
            s.DsMysticPlus2Token >= 1, s.DsMysticPlus2Token < s.DsMysticPlusToken + s.MergeMysticPlusToken, s.DsMysticPlus2Prism >= 1,
            s.DsMysticPlus2Prism < s.DsMysticPlusPrism + s.MergeMysticPlusPrism,
        ]);
        // DsEpicPlus ends the run with three sources and starts the one with two, so that no step
        // between grades is left out.
        check.One(t.DimensionalGearSetting, s =>
        [
            IsYield(3, [s.DsRare, s.DsHeroic, s.DsHeroicPlus, s.DsEpic, s.DsEpicPlus]), s.MergeEpicPlus >= 1, s.MergeLegend >= 1, s.MergeLegendPlus >= 1,
            IsYield(2, [s.DsEpicPlus, s.DsLegend, s.DsLegendPlus, s.DsLegendPlus2]), s.MergeLegendPlus2 >= 1, s.DsMysticToken >= 1, s.DsMysticPlusToken >= 1,
            s.DsMysticPlusToken < s.DsMysticToken + s.MergeMysticToken, s.DsMysticPlusPrism >= 1, s.DsMysticPlusPrism < s.MergeMysticPrism,
            s.DsMysticPlus2Token >= 1, s.DsMysticPlus2Token < s.DsMysticPlusToken + s.MergeMysticPlusToken, s.DsMysticPlus2Prism >= 1,
            s.DsMysticPlus2Prism < s.DsMysticPlusPrism + s.MergeMysticPlusPrism,
        ]);
    }

    /// <summary>
    /// Each yield must be at least 1 and below sources times the one before: for 3 sources, 1, 2, 5
    /// passes, but 1, 3 fails, as three pieces would give back all they cost.
    /// </summary>
    private static bool IsYield(int sources, int[] yields) => yields[0] >= 1 && yields.Zip(yields.Skip(1)).All(pair => pair.Second >= 1 && pair.Second < sources * pair.First);

    private static bool IsRising(params double[] values) => values.Zip(values.Skip(1)).All(pair => pair.Second > pair.First);

    private static List<double>[] Grades(DimensionalGearRow row) =>
    [
        row.ValueRare, row.ValueHeroic, row.ValueHeroicPlus, row.ValueEpic, row.ValueEpicPlus, row.ValueLegend, row.ValueLegendPlus, row.ValueLegendPlus2,
        row.ValueMystic, row.ValueMysticPlus, row.ValueMysticPlus2,
    ];

    /// <summary>
    /// Keeps each artifact beside its grade in slot order, which the check by ArtifactCount relies
    /// on.
    /// </summary>
    private static (int Id, MasterExtendedGradeType Grade)[] Sources(EternityCubeRow row) =>
        [(row.Artifact1, row.Grade1), (row.Artifact2, row.Grade2), (row.Artifact3, row.Grade3), (row.Artifact4, row.Grade4), (row.Artifact5, row.Grade5)];
}
