using System.Collections.Concurrent;
using Engine;
using Newtonsoft.Json;

namespace HollowLantern;

/// <summary>An event of the calendar that operators keep. It runs from its start until its end.</summary>
public class EventBasicData
{
    private static readonly ConcurrentDictionary<string, bool> ReportedVersions = [];

    // Either name holds the version, so one that is missing must not empty the other.
    [Field, JsonProperty(DefaultValueHandling = DefaultValueHandling.Ignore)] private string? Version;

    public Timestamp Start;
    public Timestamp End;

    /// <summary>For main events and buffs a key of the master data.</summary>
    public string? Id;

    /// <summary>For the event's own use.</summary>
    public string? Value;

    /// <summary>Shown instead of the usual title when there is one.</summary>
    public RawTextData Title;

    public RawTextData Message;

    private Version? V;

    /// <summary>Its times can be reckoned with.</summary>
    internal virtual bool IsUsable => IsTime(Start) && IsTime(End);

    protected static bool IsTime(Timestamp time) => time >= default(Timestamp) && time <= Timestamp.Max;

    /// <summary>The lowest version of the game that shows the event; any does when it is empty.</summary>
    [JsonProperty(DefaultValueHandling = DefaultValueHandling.Ignore)]
    public string? VersionText
    {
        get => Version;
        set => (Version, V) = (value, null);
    }

    /// <summary>Whether this version of the game shows the event. A text that is no version hides it.</summary>
    public bool IsVersionValid
    {
        get
        {
            if (string.IsNullOrEmpty(Version)) return true;
            if (V is null && !System.Version.TryParse(Version, out V))
            {
                if (ReportedVersions.TryAdd(Version, true)) L.LogError(LogCategory.Service, $"\"{Version}\" is no version; the event {Id} stays hidden.");
                return false;
            }
            return Main.Version >= V;
        }
    }
}

/// <summary>A main event. Between its end and its deletion it is over, but still listed.</summary>
public class MainEventData : EventBasicData
{
    public Timestamp Delete;

    internal override bool IsUsable => base.IsUsable && IsTime(Delete);
}

/// <summary>An event of some days. Between its end and its deletion it is over, but still listed.</summary>
public class WeekendEventData : EventBasicData
{
    public Timestamp Delete;

    internal override bool IsUsable => base.IsUsable && IsTime(Delete);
}
