using System.Collections;
using Engine;

namespace HollowLantern;

/// <summary>How long the festival lasts, and the gifts for each of its days.</summary>
public sealed class MainEventMainPanel : MainEventPanel
{
    [Field] private LocalizationText? _textDate, _textRemain;
    [Field] private ToggleComponent? _toggleClosed;
    [Field] private AttendanceView[] _attendanceViews = [];

    /// <summary>Seconds from the day's gift to the popup that shows it.</summary>
    [Field] private float _rewardAnimationDelay = 1f;

    private UserMission.MissionData _missionData;

    public override void Set(MainEventData? data, RewardResultInfo? rewardResultInfo)
    {
        base.Set(data, rewardResultInfo);
        if (rewardResultInfo is not null) Play(Present(), rewardResultInfo);
    }

    public override void Refresh()
    {
        RefreshAttendance();
        RefreshTime();
    }

    /// <summary>The games are what a festival is there for.</summary>
    public void OnClickStalls() => GetAbove<UIMainEvent>()?.ShowStalls();

    protected override void OnEnable()
    {
        UIManager.Instance.OnTimeSeconds += RefreshTime;
        UIManager.Instance.OnDateChanged += RefreshAttendance;
        Refresh(); // Days may have come while another page was seen.
    }

    protected override void OnDisable()
    {
        UIManager.Instance.OnTimeSeconds -= RefreshTime;
        UIManager.Instance.OnDateChanged -= RefreshAttendance;
    }

    private void RefreshTime()
    {
        E.SetToggle(_toggleClosed, Data is null || Data.End.IsOver);
        if (Data is null)
        {
            E.SetText(_textDate, "");
            E.SetText(_textRemain, "");
            return;
        }
        E.SetTextKey(_textDate, "end_date", C.GetFullTimeString((DateTime)Data.End));
        E.SetText(_textRemain, C.GetTimeRemainMessage(Data.End.RemainSecondsInt));
    }

    private void RefreshAttendance()
    {
        var isKnown = TryGetMaster(out var master);
        if (isKnown) UserData.Data.Mission.TryGetMissionData(master.AttendanceMissionId, out _missionData);
        for (var i = 0; i < _attendanceViews.Length; i++)
        {
            if (isKnown)
            {
                var row = M.GetMissionStage(master.AttendanceMissionId, i);
                _attendanceViews[i].Set(i + 1, row.ByteBuffer is null ? null : row.RewardId, i == _missionData.Stage - 1, i < _missionData.Stage);
            }
            _attendanceViews[i].Object.SetActive(isKnown);
        }
    }

    private IEnumerator Present()
    {
        if (_missionData.Stage >= 1 && _missionData.Stage <= _attendanceViews.Length) _attendanceViews[_missionData.Stage - 1].ShowFx();
        yield return new WaitForSeconds(_rewardAnimationDelay, isUnscaled: true);
    }
}
