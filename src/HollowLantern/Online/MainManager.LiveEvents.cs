namespace HollowLantern;

/// <summary>The events that run now. A list is only ever replaced as a whole.</summary>
public partial class MainManager
{
    private static readonly Predicate<EventBasicData> _isAnything = static _ => true;
    private static readonly Predicate<EventBasicData> _isMainEvent = static live => M.Data.TryGetMainEvent(live.Id, out _);
    private static readonly Predicate<EventBasicData> _isBuff = static live => M.Data.TryGetBuffEvent(live.Id, out _);

    private readonly List<MainEventData> _foundMainEvents = [];
    private readonly List<WeekendEventData> _foundWeekendEvents = [];
    private readonly List<EventBasicData> _foundBuffEvents = [];

    public IReadOnlyList<MainEventData> LiveMainEvents { get; set; } = [];
    public IReadOnlyList<WeekendEventData> LiveWeekendEvents { get; set; } = [];
    public IReadOnlyList<EventBasicData> LiveBuffEvents { get; set; } = [];

    /// <summary>Works out again which events are live: none begins for a player who isn't signed in, or who is banned.</summary>
    public void RefreshGlobalData()
    {
        if (PlatformManager.Instance.UserInfo is not { IsBanned: false }) return;
        var remote = PlatformManager.Instance.RemoteConfig;
        if (IsChanged(remote.MainEventDataSet?.Elements, LiveMainEvents, _foundMainEvents, _isMainEvent))
        {
            LiveMainEvents = [.. _foundMainEvents];
            UserData.Data.Mission.Refresh();
            OnMainEventChanged.SafeInvoke();
            ReserveLobbyProcess(); // A new one greets the player.
        }
        if (IsChanged(remote.WeekendEventDataSet?.Elements, LiveWeekendEvents, _foundWeekendEvents, _isAnything))
        {
            LiveWeekendEvents = [.. _foundWeekendEvents];
            UserData.Data.Mission.Refresh();
            OnMainEventChanged.SafeInvoke();
        }
        if (IsChanged(remote.BuffEventDataSet?.Elements, LiveBuffEvents, _foundBuffEvents, _isBuff))
        {
            LiveBuffEvents = [.. _foundBuffEvents];
            UserData.Data.Mission.Refresh();
            OnBuffEventChanged.SafeInvoke();
        }
    }

    /// <summary>Compares the events themselves: those of a new calendar count as others. It runs each second, so it makes nothing.</summary>
    private static bool IsChanged<T>(T[]? calendar, IReadOnlyList<T> live, List<T> found, Predicate<EventBasicData> isKnown) where T : EventBasicData
    {
        found.Clear();
        var now = Timestamp.Now;
        foreach (var one in calendar ?? [])
        {
            if (one is not null && one.IsVersionValid && now >= one.Start && now < one.End && isKnown(one)) found.Add(one);
        }
        if (found.Count != live.Count) return true;
        foreach (var one in found)
        {
            var isLive = false;
            for (var i = 0; i < live.Count && !isLive; i++) isLive = ReferenceEquals(live[i], one);
            if (!isLive) return true;
        }
        return false;
    }
}
