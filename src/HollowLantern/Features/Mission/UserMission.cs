namespace HollowLantern;

/// <summary>
/// The mission book. A mission has a record once its group is unlocked; from then on it counts, whether it is expired,
/// claimed or neither.
/// </summary>
public partial class UserMission
{
    private UserData? _data;
    private UserDataEventInvoker? _event;

    /// <summary>Missions by what they count, and those that count only a part of it.</summary>
    private readonly Dictionary<MasterMissionType, List<int>> _missionsGroupByType = [];
    private readonly Dictionary<(MasterMissionType, string), List<int>> _missionsGroupByFullType = [];

    /// <summary>A mission counted, perhaps without getting on.</summary>
    public event Action<int>? OnProgress;

    /// <summary>A stage of a mission was claimed.</summary>
    public event Action<int, int>? OnGetReward;

    /// <summary>Missions may have begun anew, or opened.</summary>
    public event Action? OnRefreshed;

    public void Init(UserData data)
    {
        (_data, _event) = (data, data);
    }

    /// <summary>Finds out which missions count what.</summary>
    public void Ready()
    {
        _missionsGroupByType.Clear();
        _missionsGroupByFullType.Clear();
        foreach (var row in M.Data.MissionList)
        {
            if (string.IsNullOrWhiteSpace(row.Subtype)) Add(_missionsGroupByType, row.Type, row.Id);
            else Add(_missionsGroupByFullType, (row.Type, row.Subtype), row.Id);
        }
    }

    private static void Add<TKey>(Dictionary<TKey, List<int>> groups, TKey key, int id) where TKey : notnull
    {
        if (!groups.TryGetValue(key, out var missions)) groups[key] = missions = [];
        missions.Add(id);
    }

    /// <summary>Unlocks a group and begins every mission of it anew.</summary>
    public void UnlockAndReset(string groupId, Timestamp expiryTimestamp) => Unlock(true, groupId, expiryTimestamp);

    /// <summary>Unlocks what is new in a group. What is there goes on, with the new end.</summary>
    public void Unlock(string groupId, Timestamp expiryTimestamp) => Unlock(false, groupId, expiryTimestamp);

    private void Unlock(bool isReset, string groupId, Timestamp expiryTimestamp)
    {
        foreach (var row in M.GroupMissions[groupId])
        {
            var data = isReset ? new() { Id = row.Id } : GetMissionData(row.Id);
            _missions[row.Id] = data with { ExpiryTimestamp = expiryTimestamp };
        }
    }

    public MissionData GetMissionData(int id)
    {
        TryGetMissionData(id, out var data);
        return data;
    }

    public bool TryGetMissionData(int id, out MissionData data)
    {
        if (_missions.TryGetValue(id, out data)) return true;
        data = new() { Id = id };
        return false;
    }

    public ResultCode SetMissionData(MissionData data)
    {
        if (data.Id == 0) return ResultCode.InvalidArgument;
        _missions[data.Id] = data;
        return ResultCode.Success;
    }

    public void RemoveMissionData(int id) => _missions.Remove(id);
}
