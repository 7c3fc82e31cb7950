/*
 * Checks the tables and settings of the truth features: costs, targets, growth, grades and the
 * limits set by the screens. `Check` goes through upgrades, enlightenment and ascension itself and
 * hands the two drawn features to `Meditation` and `TruthPath`. Both of these use `IsSum` for the
 * type of value and `IsGraded` for the weights of the five grades. The findings go to the
 * `Checker` passed along, and the tables are only read.
 */
using MasterData;

namespace Content.Tables.Rules;

/// <summary>Truth upgrades, meditation, enlightenment, the truth path and ascension.</summary>
public static class Truth
{
    /// <summary>What the screens have room for: the side of a board, the boards that wait, and a light for each level of enlightenment.</summary>
    private const int BoardSide = 5, Thumbnails = 3, Lights = 20;

    public static void Check(Checker check, MasterTables t)
    {
        check.One(t.TruthTreeSetting, s => [s.ResetPrice >= 1, s.ResetPriceUp >= 0]);
        check.Kinds(t.TruthUpgrade, DataIdType.TruthUpgrade);
        check.Each(t.TruthUpgrade, row => [row.Name is not null, row.TypeList.Count > 0, row.MaxLevel >= 1, row.Cost >= 1, row.CostUp >= 0, row.CostUp % 1 == 0]);
        // Compares a row with all those before it, and equal ranks are fine: 3, 3, 5 passes, while
        // in 3, 5, 4 the last row is reported.
        check.Must(t.TruthUpgrade, "open no earlier than the row before", row =>
            t.TruthUpgrade.TakeWhile(before => before != row).All(before => before.UnlockRank <= row.UnlockRank));

        Meditation(check, t);
        TruthPath(check, t);

        check.One(t.EnlightenSetting, s => [s.TrainingSpeed > 0, s.TrainingSpeedUp > 1]);
        check.Ladder(t.Enlighten);
        // A level above `Lights` would have no light to show it, so a longer ladder needs a larger
        // screen first.
        check.Must(t.Enlighten, "have a light on the spring", row => row.Level <= Lights);
        check.Each(t.Enlighten, row => [row.Bonus >= 1]);
        check.Rising(t.Enlighten, row => row.Bonus);
        check.Each(t.Enlighten, row =>
        [
            row.SoulTarget >= 1, row.SoulCost >= 1, row.SoulCostUp > 0, row.MindTarget >= 1, row.MindCost >= 1, row.MindCostUp > 0, row.TruthTarget >= 1,
            row.TruthCost >= 1, row.EnlightenCost >= 1,
        ]);
        check.One(t.AscensionSetting, s => [s.TrainingSpeed > 0, s.TrainingSpeedUp > 1]);
        check.Ladder(t.Ascension);
        check.Rising(t.Ascension, row => row.Bonus);
        check.Each(t.Ascension, row =>
        [
            row.Bonus >= 1, row.MindTarget >= 1, row.MindCost >= 1, row.MindCostUp > 0, row.TimeTarget >= 1, row.TimeCost >= 1, row.TruthTarget >= 1,
            row.TruthCost >= 1, row.AscensionCost >= 1,
        ]);
    }

    private static void Meditation(Checker check, MasterTables t)
    {
        check.Names(t.Meditation, row => row.BonusId, t.Meditation);
        // The four values may be equal but mustn't fall from one grade to the next. Only the
        // common one is compared with 0, as the others are at least as large.
        check.Each(t.Meditation, row =>
        [
            row.BonusId != 0, row.Chance is > 0 and <= 100, row.UnlockCost >= 1, row.UpgradeCost >= 1, row.UpgradeCostup >= 0,
            row.ValueCommon > 0, row.ValueCommon <= row.ValueRare, row.ValueRare <= row.ValueEpic, row.ValueEpic <= row.ValueLegend, IsSum(row.ValueType),
        ]);
        // `IsGraded` asks for five weights, with the middle three above 0; the first and last may
        // be 0. The closing rule lowers each weight by 99 steps of a negative growth and wants at
        // least 0: 50 with -0.5 leaves 0.5 and passes, 50 with -0.6 leaves -9.4 and fails.
        // Positive growth counts as 0 there, since it can't push a weight below 0.
        check.One(t.MeditationSetting, s =>
        [
            s.SkillLevelMax >= 1, s.CostMax >= 1, s.Time > 0, IsGraded(s.GradeWeight), s.GradeWeightUp.Count == 5, s.GradeWeightPow.Count == 5,
            s.GradeWeightPow.TrueForAll(pow => pow > 0), s.GradeWeightUp101.Count == 5, s.GradeWeightPow101.Count == 5,
            s.GradeWeightPow101.TrueForAll(pow => pow is >= 0 and <= 1.1),
            s.GradeWeight.Zip(s.GradeWeightUp).All(grade => grade.First + 99 * Math.Min(grade.Second, 0) >= 0),
        ]);
    }

    private static void TruthPath(Checker check, MasterTables t)
    {
        check.Each(t.TruthPath, row =>
        [
            row.Weight > 0, row.UpgradeCost >= 1, row.UpgradeCostup >= 0, row.ValueCommon > 0, row.ValueCommon <= row.ValueRare,
            row.ValueRare <= row.ValueEpic, row.ValueEpic <= row.ValueLegend, IsSum(row.ValueType),
        ]);
        // The grid must have exactly the side that the screen draws, and the boards created at
        // once must fit its thumbnails. With a side of 5 there are 25 cells, so RedCellMax may be
        // 23 at most.
        check.One(t.TruthPathSetting, s =>
        [
            s.DayLimit >= 1, s.GridCreationCount is >= 1 and <= Thumbnails, s.GridSize == BoardSide, s.CostUnit >= 1, s.CostMax >= s.CostUnit, s.RedCellMin >= 0,
            s.RedCellMin <= s.RedCellMax, s.RedCellMax <= s.GridSize * s.GridSize - 2, IsGraded(s.GradeWeight), s.GradeWeightPow.Count == 5,
            s.GradeWeightPow.TrueForAll(pow => pow > 0), s.PathResetCost >= 1,
        ]);
    }

    /// <summary>All that a walk finds is added up, and a sum of factors means nothing.</summary>
    private static bool IsSum(MasterUpgradeValueType type) => type is not (MasterUpgradeValueType.Multiply or MasterUpgradeValueType.Divide);

    /// <summary>Common, rare, epic, legendary, mystic: the three in the middle can always be drawn.</summary>
    private static bool IsGraded(List<double> weights) => weights.Count == 5 && weights.TrueForAll(weight => weight >= 0) && weights[1..4].TrueForAll(weight => weight > 0);
}
