namespace HollowLantern;

/// <summary>Festivals come back under the names that they had, and each time everything in them is new.</summary>
public partial class UserData
{
    /// <summary>
    /// A festival begins at the player's own midnight, so a journey moves its start by hours. Only one that begins days later is another one.
    /// </summary>
    public static readonly TimeSpan AnotherEvent = TimeSpan.FromDays(3);

    /// <summary>Whoever meets a festival that has begun says so. The first time, what the last one of this name has left is forgotten.</summary>
    public void BeginFestival(string id, Timestamp start)
    {
        var key = StartKey(id);
        if (!M.Data.TryGetMainEvent(id, out var row) || start - (Timestamp)GetStateValue(key) <= AnotherEvent) return;
        SetState(key, start);
        _eventAttendanceTimestamp.Remove(row.EventId);
        _eventPointMissionValue.Remove(row.EventId);
        if (_eventPoint.Remove(row.EventId)) RaiseValueChanged(MasterElementType.EventPoint, row.EventId, mode: MasterGameModeType.Main);
        RemoveState(id + "_pass");
        foreach (var group in (ReadOnlySpan<string>)["", "_pass", "_mission", "_mission_epic"])
            foreach (var mission in M.GroupMissions[id + group]) _mission.RemoveMissionData(mission.Id);
        _mainGame.ForgetSales(id);
        _event.RemoveMainEvents([id]);
    }

    /// <summary>For testers: the festival counts as a new one when it is met next.</summary>
    public void ForgetFestival(string id) => RemoveState(StartKey(id));

    private static string StartKey(string id) => id + "_start";

    public partial class GameData
    {
        /// <summary>What was bought on a festival's shelves and at its stalls, and how far its draws are from their bonus.</summary>
        internal void ForgetSales(string festival)
        {
            foreach (var end in (ReadOnlySpan<string>)["", "_exchange", "_plays"])
            {
                if (!MonetizationManager.TryGetShop(GameMode, festival + end, out var shop)) continue;
                foreach (var (place, stages) in shop.Placements)
                {
                    _shopData.RemoveState(festival + end, place);
                    foreach (var stage in stages) Data.Shop.RemoveProductState(stage.ProductId);
                }
            }
            foreach (var row in M.Data.GachaList)
                if (row.Id is { } draw && draw.StartsWith(festival, StringComparison.Ordinal) && _shopData.GetGachaStack(draw) > 0) _shopData.SetGachaStack(draw, 0);
        }
    }
}
