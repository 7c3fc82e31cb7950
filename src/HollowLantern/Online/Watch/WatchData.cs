using System.Text;
using Newtonsoft.Json;

namespace HollowLantern;

/// <summary>The records of a month, one for each day that was played. Months of other years with the same name lie in it too.</summary>
[JsonObject(MemberSerialization.OptIn)]
public sealed class WatchData
{
    [JsonProperty("x")] public int Version;

    /// <summary>The day on which it was begun; its month names the file.</summary>
    [JsonProperty("t")] public Timestamp Timestamp;

    /// <summary>The earliest first.</summary>
    [JsonProperty("v")] public List<WatchRecord>? Records;

    public WatchData() { }
    public WatchData(int version, Timestamp timestamp) => (Version, Timestamp, Records) = (version, timestamp, []);

    /// <summary>The day of the records, as its midnight in UTC. It begins at the same moment for every player.</summary>
    public static Timestamp Today => DateTime.SpecifyKind(C.ToKoreanTime(C.DateTimeUtcNow).Date, DateTimeKind.Utc);

    /// <summary>Takes down how the player stands today, unless that was done before.</summary>
    public void Record()
    {
        var today = Today;
        Records ??= [];
        if (Records.Exists(record => record.Timestamp == today)) return;
        Records.Add(new(UserData.Data) { Timestamp = today });
        Sort();
    }

    /// <summary>Takes over the days that are missing here.</summary>
    public void Merge(WatchData? data)
    {
        if (data?.Records is null) return;
        Records ??= [];
        foreach (var other in data.Records)
        {
            if (!Records.Exists(record => record.Timestamp == other.Timestamp)) Records.Add(other);
        }
        Sort();
    }

    public void Sort() => Records?.Sort((a, b) => a.Timestamp.CompareTo(b.Timestamp));

    public WatchData Copy() => new() { Version = Version, Timestamp = Timestamp, Records = Records?.ConvertAll(record => record.Copy()) };

    /// <summary>A line for each day below one with what stands in it, with tabs between the cells.</summary>
    public StringBuilder WriteCSV(StringBuilder? sb = null)
    {
        sb = WatchTable.WriteHeader(sb ?? new()).Append('\n');
        foreach (var record in Records ?? []) record.WriteCSV(sb).Append('\n');
        return sb;
    }
}
