using Engine;
using QuenAsset;

namespace HollowLantern;

/// <summary>What the last runs brought, the newest at the foot, where the list opens.</summary>
public sealed class MeditationHistoryPanel : GameContentsUI
{
    [Field] private ScrollPanel _list = null!;
    [Field] private MeditationHistoryView _row = null!;

    /// <summary>How often each grade came.</summary>
    [Field] private GradeValues? _counts;
    [Field] private ToggleComponent? _toggleEmpty;

    private bool _isChanged;

    protected override void Refresh(Game? game)
    {
        base.Refresh(game);
        if (GameData is null) return;
        Show();
    }

    protected override void Listen(UserData save, Game game, bool isOn)
    {
        save.OnMeditationComplete -= OnMeditationComplete;
        if (isOn) save.OnMeditationComplete += OnMeditationComplete;
    }

    protected override void OnUpdate()
    {
        if (_isChanged && GameData is not null) Show();
    }

    private void OnMeditationComplete(UserData.IReadOnlyGameData data) => _isChanged |= data == GameData;

    private void Show()
    {
        _isChanged = false;
        var rows = new List<MeditationHistoryView.ViewData>();
        var counts = new Dictionary<MasterStandardGradeType, int>();
        Timestamp last = default;
        foreach (var found in GameData!.MeditationHistory)
        {
            var grade = (MasterStandardGradeType)found.Grade;
            rows.Add(new(found.Timestamp, found.Id, grade, found.Value, Line: found.Timestamp != last));
            last = found.Timestamp;
            counts[grade] = counts.GetValueOrDefault(grade) + 1;
        }
        _list.Show(rows, _row);
        _list.MoveTo(rows.Count - 1, center: false);
        E.SetToggle(_toggleEmpty, rows.Count == 0);
        _counts?.Set(Game!.UpgradeStatus.Get(MasterUpgradeType.MeditationMysticGrade, 0) > 0, grade => $"{counts.GetValueOrDefault(grade)}");
    }
}
