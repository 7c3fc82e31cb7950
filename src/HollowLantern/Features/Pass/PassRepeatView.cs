using Engine;

namespace HollowLantern;

/// <summary>Behind the last level: a gift each time the same again was gathered.</summary>
public sealed class PassRepeatView : ScrollComponent<PassRepeatView.ViewData>
{
    public record struct ViewData(MasterMissionStage Master);

    [Field] private LocalizationText? _textDesc;
    [Field] private ElementView? _reward;
    [Field] private Gauge? _gaugePoint;
    [Field] private LocalizationText? _textPoint;
    [Field] private ToggleComponent? _toggleLocked, _toggleRewardReady;
    [Field] private WiredEvent<PassRepeatView> _onReward;

    public event Action<PassRepeatView>? OnReward;

    /// <summary>The levels before it aren't done yet.</summary>
    public bool IsLocked { get; private set; }

    public void Set(MasterMissionStage master) => Set(new ViewData(master));

    public override void Refresh()
    {
        var row = Data.Master;
        if (row.ByteBuffer is null)
        {
            E.SetTextArgument(_textDesc, "?");
            E.SetInfo(_reward, default);
            E.SetToggle(_toggleLocked, true);
            E.SetToggle(_toggleRewardReady, false);
            return;
        }
        var step = row.TargetIncrease;
        var data = UserData.Data.Mission.GetMissionData(row.Id);
        var current = M.GetMissionStage(data.Id, data.Stage);
        var points = current.ByteBuffer is null ? 0 : data.Value - current.TargetValue(data.Stage) + current.TargetIncrease;
        IsLocked = data.Value < row.Target - step;

        E.SetTextArgument(_textDesc, step);
        E.SetGauge(_gaugePoint, points, 0f, step);
        E.SetText(_textPoint, $"{points}");
        E.SetInfo(_reward, row.FirstReward());
        E.SetToggle(_toggleLocked, IsLocked);
        E.SetToggle(_toggleRewardReady, !IsLocked && data.IsRewardReady(data.Stage));
    }

    public void OnClickGetReward()
    {
        var row = Data.Master;
        if (row.ByteBuffer is null || IsLocked || !MissionClaim.Take(row.Id, UserData.Data.Mission.GetMissionData(row.Id).Stage, out var rewards)) return;
        MissionClaim.Show(rewards, null);
        Refresh();
        _onReward.Invoke(this);
        OnReward.SafeInvoke(this);
    }
}
