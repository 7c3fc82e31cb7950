using Engine;
using static HollowLantern.UICachingType;

namespace HollowLantern;

/// <summary>The week of gifts for coming back. It only shows them: whoever opens it has handed them over, and tells which.</summary>
[UIResourcePath("UI/Attendance", "UIAttendance"), UIManage(UIInstanceType.Single, NonCaching)]
public sealed partial class UIAttendance : UIPopup
{
    [Field] private AttendanceView[] _views = [];

    /// <summary>The mark of the prism pass's gift.</summary>
    [Field] private TweenController? _tweenPrismPassReward;

    /// <summary>For so long after opening a new gift can't be tapped away.</summary>
    [Field] private float _closeDelay = 1f;

    private bool _isReward, _isPrismPassReward;
    private UserMission.MissionData _missionData;
    private double _time;

    /// <summary>Whether the day's gift has just been handed over.</summary>
    public void Set(bool isReward) => _isReward = isReward;

    /// <summary>The same for the gift of the prism pass.</summary>
    public void SetPrismPass(bool isReward) => _isPrismPassReward = isReward;

    protected override void OnOpen()
    {
        base.OnOpen();
        _missionData = UserData.Data.Mission.GetMissionData(M.MissionId_Attendance);
        for (var i = 0; i < _views.Length; i++)
        {
            var row = M.GetMissionStage(M.MissionId_Attendance, i);
            _views[i].Set(i + 1, row.ByteBuffer is null ? null : row.RewardId, _missionData.Stage == i + 1, i < _missionData.Stage);
        }
        if (_tweenPrismPassReward.Exists()) _tweenPrismPassReward.Set(UserData.Data.IsPrismPassEnabled && UserData.Data.PrismPassDailyTimestamp.IsNotOver, true);
        _isReward = _isPrismPassReward = false;
        _time = App.Clock.UnscaledTime;
    }

    protected override void OnEndShow()
    {
        base.OnEndShow();
        if (_isReward && _missionData.Stage >= 1 && _missionData.Stage <= _views.Length) _views[_missionData.Stage - 1].ShowFx();
        if (!_isPrismPassReward || !_tweenPrismPassReward.Exists()) return;
        _tweenPrismPassReward.HideImmediately();
        _tweenPrismPassReward.Show();
    }

    /// <summary>For the key on the paper too.</summary>
    public void OnClickClose() => OnClickDimmedScreen();

    protected override void OnClickDimmedScreen()
    {
        if ((_isReward || _isPrismPassReward) && App.Clock.UnscaledTime - _time < _closeDelay) return;
        base.OnClickDimmedScreen();
    }
}
