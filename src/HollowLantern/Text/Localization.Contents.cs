/*
 * Turns rows of the master data into bonus texts by handing GetUpgradeDesc small functions that
 * read a line's type, value type and value at a level, plus the name of a colour. The kind of
 * value picks the overload: a double goes into the text as a number, while a LargeNumber is
 * written out first, with a sign unless it multiplies or divides. What has no levels passes level
 * 1 without a next one, and a single fixed value goes through One. A ByteBuffer that is null marks
 * a missing row and ends in an empty text before any other column is read.
 */
using static HollowLantern.DimensionalDiveTargetType;

namespace HollowLantern;

/// <summary>
/// What the things of each system do, a line for each bonus. No row, no text. A bonus that a caller gives is a percentage that
/// raises all values.
/// </summary>
public static partial class Localization
{
    public static string GetDesc(MasterUpgrade row, int level, bool includeNext, double bonus = 0.0)
    {
        if (row.ByteBuffer is null) return "";
        var factor = Factor(bonus);
        return C.GetDataIdType(row.Id) == DataIdType.EpicUpgrade
            ? GetUpgradeDesc(level, includeNext, row.TypeList, row.TypeListLength, _ => row.ValueType, (i, at) => (row.GetValue(i, at) * factor).ToDouble(), "research")
            : GetUpgradeDesc(level, includeNext, row.TypeList, row.TypeListLength, _ => row.ValueType, (i, at) => row.GetValue(i, at) * factor, true, "research");
    }

    /// <summary>
    /// There are no levels here: the 1 only fills the parameter, and the value function ignores it.
    /// </summary>
    public static string GetDesc(MasterSoulAltar row, double bonus = 0.0) => row.ByteBuffer is null ? "" : GetUpgradeDesc(
        1, false, row.TypeList, row.TypeListLength, _ => row.ValueType, (i, _) => row.SafeGetValueList(i) * Factor(bonus), "soul_altar");

    /// <param name="referValue">How far the player is with what the innovation grows with.</param>
    public static string GetDesc(MasterInnovation row, int referValue, int level, bool includeNext, double bonus = 0.0) => row.ByteBuffer is null ? "" : GetUpgradeDesc(
        level, includeNext, row.TypeList, row.TypeListLength, row.ReferType, referValue, row.ReferMultiplier,
        _ => row.ValueType, (_, at) => row.GetValue(at) * Factor(bonus), true, "innovation");

    /// <summary>
    /// As a LargeNumber the value gets its sign and its short form before it enters the text, so
    /// the text receives a finished string and not a number.
    /// </summary>
    public static string GetDesc(MasterCard row, int level, bool includeNext) => row.ByteBuffer is null ? "" : GetUpgradeDesc(
        level, includeNext, row.TypeList, row.TypeListLength, _ => row.ValueType, (i, at) => (LargeNumber)row.GetValue(i, at), true, "card");

    /// <summary>
    /// The bonus applies at whichever level is asked for, so the present and the next value rise
    /// together: with a bonus of 20, values of 10 and 15 show as 12 and 18.
    /// </summary>
    public static string GetDesc(MasterDivineBeast row, int level, bool includeNext, double bonus = 0.0) => row.ByteBuffer is null ? "" : GetUpgradeDesc(
        level, includeNext, row.TypeList, row.TypeListLength, _ => row.ValueType, (i, at) => row.GetValue(i, at) * Factor(bonus), "divine_beast");

    /// <summary>
    /// Value types are read by line here, so one row can mix lines that add with lines that
    /// multiply.
    /// </summary>
    public static string GetDesc(MasterModeScience row, int level, bool includeNext) => row.ByteBuffer is null ? "" : GetUpgradeDesc(
        level, includeNext, row.TypeList, row.TypeListLength, i => row.SafeGetValueTypeList(i), (i, at) => row.GetValue(i, at), true, "mode_science");

    public static string GetDesc(MasterModeDimension row, int level, bool includeNext) => row.ByteBuffer is null ? "" : GetUpgradeDesc(
        level, includeNext, row.TypeList, row.TypeListLength, i => row.SafeGetValueTypeList(i), (i, at) => row.GetValue(i, at), true, "mode_dimension");

    /// <summary>
    /// The value is worked out from the id, rank and level, not read from the row. The rank stays
    /// fixed, so the next value is that of the next level at the same rank.
    /// </summary>
    public static string GetDesc(MasterGoldenCubePower row, int rank, int level, bool includeNext) => row.ByteBuffer is null ? "" : GetUpgradeDesc(
        level, includeNext, _ => row.UpgradeType, 1, _ => row.ValueType, (_, at) => Expression.GoldenCubeGoldenPowerBonus(row.Id, rank, at), true, "golden_cube");

    public static string GetDesc(MasterTruthTree row) => row.ByteBuffer is null ? "" : GetUpgradeDesc(
        1, false, row.TypeList, row.TypeListLength, i => row.SafeGetValueTypeList(i), (i, _) => row.SafeGetValueList(i), "truth_tree");

    public static string GetDesc(MasterTruthUpgrade row, int level, bool includeNext) => row.ByteBuffer is null ? "" : GetUpgradeDesc(
        level, includeNext, row.TypeList, row.TypeListLength, i => row.SafeGetValueTypeList(i), (i, at) => row.GetValue(i, at), "truth_upgrade");

    /// <summary>
    /// The target decides how the text is filled: from 1 up, {0} is the target's name and {1} the
    /// value; below 1 there is no name and {0} is the value.
    /// </summary>
    public static string GetDesc(MasterDimensionTech row) => row.ByteBuffer is null ? "" : GetUpgradeDesc(
        1, false, row.TypeList, row.TypeListLength, (i, _) => row.SafeGetTargetList(i),
        i => row.SafeGetValueTypeList(i), (i, _) => row.SafeGetValueList(i), "dimension_tech");

    public static string GetDesc(MasterDimensionMilestone row) => row.ByteBuffer is null ? "" : One(row.Type, row.ValueType, row.Value, "dimension_milestone");

    /// <summary>What one of the seven tracks of a dive gives at a level.</summary>
    public static string GetDesc(MasterDimensionDiveObjective row, DimensionalDiveTargetType type)
    {
        // Beyond guarding against unknown types, this check lets the last arm of the switch stand
        // for DStone alone. It relies on Rank being the lowest of the tracks and DStone the
        // highest.
        if (row.ByteBuffer is null || type is < Rank or > DStone) return "";
        var (bonus, valueType, value) = type switch
        {
            Rank => (row.DiveRankType, row.DiveRankValueType, row.DiveRankValue),
            Dmg => (row.DmgLevelType, row.DmgLevelValueType, row.DmgLevelValue),
            Gold => (row.GoldLevelType, row.GoldLevelValueType, row.GoldLevelValue),
            Power => (row.PowerLevelType, row.PowerLevelValueType, row.PowerLevelValue),
            Soul => (row.SoulLevelType, row.SoulLevelValueType, row.SoulLevelValue),
            SciencePoint => (row.SciencePointLevelType, row.SciencePointLevelValueType, row.SciencePointLevelValue),
            _ => (row.DStoneLevelType, row.DStoneLevelValueType, row.DStoneLevelValue),
        };
        // A track may give nothing at this level; without this check it would still get a line,
        // made from the key of None.
        return bonus == MasterUpgradeType.None ? "" : One(bonus, valueType, value, "dimension_dive");
    }

    /// <summary>
    /// Only the rewards; GetConstraintDesc and GetGoalDesc describe the rules and the goal of the
    /// same row.
    /// </summary>
    public static string GetDesc(MasterDimensionDiveSpecialMission row) => row.ByteBuffer is null ? "" : GetUpgradeDesc(
        1, false, row.BonusTypes, row.BonusTypesLength, i => row.SafeGetBonusValueTypes(i), (i, _) => row.SafeGetBonusValues(i), "dimension_dive_special_bonus");

    /// <summary>Durations are numbers, all else has no upper bound. The first revelation only leads to the others.</summary>
    public static string GetDesc(MasterRevelation row, int level, bool includeNext)
    {
        if (row.ByteBuffer is null || row.Type == MasterUpgradeType.None) return "";
        // The duration goes in as a double, so its text decides the format. The others are written
        // as LargeNumber, with a sign unless they multiply or divide, and without the extra
        // decimals for small values.
        return row.Type == MasterUpgradeType.MiningTimeLimit
            ? GetUpgradeDesc(level, includeNext, _ => row.Type, 1, _ => row.ValueType, (_, at) => row.GetValue(at).ToDouble(), "revelation")
            : GetUpgradeDesc(level, includeNext, _ => row.Type, 1, _ => row.ValueType, (_, at) => row.GetValue(at), false, "revelation");
    }

    public static string GetDesc(MasterEternityCube row, double bonus = 0.0) => row.ByteBuffer is null ? "" : GetUpgradeDesc(
        1, false, row.TypeList, row.TypeListLength, i => row.SafeGetValueTypeList(i), (i, _) => row.SafeGetValueList(i) * Factor(bonus), "eternity_cube");

    public static string GetDesc(MasterQuantumUpgrade row, int level, bool includeNext) => row.ByteBuffer is null ? "" : GetUpgradeDesc(
        level, includeNext, row.TypeList, row.TypeListLength, i => row.SafeGetValueTypeList(i), (i, at) => row.GetValue(i, at), true, "quantum_upgrade");

    public static string GetDesc(MasterBuffEvent row) => row.ByteBuffer is null ? "" : One(row.UpgradeType, row.ValueType, row.Value, "buff_event");
    public static string GetDesc(MasterSpecialBuff row, int level, bool includeNext) => row.ByteBuffer is null ? "" : GetUpgradeDesc(
        level, includeNext, _ => row.Type, 1, _ => row.ValueType, (_, at) => row.GetValue(at), "buff_box");

    /// <summary>All that an artifact of a grade does.</summary>
    public static string GetDesc(MasterArtifact row, MasterExtendedGradeType grade)
    {
        // Needed although the parts check the row too: they would return empty texts, but the line
        // breaks between them would remain.
        if (row.ByteBuffer is null) return "";
        var text = GetDescMain(row, grade);
        // The parts add up, so a grade keeps what lower ones give: below Legendary one line, at
        // Legendary two, at Mystic three. This depends on the order of the grades in the enum.
        if (grade >= MasterExtendedGradeType.Legendary) text += "\n" + GetDescLegend(row);
        if (grade >= MasterExtendedGradeType.Mystic) text += "\n" + GetDescMystic(row);
        return text;
    }

    /// <summary>
    /// Only this part varies with the grade; the legendary and mystic values are fixed in the row.
    /// </summary>
    public static string GetDescMain(MasterArtifact row, MasterExtendedGradeType grade) =>
        row.ByteBuffer is null ? "" : One(row.Type, row.ValueType, row.GetValue(grade), "artifact");
    /// <summary>
    /// Does not look at the grade, so whoever calls it alone decides whether the part applies.
    /// </summary>
    public static string GetDescLegend(MasterArtifact row) =>
        row.ByteBuffer is null ? "" : One(row.LegendType, row.LegendValueType, row.LegendValue, "artifact");
    public static string GetDescMystic(MasterArtifact row) =>
        row.ByteBuffer is null ? "" : One(row.MysticType, row.MysticValueType, row.MysticValue, "artifact");

    /// <summary>
    /// Unlike an artifact, a gear can have several main lines. The grade is the same for all of
    /// them and the index picks the line.
    /// </summary>
    public static string GetDescMain(MasterDimensionalGear row, MasterExtendedGradeType grade) => row.ByteBuffer is null ? "" : GetUpgradeDesc(
        1, false, row.Type, row.TypeLength, i => row.SafeGetValueType(i), (i, _) => row.GetValue(grade, i), "dimensional_gear");
    public static string GetDescLegend(MasterDimensionalGear row) =>
        row.ByteBuffer is null ? "" : One(row.LegendType, row.LegendValueType, row.LegendValue, "dimensional_gear");
    public static string GetDescMystic(MasterDimensionalGear row) =>
        row.ByteBuffer is null ? "" : One(row.MysticType, row.MysticValueType, row.MysticValue, "dimensional_gear");

    /// <summary>
    /// Wraps fixed values in functions that ignore index and level. Without a colour the value
    /// keeps that of the text, as GetItemDesc uses it.
    /// </summary>
    private static string One(MasterUpgradeType type, MasterUpgradeValueType valueType, double value, string? color) =>
        GetUpgradeDesc(1, false, _ => type, 1, _ => valueType, (_, _) => value, color);

    /// <summary>
    /// From percent to multiplier: 0 gives 1 and changes nothing, 50 gives 1.5.
    /// </summary>
    private static double Factor(double bonus) => 1.0 + bonus * 0.01;
}
