namespace HollowLantern;

public sealed partial class MissionView
{
    public void RefreshProgress()
    {
        var master = Data.Master;
        if (master.ByteBuffer is null) return;
        var data = UserData.Data.Mission.GetMissionData(master.Id);
        var isFinished = _masterCurrentStage.ByteBuffer is null;
        SetProgress(master.Type.IsLargeNumberType(), data, isFinished ? _masterPrevStage : _masterCurrentStage);
        E.SetToggle(_toggleRewardReady, !isFinished && _isProgressGoal && !Data.IsLocked);
    }

    public void SetProgress(bool isLargeNumber, UserMission.MissionData data, MasterMissionStage masterStage)
    {
        _isProgressGoal = false;
        if (masterStage.ByteBuffer is null)
        {
            E.SetGauge(_gaugeProgress, 0f, 0f, 1f);
            ShowProgress(isLargeNumber ? Extensions.Display(data.LargeNumberValue, false) : $"{data.Value:N0}", null);
        }
        else if (isLargeNumber)
        {
            var target = masterStage.TargetLargeNumberValue(data.Stage);
            _isProgressGoal = data.LargeNumberValue >= target;
            E.SetGauge(_gaugeProgress, (data.LargeNumberValue / target).ToFloat(), 0f, 1f);
            ShowProgress(Extensions.Display(data.LargeNumberValue, false), Extensions.Display(target, false));
        }
        else
        {
            var target = masterStage.TargetValue(data.Stage);
            _isProgressGoal = data.Value >= target;
            E.SetGauge(_gaugeProgress, data.Value, 0f, target);
            ShowProgress($"{data.Value:N0}", $"{target:N0}");
        }
    }

    private void ShowProgress(string value, string? target) => E.SetText(_textProgress, target is null || !_displayTargetValue ? value : $"{value}/{target}");
}
