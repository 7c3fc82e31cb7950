using HollowLantern;
using QuenAsset;

namespace Content.Events;

/// <summary>Makes the calendar of the weekend's buffs: one for each Friday to Sunday of a period.</summary>
public sealed class BuffEventUtility
{
    private readonly TimeInfo _period;
    private BuffEventDataSet _buffEventData = new();
    private string result = "";

    public readonly record struct TimeInfo(EventUtility.TimeData First, EventUtility.TimeData Last);

    public BuffEventUtility(TimeInfo period) => _period = period;

    public BuffEventDataSet BuffEventData => _buffEventData;
    public string Result => result;

    /// <summary>A period that begins on a Saturday has the next Friday, however short it is.</summary>
    public void Fill_BuffEventData()
    {
        var events = new List<EventBasicData>();
        var limit = _period.Last.DateTime.AddDays(1);
        for (var day = _period.First.DateTime; day < limit; day = day.AddDays(7))
        {
            while (day.DayOfWeek != DayOfWeek.Friday) day = day.AddDays(1);
            var end = day.AddDays(3).AddSeconds(-1);
            events.Add(new() { Start = day, End = end });
            Surroundings.Log.Info($"[Start] {day} [End] {end}");
        }
        _buffEventData = new() { Elements = [.. events] };
    }

    /// <summary>Fails while an event has no id.</summary>
    public void Build_BuffEventData() => result = EventSetBuilder.Build(_buffEventData, _buffEventData.Elements);
}
