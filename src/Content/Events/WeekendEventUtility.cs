using HollowLantern;

namespace Content.Events;

/// <summary>Makes the calendar of weekend events.</summary>
public sealed class WeekendEventUtility(WeekendEventUtility.EventInfo[] eventInfos)
{
    private readonly EventInfo[] _eventInfos = eventInfos;
    private WeekendEventDataSet _eventDataSet = new();
    private string _result = "";

    /// <summary>An event from its first to its last day of play, listed until the last day before its deletion.</summary>
    public readonly record struct EventInfo(string? Version, string Id, EventUtility.TimeData Start, EventUtility.TimeData End, EventUtility.TimeData Delete);

    public WeekendEventDataSet EventDataSet => _eventDataSet;
    public string Result => _result;

    public void Fill_BuffEventData() => _eventDataSet = new()
    {
        Elements = Array.ConvertAll(_eventInfos, info => new WeekendEventData
        {
            VersionText = info.Version, Id = info.Id, Start = info.Start.DateTime, End = info.End.LastSecond, Delete = info.Delete.LastSecond,
        }),
    };

    public void Build() => _result = EventSetBuilder.Build(_eventDataSet, _eventDataSet.Elements);
}
