namespace HollowLantern;

/// <summary>A calendar of the remote settings.</summary>
public abstract class EventDataSet
{
    /// <summary>Takes out what nobody could reckon with.</summary>
    internal abstract void DropUnusable();
}

public abstract class EventDataSet<T> : EventDataSet where T : EventBasicData
{
    public T[]? Elements;

    internal override void DropUnusable() => Elements = Elements?.Where(static one => one is { IsUsable: true }).ToArray();
}

/// <summary>The calendar of main events: "e_m" of the remote settings.</summary>
public class MainEventDataSet : EventDataSet<MainEventData>;

/// <summary>"e_w" of the remote settings.</summary>
public class WeekendEventDataSet : EventDataSet<WeekendEventData>;

/// <summary>"e_b" of the remote settings. Buffs are gone as soon as they are over.</summary>
public class BuffEventDataSet : EventDataSet<EventBasicData>;

/// <summary>"e_cfg" of the remote settings, as plain JSON.</summary>
public class EventConfigData
{
    /// <summary>Main events of which the players' records are removed.</summary>
    public string[]? DeletedEvents;
}

/// <summary>The three calendars as the text in which they travel.</summary>
public static class EventDataText
{
    public static string Encode(object set) => DataUtil.ToPackedText(set);

    /// <summary>An empty set for a blank text, and for one that can't be read, which is logged.</summary>
    public static T Decode<T>(string? text) where T : EventDataSet, new()
    {
        if (string.IsNullOrWhiteSpace(text)) return new();
        try
        {
            var set = J.Decode<T>(DataUtil.ProcessForRead(text.Trim(), DataUtil.Options.All));
            set.DropUnusable();
            return set;
        }
        catch (PayloadException fault)
        {
            L.LogError(LogCategory.Service, $"Can't read the {typeof(T).Name}: {fault.Message}");
            return new();
        }
    }
}
