namespace HollowLantern;

public partial class UserMission
{
    // Reports what the player did: an amount to add, or for some kinds the value that was reached. Missions with a subtype
    // hear only of exactly that one.
    public void Progress(MasterMissionType type, long value)
    {
        if (_missionsGroupByType.TryGetValue(type, out var missions)) Progress(missions, type, value);
    }

    public void Progress(MasterMissionType type, string subtype, long value)
    {
        if (_missionsGroupByFullType.TryGetValue((type, subtype), out var missions)) Progress(missions, type, value);
    }

    public void Progress(MasterMissionType type, LargeNumber value)
    {
        if (_missionsGroupByType.TryGetValue(type, out var missions)) Progress(missions, type, value);
    }

    public void Progress(MasterMissionType type, string subtype, LargeNumber value)
    {
        if (_missionsGroupByFullType.TryGetValue((type, subtype), out var missions)) Progress(missions, type, value);
    }

    private void Progress(List<int> missions, MasterMissionType type, long value)
    {
        foreach (var id in missions)
        {
            if (!_missions.TryGetValue(id, out var data)) continue;
            _missions[id] = data with { Value = type.IsMaximumValueType() ? Math.Max(data.Value, value) : ToLong((Int128)data.Value + value) };
            OnProgress?.Invoke(id);
        }
    }

    private void Progress(List<int> missions, MasterMissionType type, LargeNumber value)
    {
        foreach (var id in missions)
        {
            if (!_missions.TryGetValue(id, out var data)) continue;
            _missions[id] = data with { LargeNumberValue = type.IsMaximumValueType() ? MathUtil.Max(data.LargeNumberValue, value) : data.LargeNumberValue + value };
            OnProgress?.Invoke(id);
        }
    }

    private static long ToLong(Int128 value) => (long)Int128.Clamp(value, long.MinValue, long.MaxValue);
}
