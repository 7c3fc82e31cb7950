using Engine;

namespace HollowLantern;

/// <summary>A bonus that a run left, or that it left none.</summary>
public sealed class MeditationHistoryView : ScrollComponent<MeditationHistoryView.ViewData>
{
    [Field] private LocalizationText? _textTimestamp, _textDesc;
    [Field] private IconLoader? _icon;

    /// <summary>The grade in small letters, or "none".</summary>
    [Field] private ToggleGroupComponent? _toggleGrade;
    [Field] private ToggleComponent? _toggleLine;

    /// <param name="Id">The skill; 0 if none hit.</param>
    /// <param name="Line">It is the first of its run.</param>
    public readonly record struct ViewData(Timestamp Timestamp, int Id, MasterStandardGradeType Grade, double Value, bool Line);

    public override void Refresh()
    {
        E.SetText(_textTimestamp, Data.Line ? C.GetFullTimeString((DateTime)Data.Timestamp) : "");
        E.SetToggle(_toggleLine, Data.Line);
        var (grade, value) = (Data.Grade, Data.Value);
        if (M.Data.TryGetMeditation(Data.Id, out var row))
        {
            E.LoadIcon(_icon, new ElementId { Type = MasterElementType.Bonus, Id = (int)row.Type });
            E.SetToggle(_toggleGrade, grade.ToString().ToLowerInvariant());
            E.SetLocalizeFunction(_textDesc, () => Describe(row, value));
            return;
        }
        E.LoadIcon(_icon, default(ElementId));
        E.SetToggle(_toggleGrade, "none");
        if (Data.Id == 0) E.SetTextKey(_textDesc, "meditation_no_bonus");
        else E.SetText(_textDesc, "");
    }

    /// <summary>What a skill has given so far, or once.</summary>
    internal static string Describe(MasterMeditation row, double value) =>
        Localization.GetUpgradeDesc(1, false, _ => row.Type, 1, _ => row.ValueType, (_, _) => value, "meditation");
}
