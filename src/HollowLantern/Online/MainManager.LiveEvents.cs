namespace HollowLantern;

/// <summary>The events that run now. A list is only ever replaced as a whole.</summary>
public partial class MainManager
{
    public IReadOnlyList<MainEventData> LiveMainEvents { get; set; } = [];
    public IReadOnlyList<WeekendEventData> LiveWeekendEvents { get; set; } = [];
    public IReadOnlyList<EventBasicData> LiveBuffEvents { get; set; } = [];

    /// <summary>Works out again which events are live.</summary>
    public void RefreshGlobalData() { }
}
