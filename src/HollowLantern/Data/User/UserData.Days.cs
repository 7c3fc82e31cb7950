namespace HollowLantern;

/// <summary>What comes once a day, from the midnight of the player's own clock.</summary>
public partial class UserData
{
    private const string PrismPassRewardId = "rw_prism_pass";

    /// <summary>Attendance comes in weeks: this many claimed stages, and it begins anew.</summary>
    private const int AttendanceDays = 7;

    /// <summary>Begins the account's new day, once. True when it did.</summary>
    public bool CheckDailyReset()
    {
        FollowClock();
        if (Timestamp.Now <= _dailyResetTimestamp) return false;
        (_dailyResetTimestamp, _forgeMagicClockUse) = (C.NextMidnight, 0);
        return true;
    }

    /// <summary>The day is spent even when there was nothing to claim.</summary>
    public ResultCode Attendance(out RewardResultInfo? rewardResultInfo)
    {
        rewardResultInfo = null;
        if (_nextAttendanceTimestamp.IsNotOver) return ResultCode.TimeRemained;
        _nextAttendanceTimestamp = C.NextMidnight;
        if (_mission.GetMissionData(M.MissionId_Attendance).Stage >= AttendanceDays) _mission.UnlockAndReset("attendance", 0);
        else _mission.Unlock("attendance", 0);
        _mission.Progress(MasterMissionType.Login, 1);
        ClaimStage(M.MissionId_Attendance, "Attendance reward", "", out rewardResultInfo);
        return ResultCode.Success;
    }

    /// <summary>The same for a main event.</summary>
    public ResultCode EventAttendance(string eventId, out RewardResultInfo? rewardResultInfo)
    {
        rewardResultInfo = null;
        if (!M.Data.TryGetMainEvent(eventId, out var row)) return ResultCode.NotFoundMainEvent;
        if (_eventAttendanceTimestamp.GetValueOrDefault(row.EventId).IsNotOver) return ResultCode.TimeRemained;
        _eventAttendanceTimestamp[row.EventId] = C.NextMidnight;
        _mission.Unlock(eventId, 0);
        _mission.Progress(MasterMissionType.EventLogin, eventId, 1);
        ClaimStage(row.AttendanceMissionId, "Event attendance reward", $"eventId: {eventId}, ", out rewardResultInfo);
        return ResultCode.Success;
    }

    private void ClaimStage(int missionId, string what, string whose, out RewardResultInfo? rewardResultInfo)
    {
        var stage = _mission.GetMissionData(missionId).Stage;
        var result = _mission.GetReward(missionId, stage, out rewardResultInfo);
        if (result != ResultCode.Success) L.LogError(LogCategory.Data, $"{what} error({result}). {whose}id:{missionId}, stage: {stage}");
    }

    public ResultCode PrismPassReward(out RewardResultInfo? rewardResultInfo)
    {
        rewardResultInfo = null;
        if (!IsPrismPassEnabled) return ResultCode.ItemNotOwned;
        if (_prismPassDailyTimestamp.IsNotOver) return ResultCode.TimeRemained;
        if (!MonetizationManager.TryGetRewardData(PrismPassRewardId, out var reward)) return ResultCode.Success;
        _prismPassDailyTimestamp = C.NextMidnight;
        AddRewards(reward.Elements, out rewardResultInfo);
        return ResultCode.Success;
    }
}
