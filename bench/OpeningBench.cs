/*
 * Starts this program again for each screen, because only a new process has none of a screen's
 * code compiled and none of its contents read. Run passes a word and the screen's name; RunAsChild
 * recognises them in the new process and gives Measure a folder for its saves. Measure plays to
 * the lobby, saves, goes through the title once more, and then times the opening until a popup is
 * found.
 */
using System.Diagnostics;
using Engine;
using HollowLantern;
using MasterData;

namespace Bench;

/// <summary>From a tap to the first picture of a screen that this run hasn't shown before. Each gets a game of its own.</summary>
public static class OpeningBench
{
    /// <summary>
    /// Run sends it and RunAsChild matches it, so both sides must use the same word.
    /// </summary>
    private const string Word = "first-opening";

    /// <summary>
    /// The keys serve twice: as the argument of the new process and as the name in the printed
    /// line.
    /// </summary>
    private static readonly Dictionary<string, Action> _openings = new()
    {
        ["settings"] = static () => UIManager.Instance.OpenUI<UISettings>(),
        ["mailbox"] = static () => UIManager.Instance.OpenUI<UIMailbox>(),
        ["missions"] = static () => UIManager.Instance.OpenUI<UIMission>(),
        ["passes"] = static () => UIManager.Instance.OpenUI<UIPass>(),
        ["boards"] = static () => UIManager.Instance.OpenUI<UILeaderboard>(),
        ["the own profile"] = static () => UILobbyTop.OpenProfile(),
        ["a festival"] = static () => Festival(),
        ["rewards"] = static () => UIReward.Open([new() { Type = MasterElementType.Gem, FreeCount = 5 }]),
        ["draws"] = static () => UIReward.Open(Test.GetGachaResult(MasterStandardGradeType.Rare, 3)),
    };

    /// <summary>The one that is on; the quiet days between two are skipped.</summary>
    private static void Festival() => UIMainEvent.Open(PlatformManager.Instance.RemoteConfig.MainEventDataSet!.Elements!.First(live => live.Start.IsOver));

    /// <summary>
    /// Returns true when the two arguments were meant for it, which tells the caller to stop; with
    /// others it touches nothing and returns false.
    /// </summary>
    public static bool RunAsChild(string[] args)
    {
        if (args is not [Word, var screen]) return false;
        var folder = Directory.CreateTempSubdirectory("hollow-lantern-").FullName;
        // Measure disposes its driver before it returns, so the folder is deleted only after the
        // game has let go of it, also when the measurement throws.
        try { Measure(screen, folder); }
        finally { Directory.Delete(folder, recursive: true); }
        return true;
    }

    public static void Run()
    {
        var host = Environment.GetEnvironmentVariable("DOTNET_HOST_PATH") ?? "dotnet";
        // Waits for one process before starting the next, so that they don't compete for the
        // processors.
        foreach (var screen in _openings.Keys) Process.Start(host, [typeof(OpeningBench).Assembly.Location, Word, screen]).WaitForExit();
    }

    private static void Measure(string screen, string folder)
    {
        using var run = new Driver(new DriverOptions { ContentFolder = "build/content", DataFolder = folder, Seed = 5 });
        Main.Open(run.App);
        run.App.Log.ConsoleLevel = LogLevel.Error;
        run.GoToPlay();
        // As for somebody who has these contents and starts the game: the title gets their screens ready.
        foreach (var contents in new[] { ContentsType.Pass, ContentsType.Leaderboard, ContentsType.GameEvent }) UserData.Data.UnlockContents(contents);
        UserData.SaveToFile();
        // Blocks until the save is written, before the title comes back.
        UserData.Saving.Wait();
        Main.ReturnToTitle();
        run.GoToPlay();
        run.Run(5);
        Thread.Sleep(500); // lets the second compilation finish
        using var process = Process.GetCurrentProcess();
        var (start, work) = (Stopwatch.GetTimestamp(), process.TotalProcessorTime);
        _openings[screen]();
        // Steps at least once, since the popup may need several frames to appear.
        do run.Step();
        while (!UIManager.Instance.GetOpenedUI<UIPopup>().Exists());
        // One frame more, with the popup there, belongs to the measured time.
        run.Step();
        // A Process keeps the values it has read; without this the second processor time would
        // equal the first.
        process.Refresh();
        // The processor time adds up all threads and can therefore exceed the time that passed.
        Console.WriteLine($"{screen + ", opened for the first time (goal: 60 ms)",-58} {Stopwatch.GetElapsedTime(start).TotalMilliseconds:F0} ms, of the processors {(process.TotalProcessorTime - work).TotalMilliseconds:F0} ms");
    }
}
