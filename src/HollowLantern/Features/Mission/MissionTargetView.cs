using Engine;

namespace HollowLantern;

/// <summary>A stage on the bar of a mission: what it asks for, what it pays.</summary>
public sealed class MissionTargetView : UIComponent
{
    [Field] private LocalizationText? _textTarget;
    [Field] private ElementView? _reward;
    [Field] private ToggleComponent? _toggleRewardReady, _toggleReceived;
    [Field] private WiredEvent<MissionTargetView> _onRewarded;

    private int _missionId, _stage;

    public event Action<MissionTargetView>? OnRewarded;

    public void Set(int missionId, int stage)
    {
        (_missionId, _stage) = (missionId, stage);
        Refresh();
    }

    public void Refresh()
    {
        var row = M.GetMissionStage(_missionId, _stage);
        var isValid = M.Data.TryGetMission(_missionId, out var master) && row.ByteBuffer is not null;
        if (isValid)
        {
            E.SetText(_textTarget, master.Type.IsLargeNumberType() ? Extensions.Display(row.TargetLargeNumberValue(_stage), false) : $"{row.TargetValue(_stage)}");
            E.SetInfo(_reward, row.FirstReward());
            if (UserData.Data.Mission.TryGetMissionData(_missionId, out var data))
            {
                E.SetToggle(_toggleRewardReady, data.IsRewardReady(_stage));
                E.SetToggle(_toggleReceived, data.IsRewarded(_stage));
            }
        }
        Object.SetActive(isValid);
    }

    public void OnClickGetReward() => MissionClaim.Show(_missionId, _stage, () =>
    {
        if (!this.Exists()) return;
        Refresh();
        _onRewarded.Invoke(this);
        OnRewarded.SafeInvoke(this);
    });

    protected override void OnEnable()
    {
        base.OnEnable();
        Refresh();
    }
}
