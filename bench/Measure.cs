using System.Diagnostics;
using Engine;

namespace Bench;

/// <summary>Times a thing that happens every frame, and counts what it allocates.</summary>
public static class Measure
{
    /// <summary>How long this thread has worked. On a busy machine that tells more than the clock; only Linux knows it.</summary>
    public static TimeSpan ProcessorTime =>
        File.Exists(Schedule) ? TimeSpan.FromMicroseconds(long.Parse(File.ReadAllText(Schedule).Split(' ')[0]) / 1000.0) : TimeSpan.Zero;

    private const string Schedule = "/proc/thread-self/schedstat";

    /// <summary>Prints the median and the slowest tenth of many frames, after warming up.</summary>
    /// <param name="rest">What belongs to each frame too, but is not measured.</param>
    public static void Frames(string what, Action frame, int count = 2000, int warmUp = 500, Action? rest = null)
    {
        for (var i = 0; i < warmUp; i++) Whole();
        Thread.Sleep(200); // lets the second compilation finish
        for (var i = 0; i < warmUp; i++) Whole();
        var times = new double[count];
        var allocated = 0L;
        for (var i = 0; i < count; i++)
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            var start = Stopwatch.GetTimestamp();
            frame();
            times[i] = (Stopwatch.GetTimestamp() - start) * 1000.0 / Stopwatch.Frequency;
            allocated += GC.GetAllocatedBytesForCurrentThread() - before;
            rest?.Invoke();
        }
        Array.Sort(times);
        Console.WriteLine($"{what,-58} median {times[count / 2]:F3} ms, 90 % {times[count * 9 / 10]:F3} ms, {allocated / count} bytes a frame");

        void Whole()
        {
            frame();
            rest?.Invoke();
        }
    }

    public static Application Application() =>
        new(new ApplicationOptions { DataFolder = Path.Combine(Path.GetTempPath(), "hollow-lantern-bench"), Seed = 1 });
}
