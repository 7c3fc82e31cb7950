namespace HollowLantern;

public partial class UserData
{
    /// <summary>Takes back the times that a clock running ahead has written.</summary>
    public void FixTimestamp()
    {
        NotAhead(ref _creationTimestamp);
        NotAhead(ref _localSavedTimestamp);
        NotAhead(ref _cloudSavedTimestamp);
        NotAhead(ref _loginTimestamp);
        NotAhead(ref _liveTimestamp);
        NotAfterToday(ref _newWorldModeLockedTimestamp);
        FixDays();
        _mainGame.FixTimestamp();
        _newWorldGame.FixTimestamp();
    }

    /// <summary>A clock that ran ahead for a while must not keep the next day away for long.</summary>
    private void FixDays()
    {
        NotAfterToday(ref _dailyResetTimestamp);
        NotAfterToday(ref _nextAttendanceTimestamp);
        NotAfterToday(ref _prismPassDailyTimestamp);
        foreach (var id in _eventAttendanceTimestamp.Keys.ToArray())
            _eventAttendanceTimestamp[id] = C.FixTimestampDate(_eventAttendanceTimestamp[id], 1);
    }

    private static void NotAhead(ref Timestamp time) => time = C.FixTimestamp(time, 0);
    private static void NotAfterToday(ref Timestamp time) => time = C.FixTimestampDate(time, 1);
}
