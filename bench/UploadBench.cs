using System.Diagnostics;
using Content.Saves;
using Engine;
using HollowLantern;

namespace Bench;

/// <summary>What is felt of a late save on its way to the online service: in the frames of a game in real time, and at its end.</summary>
public static class UploadBench
{
    private const int Uploads = 30;

    public static void Run()
    {
        var folder = Directory.CreateTempSubdirectory("hollow-lantern-upload-").FullName;
        try
        {
            using (var first = Open(folder))
            {
                PlatformManager.Instance.SetGamePlayingState(false);
                LateSave.Play();
                UserData.Data.SetState("terms", 1);
                UserData.SaveToFile();
                UserData.Saving.Wait();
            }
            Directory.Delete(Path.Combine(folder, "Service"), true); // Or the save there, of the first game, would be the newer one.

            foreach (var delay in (double[])[0, 30])
            {
                var app = Open(folder);
                if (delay == 0) TimeFrames(app);
                PlatformManager.Instance.OwnService!.Delay = delay;
                var start = Stopwatch.GetTimestamp();
                app.Dispose();
                Console.WriteLine($"{(delay == 0 ? "the end of the game, with the last upload" : "the same with a service that doesn't answer"),-58} {Stopwatch.GetElapsedTime(start).TotalSeconds:F2} s");
            }
        }
        finally
        {
            Directory.Delete(folder, true);
        }
    }

    private static void TimeFrames(Application app)
    {
        for (var i = 0; i < 600; i++) Step(app);
        var alone = new double[Uploads * 10];
        for (var i = 0; i < alone.Length; i++) alone[i] = Step(app);
        var longest = new double[Uploads];
        for (var i = 0; i < Uploads; i++)
        {
            var upload = (Task?)null;
            app.MainThread.Post(() => upload = UserData.SaveToCloud(null));
            while (upload is not { IsCompleted: true }) longest[i] = Math.Max(longest[i], Step(app));
        }
        Array.Sort(alone);
        Array.Sort(longest);
        Console.WriteLine($"{"a frame of play",-58} median {alone[alone.Length / 2]:F2} ms, 90 % {alone[alone.Length * 9 / 10]:F2} ms");
        Console.WriteLine($"{"the longest frame while a late save is sent (goal: + 4 ms)",-58} median {longest[Uploads / 2]:F2} ms, 90 % {longest[Uploads * 9 / 10]:F2} ms");
    }

    private static Application Open(string folder)
    {
        var app = new Application(new() { DataFolder = folder, ContentFolder = "build/content", Seed = 1 });
        app.Log.ConsoleLevel = LogLevel.Error;
        Main.Open(app);
        var way = WayToPlay.Play();
        while (way.MoveNext()) Step(app);
        return app;
    }

    /// <summary>In milliseconds, without the time until the next frame.</summary>
    private static double Step(Application app)
    {
        var start = Stopwatch.GetTimestamp();
        app.Step(1 / 60.0);
        var time = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        Thread.Sleep(2);
        return time;
    }
}
