using System.Diagnostics;
using Engine;

namespace Bench;

/// <summary>Times a thing that happens every frame, and counts what it allocates.</summary>
public static class Measure
{
    /// <summary>Prints the median and the slowest tenth of many frames, after warming up.</summary>
    public static void Frames(string what, Action frame, int count = 2000, int warmUp = 500)
    {
        for (var i = 0; i < warmUp; i++) frame();
        Thread.Sleep(200); // lets the second compilation finish
        for (var i = 0; i < warmUp; i++) frame();
        var times = new double[count];
        var allocated = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < count; i++)
        {
            var start = Stopwatch.GetTimestamp();
            frame();
            times[i] = (Stopwatch.GetTimestamp() - start) * 1000.0 / Stopwatch.Frequency;
        }
        allocated = GC.GetAllocatedBytesForCurrentThread() - allocated;
        Array.Sort(times);
        Console.WriteLine($"{what,-58} median {times[count / 2]:F3} ms, 90 % {times[count * 9 / 10]:F3} ms, {allocated / count} bytes a frame");
    }

    public static Application Application() =>
        new(new ApplicationOptions { DataFolder = Path.Combine(Path.GetTempPath(), "hollow-lantern-bench"), Seed = 1 });
}
