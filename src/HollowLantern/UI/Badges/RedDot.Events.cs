using Flag = HollowLantern.RedDot.TargetTypeFlag;

namespace HollowLantern;

// What the calendar brings.
public sealed partial class RedDot
{
    /// <summary>It has begun and isn't deleted yet; it may be over.</summary>
    public static bool IsMainEventExist(string id)
    {
        if (PlatformManager.Instance.RemoteConfig.MainEventDataSet?.Elements is not { } events) return false;
        foreach (var data in events)
            if (data.Id == id && IsListed(data, data.Delete)) return true;
        return false;
    }

    public static bool IsMainEventActive(string id)
    {
        foreach (var live in MainManager.Instance.LiveMainEvents)
            if (live.Id == id) return true;
        return false;
    }

    private static bool IsListed(EventBasicData data, Timestamp delete) => data.IsVersionValid && data.Start.IsOver && delete.IsNotOver;

    private static Flag CheckMainEvents()
    {
        var result = Flag.None;
        if (PlatformManager.Instance.RemoteConfig.MainEventDataSet?.Elements is not { } events) return result;
        foreach (var data in events)
            if (IsListed(data, data.Delete)) result |= Check(CheckType.MainEvent, data.Id ?? "");
        return result;
    }

    private static bool IsEventPassReady(string id) => M.Data.TryGetMainEvent(id, out var row)
        && (IsThere(row.PassMissionId) || IsThere(row.EpicPassMissionId) || IsThere(row.PassRepeatMissionId));

    private static bool IsThere(int missionId) => missionId >= 1 && IsMissionRewardExist(missionId);

    private static Flag CheckEventShop(string id)
    {
        var result = Flag.None;
        foreach (var row in M.ShopRows[id]) result |= CheckProduct(id, row.PlacementId);
        return result;
    }

    /// <param name="onlyPoints">After the end only what the gathered points bring.</param>
    private static bool IsGroupReady(string group, bool onlyPoints)
    {
        foreach (var row in M.GroupMissions[group])
            if ((!onlyPoints || row.Type == MasterMissionType.GetMissionPoint) && IsMissionRewardExist(row.Id)) return true;
        return false;
    }

    private static bool IsWeekendReady(string id)
    {
        if (PlatformManager.Instance.RemoteConfig.WeekendEventDataSet?.Elements is not { } events) return false;
        foreach (var data in events)
            if (data.Id == id && IsListed(data, data.Delete) && IsGroupReady(id, data.End.IsOver)) return true;
        return false;
    }
}
