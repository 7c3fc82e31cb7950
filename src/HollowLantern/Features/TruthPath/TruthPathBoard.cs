namespace HollowLantern;

/// <summary>What lies on the cells of a board, and what it is worth to the player.</summary>
internal static class TruthPathBoard
{
    public readonly record struct Cell(MasterTruthPath Row, MasterStandardGradeType Grade, bool IsRed);

    /// <summary>False at both ends, and for what no table knows.</summary>
    public static bool TryRead(int value, out Cell cell)
    {
        var id = new GradeId(Math.Abs(value));
        var isKnown = M.Data.TryGetTruthPath(id.ItemId, out var row);
        cell = new(row, isKnown ? id.Grade.ToStandard() : default, value < 0);
        return isKnown;
    }

    /// <summary>What ascension makes of everything.</summary>
    public static double Factor(UserData.IReadOnlyGameData data) => M.Data.TryGetAscension(data.AscensionLevel, out var ascension) ? ascension.Bonus : 1.0;

    /// <summary>At today's levels, without ascension.</summary>
    public static double ValueOf(Cell cell, UserData.IReadOnlyGameData data) =>
        cell.Row.GetValue(cell.Grade, cell.Row.GetLevelBonus(data.GetTruthPathUpgradeData(cell.Row.Id).Level));

    public static string Describe(MasterTruthPath row, double value, string color) =>
        Localization.GetUpgradeDesc(1, false, _ => row.Type, 1, _ => row.ValueType, (_, _) => value, color);
}
