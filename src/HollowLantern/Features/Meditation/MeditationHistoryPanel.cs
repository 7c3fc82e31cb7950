using Engine;

namespace HollowLantern;

/// <summary>What the last runs brought, the newest at the foot, where the list opens.</summary>
public sealed class MeditationHistoryPanel : MachineUI
{
    [Field] private ScrollPanel _list = null!;
    [Field] private MeditationHistoryView _row = null!;

    /// <summary>How often each grade came.</summary>
    [Field] private GradeValues? _counts;
    [Field] private ToggleComponent? _toggleEmpty;

    protected override void Listen(UserData save, Game game, bool isOn)
    {
        save.OnMeditationComplete -= MarkChanged;
        if (isOn) save.OnMeditationComplete += MarkChanged;
    }

    protected override void Draw(Game game, UserData.IReadOnlyGameData data)
    {
        var rows = new List<MeditationHistoryView.ViewData>();
        var counts = new Dictionary<MasterStandardGradeType, int>();
        Timestamp last = default;
        foreach (var found in data.MeditationHistory)
        {
            var grade = (MasterStandardGradeType)found.Grade;
            rows.Add(new(found.Timestamp, found.Id, grade, found.Value, Line: found.Timestamp != last));
            last = found.Timestamp;
            counts[grade] = counts.GetValueOrDefault(grade) + 1;
        }
        _list.Show(rows, _row);
        _list.MoveTo(rows.Count - 1, center: false);
        E.SetToggle(_toggleEmpty, rows.Count == 0);
        _counts?.Set(game.UpgradeStatus.Get(MasterUpgradeType.MeditationMysticGrade, 0) > 0, grade => $"{counts.GetValueOrDefault(grade)}");
    }
}
