using System.Diagnostics;

namespace Bench;

/// <summary>Starts the built program without a window, and ends it after its first frame or once the title has the save. "./play" builds it.</summary>
public static class StartBench
{
    public static void Run()
    {
        var at = new DirectoryInfo(AppContext.BaseDirectory);
        while (!File.Exists(Path.Combine(at.FullName, "HollowLantern.slnx"))) at = at.Parent!;
        var program = Path.Combine(at.FullName, "src", "Desktop", "bin", "Release", "net10.0", "hollow-lantern.dll");
        Time("the end of the first frame", "--for", "0.001");
        Time("a title that has the save", "--run", "ready; quit");

        void Time(string end, params string[] arguments)
        {
            var times = new double[11];
            for (var i = 0; i < times.Length; i++)
            {
                var start = Stopwatch.GetTimestamp();
                using var run = Process.Start("dotnet", [program, "--headless", .. arguments]);
                run.WaitForExit();
                times[i] = Stopwatch.GetElapsedTime(start).TotalSeconds;
            }
            Array.Sort(times);
            Console.WriteLine($"start to {end}: median {times[5]:F2} s, slowest {times[^1]:F2} s");
        }
    }
}
