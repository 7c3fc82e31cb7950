using Engine;
using static HollowLantern.DimensionalDiveTargetType;

namespace HollowLantern;

/// <summary>A level of a record: what it asks for, what it gives for good, and what it pays once.</summary>
public sealed class ChallengeDiveObjectiveView : ScrollComponent<ChallengeDiveObjectiveView.ViewData>
{
    public record struct ViewData(DimensionalDiveTargetType Type, MasterDimensionDiveObjective Master, int AchievedLevel);

    /// <summary>The first level is where everyone begins: it asks for nothing and gives nothing.</summary>
    private const int FirstPaid = 2;

    [Field] private LocalizationText? _textLevel, _textTarget;
    [Field] private ToggleComponent? _toggleShotTarget, _toggleAchieved, _toggleEmpty, _toggleReady;
    [Field] private List<IconLoader?> _icons = [];
    [Field] private List<LocalizationText?> _textDesc = [];
    [Field] private ElementView? _reward;
    [Field] private WiredEvent<ChallengeDiveObjectiveView> _onRewarded;

    private int _missionId;

    public event Action<ChallengeDiveObjectiveView>? OnRewarded;

    private bool HasRow => Data.Master.ByteBuffer is not null;
    private int Stage => Data.Master.Level - FirstPaid;

    public override void Refresh()
    {
        if (!HasRow) return;
        var (type, row, level) = (Data.Type, Data.Master, Data.Master.Level);
        var isPaid = level >= FirstPaid;
        _missionId = DiveTrack.MissionOf(type);
        E.SetText(_textLevel, $"{level}");
        E.SetToggle(_toggleShotTarget, type != Rank);
        E.SetText(_textTarget, isPaid && type != Rank && DiveTrack.TargetOf(level, type) is { } target ? target.Display() : "");
        E.SetToggle(_toggleAchieved, DiveTrack.AchievedLevel(UserData.Data.ChallengeDive, type) >= level);
        foreach (var icon in _icons) E.LoadIcon(icon, new ElementId { Type = MasterElementType.Bonus, Id = (int)DiveTrack.BonusOf(row, type) });
        foreach (var text in _textDesc) E.SetText(text, isPaid ? Localization.GetDesc(row, type) : "");
        E.SetToggle(_toggleEmpty, !isPaid);
        var reward = isPaid ? Reward(type, level) : default;
        if (_reward.Exists()) _reward.Info = reward;
        E.SetToggle(_toggleReady, reward is { Type: not MasterElementType.None, IsLocked: false, IsCompleted: false });
    }

    public void OnClickReward()
    {
        if (!HasRow || !MissionClaim.Take(_missionId, Stage, out var rewards)) return;
        MissionClaim.Show(rewards, null);
        Refresh();
        _onRewarded.Invoke(this);
        OnRewarded.SafeInvoke(this);
    }

    private ElementInfo Reward(DimensionalDiveTargetType type, int level)
    {
        if (!MonetizationManager.TryGetRewardData($"rw_dive_{DiveTrack.KeyOf(type)}_{level}", out var bundle) || bundle.Elements is not [var first, ..]) return default;
        UserData.Data.Mission.TryGetMissionData(_missionId, out var progress);
        var isRewarded = progress.IsRewarded(Stage);
        return first with { IsLocked = progress.Value < level && !isRewarded, IsCompleted = isRewarded };
    }
}
