/*
 * Builds a large save from a fixed seed and measures its way to bytes and back, with and without
 * the JSON. These runs are warm, so Run also writes the payload to a file and starts this program
 * again to load it in a new process, where RunAsChild does the timing. Writing and reading share
 * the same options, in both processes.
 */
using System.Diagnostics;
using System.Text;
using HollowLantern;
using MasterData;
using Newtonsoft.Json;
using QuenAsset;

namespace Bench;

/// <summary>A save of 1 MB of JSON, packed and encrypted and back, warm and for the first time in a run.</summary>
public static class PayloadBench
{
    /// <summary>
    /// Marks the arguments of the new process; Run and RunAsChild must agree on it.
    /// </summary>
    private const string Word = "first-load";

    private static readonly DataUtil.Options Options = DataUtil.Options.All;

    /// <summary>
    /// OptIn writes only the members that carry a JsonProperty, under the short names given there.
    /// </summary>
    [JsonObject(MemberSerialization.OptIn)]
    private sealed class Save
    {
        [JsonProperty("u")] public Dictionary<int, UserData.UpgradeData>? Upgrades;
        [JsonProperty("c")] public Dictionary<int, UserData.CardData>? Cards;
        [JsonProperty("r")] public List<ElementInfo>? Rewards;
        [JsonProperty("g")] public Dictionary<int, LargeNumber>? Totals;
        [JsonProperty("t")] public Dictionary<string, Timestamp>? Times;
    }

    /// <summary>
    /// True means that the arguments were its own and the program has done its work.
    /// </summary>
    public static bool RunAsChild(string[] args)
    {
        if (args is not [Word, var file]) return false;
        // The clock starts inside the new process, so the start of the runtime isn't counted;
        // reading the file, unpacking and decoding are.
        var start = Stopwatch.GetTimestamp();
        J.Decode<Save>(DataUtil.Read(file, Options));
        Console.WriteLine($"{"the first load of a run (goal: 500 ms)",-58} {Stopwatch.GetElapsedTime(start).TotalMilliseconds:F0} ms");
        return true;
    }

    public static void Run()
    {
        var save = Make();
        var text = J.Encode(save);
        var bytes = Encoding.UTF8.GetBytes(text);
        var payload = DataUtil.ProcessForWrite(bytes, Options);
        Console.WriteLine($"{bytes.Length:N0} bytes of JSON, {payload.Length:N0} packed");

        // The bytes are made beforehand, so this leaves out the JSON and its conversion to UTF-8.
        // The warm-up of 50 runs twice, which makes 100 rounds before the 50 that count.
        Measure.Frames("packed, encrypted and back (goal: 25 ms)", () => DataUtil.ProcessForRead(DataUtil.ProcessForWrite(bytes, Options), Options), count: 50, warmUp: 50);
        Measure.Frames("the same with its JSON (goal: 90 ms)", () =>
        {
            // Here the object is the starting point, so encoding and decoding fall within the
            // measured time.
            var written = DataUtil.ProcessForWrite(Encoding.UTF8.GetBytes(J.Encode(save)), Options);
            J.Decode<Save>(DataUtil.ProcessForRead(written, Options));
        }, count: 50, warmUp: 50);

        // GetTempFileName already creates an empty file, which the payload then overwrites.
        var file = Path.GetTempFileName();
        File.WriteAllBytes(file, payload);
        var host = Environment.GetEnvironmentVariable("DOTNET_HOST_PATH") ?? "dotnet";
        // Must have ended before the file is deleted, as the new process reads it.
        Process.Start(host, [typeof(PayloadBench).Assembly.Location, Word, file]).WaitForExit();
        File.Delete(file);
    }

    /// <summary>As mixed as a real one: many small records, amounts and times.</summary>
    private static Save Make()
    {
        // The seed fixes the contents, so two runs measure the same save as long as the order of
        // the draws below stays as it is.
        var random = new Random(1);
        // The second number is a count and not an end: the ids go from 2000 to 7999, and each of
        // the five collections gets 6,000 entries.
        var ids = Enumerable.Range(2000, 6000).ToList();
        var types = Enum.GetValues<MasterElementType>();
        return new()
        {
            Upgrades = ids.ToDictionary(id => id, id => new UserData.UpgradeData { Id = id, Level = random.Next(1000) }),
            Cards = ids.ToDictionary(id => id, id => new UserData.CardData { Id = id, Level = random.Next(20), Count = random.Next(500) }),
            Rewards = [.. ids.Select(id => new ElementInfo { Type = types[random.Next(types.Length)], Id = id, FreeCount = random.Next(100_000) })],
            Totals = ids.ToDictionary(id => id, _ => new LargeNumber(random.NextDouble() * 1000.0, random.Next(100))),
            Times = ids.ToDictionary(id => "state_" + id, _ => new Timestamp(133_000_000_000_000_000 + random.NextInt64(1L << 50))),
        };
    }
}
