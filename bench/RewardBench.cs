/*
 * Plays a battle in a game with a folder of its own and looks for the longest frame while reward
 * popups open, advance and unfold above it. Longest steps the game for a stretch of its own time
 * and measures each step by the machine's clock; Finish clears the popups away between two
 * measurements. The battle without a popup is measured first, as the level to compare with.
 */
using System.Diagnostics;
using Engine;
using HollowLantern;

namespace Bench;

/// <summary>The ceremonies over a running battle: the longest frame while draws follow each other and while a hundred prizes unfold.</summary>
public static class RewardBench
{
    public static void Run()
    {
        var folder = Directory.CreateTempSubdirectory("hollow-lantern-").FullName;
        // Play has disposed its driver by the time the folder is deleted, also when it throws.
        try { Play(folder); }
        finally { Directory.Delete(folder, recursive: true); }
    }

    private static void Play(string folder)
    {
        using var run = new Driver(new DriverOptions { ContentFolder = "build/content", DataFolder = folder, Seed = 5 });
        Main.Open(run.App);
        run.App.Log.ConsoleLevel = LogLevel.Error;
        run.GoToPlay();
        // The battle runs for 20 seconds before anything is measured.
        run.Run(20);
        Console.WriteLine($"{"the battle alone",-58} {Longest(run, 3):F1} ms");

        // The first round includes what is done only once, such as compiling; the second shows
        // what remains.
        for (var round = 1; round <= 2; round++)
        {
            var which = round == 1 ? "first" : "second";
            UIReward.Open(Test.GetGachaResult(MasterData.MasterStandardGradeType.Rare, 8));
            Console.WriteLine($"{$"the {which} popup of draws opens",-58} {Longest(run, 0.5):F1} ms");
            // Taps at 1.45, 2.9 and so on up to 11.6 seconds: eight taps within the twelve.
            Console.WriteLine($"{"eight draws, one after the other",-58} {Longest(run, 12, tapEvery: 1.45):F1} ms");
            Finish(run);

            // Skips as soon as the popup opens, so the prizes unfold without taps.
            UIReward.Open(Test.GetGachaResult(MasterData.MasterStandardGradeType.None, 100), onOpen: static ui => ui.OnClickSkip());
            Console.WriteLine($"{"a hundred prizes unfold",-58} {Longest(run, 12):F1} ms");
            Finish(run);
        }
    }

    private static void Finish(Driver run)
    {
        // Repeats because one skip needn't close the popup; it ends when no UIReward is open.
        while (UIManager.Instance.GetOpenedUI<UIReward>() is { } popup)
        {
            popup.OnClickSkip();
            run.Run(0.2);
        }
        // Lets three seconds pass, so that the closing doesn't reach into the next measurement.
        run.Run(3);
    }

    private static double Longest(Driver run, double seconds, double tapEvery = double.MaxValue)
    {
        var longest = 0.0;
        // With the default for tapEvery the first tap lies beyond any end, so there is none.
        var (end, tap) = (run.App.Clock.UnscaledTime + seconds, run.App.Clock.UnscaledTime + tapEvery);
        while (run.App.Clock.UnscaledTime < end)
        {
            // The tap comes before the timestamp: its own call isn't counted, only the step that
            // follows.
            if (run.App.Clock.UnscaledTime >= tap)
            {
                UIManager.Instance.GetOpenedUI<UIReward>()?.OnClickNext();
                tap += tapEvery;
            }
            var start = Stopwatch.GetTimestamp();
            run.Step();
            longest = Math.Max(longest, Stopwatch.GetElapsedTime(start).TotalMilliseconds);
        }
        return longest;
    }
}
