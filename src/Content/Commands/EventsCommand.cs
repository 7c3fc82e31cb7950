using Content.Events;

namespace Content.Commands;

/// <summary>
/// The calendars of live events, as texts for the remote settings; the last line printed is the text.
/// "events day [2026-07-31]": when a day begins and ends. "events buffs FIRST LAST ID …": a buff for every weekend of a
/// period, by the ids in turn. "events main FILE", "events weekend FILE": a line for each event with its id, first, last
/// and deletion day and, if not all versions show it, the lowest that does.
/// </summary>
public static class EventsCommand
{
    public static int Run(string[] args)
    {
        try
        {
            return args switch
            {
                ["day"] => Day(null),
                ["day", var day] => Day(day),
                ["buffs", var first, var last, .. var ids] => Buffs(new(EventUtility.TimeData.Parse(first), EventUtility.TimeData.Parse(last)), ids),
                ["main", var file] => MainEvents(file),
                ["weekend", var file] => WeekendEvents(file),
                _ => Fail("Say: events day [2026-07-31], events buffs FIRST LAST ID …, events main FILE or events weekend FILE"),
            };
        }
        catch (Exception e) when (e is FormatException or InvalidOperationException or IOException or UnauthorizedAccessException)
        {
            return Fail(e.Message);
        }
    }

    private static int Day(string? text)
    {
        var day = new EventUtility();
        if (text is null) day.Today();
        else day.Time = EventUtility.TimeData.Parse(text);
        day.GetStartDayTimestamp();
        Console.WriteLine($"{day.Time.DateTime:yyyy-MM-dd} begins at {day.Timestamp}");
        day.GetEndDayTimestamp();
        Console.WriteLine($"and ends at {day.Timestamp}.");
        return 0;
    }

    private static int Buffs(BuffEventUtility.TimeInfo period, string[] ids)
    {
        var buffs = new BuffEventUtility(period);
        buffs.Fill_BuffEventData();
        var events = buffs.BuffEventData.Elements!;
        for (var i = 0; i < events.Length && ids.Length > 0; i++) events[i].Id = ids[i % ids.Length];
        buffs.Build_BuffEventData();
        return Print(buffs.Result);
    }

    private static int MainEvents(string file)
    {
        var events = new MainEventUtility([.. Lines(file).Select(line => new MainEventUtility.EventInfo(line.Id, line.Version, line.Start, line.End, line.Delete))]);
        events.Fill_BuffEventData();
        events.Build();
        return Print(events.Result);
    }

    private static int WeekendEvents(string file)
    {
        var events = new WeekendEventUtility([.. Lines(file).Select(line => new WeekendEventUtility.EventInfo(line.Version, line.Id, line.Start, line.End, line.Delete))]);
        events.Fill_BuffEventData();
        events.Build();
        return Print(events.Result);
    }

    private static IEnumerable<(string Id, string? Version, EventUtility.TimeData Start, EventUtility.TimeData End, EventUtility.TimeData Delete)> Lines(string file)
    {
        foreach (var line in File.ReadLines(file).Select(line => line.Trim()).Where(line => line.Length > 0))
        {
            if (line.Split(' ', StringSplitOptions.RemoveEmptyEntries) is not [var id, var start, var end, var delete, .. { Length: <= 1 } version])
                throw new FormatException($"\"{line}\" is no event like: ev_main_snow 2026-12-01 2026-12-14 2026-12-21 1.2.0");
            if (version is [var text] && !Version.TryParse(text, out _)) throw new FormatException($"\"{text}\" is no version.");
            yield return (id, version.FirstOrDefault(), EventUtility.TimeData.Parse(start), EventUtility.TimeData.Parse(end), EventUtility.TimeData.Parse(delete));
        }
    }

    private static int Print(string text)
    {
        Console.WriteLine(text);
        return 0;
    }

    private static int Fail(string text)
    {
        Console.Error.WriteLine(text);
        return 1;
    }
}
