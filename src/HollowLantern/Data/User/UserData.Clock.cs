namespace HollowLantern;

public partial class UserData
{
    /// <summary>Takes back the times that a clock running ahead has written.</summary>
    public void FixTimestamp()
    {
        _creationTimestamp = C.FixTimestamp(_creationTimestamp, 0);
        _localSavedTimestamp = C.FixTimestamp(_localSavedTimestamp, 0);
        _cloudSavedTimestamp = C.FixTimestamp(_cloudSavedTimestamp, 0);
        _loginTimestamp = C.FixTimestamp(_loginTimestamp, 0);
        _liveTimestamp = C.FixTimestamp(_liveTimestamp, 0);
        _newWorldModeLockedTimestamp = C.FixTimestampDate(_newWorldModeLockedTimestamp, 1);
        _dailyResetTimestamp = C.FixTimestampDate(_dailyResetTimestamp, 1);
        _nextAttendanceTimestamp = C.FixTimestampDate(_nextAttendanceTimestamp, 1);
        foreach (var id in _eventAttendanceTimestamp.Keys.ToArray())
            _eventAttendanceTimestamp[id] = C.FixTimestampDate(_eventAttendanceTimestamp[id], 1);
    }
}
