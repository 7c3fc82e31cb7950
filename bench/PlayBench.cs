/*
 * Lets a simulated player live through a real battle and reports the time of the first ten minutes
 * and the memory afterwards. Short stops there; Long goes on with the same life for eight hours
 * and reports after each. The content is found from the current directory, so the program must be
 * started where build/content lies.
 */
using System.Diagnostics;
using Content.Simulation;
using Content.Tables;

namespace Bench;

/// <summary>A new game, played by a sensible player as fast as the machine goes: how long ten minutes take, and what a working day leaves in memory.</summary>
public static class PlayBench
{
    /// <summary>
    /// Seconds of play, not of the clock.
    /// </summary>
    private const int Start = 600, Hour = 3600;

    public static void Short()
    {
        GameContent.Load(Environment.CurrentDirectory);
        using var battle = new RealBattle(Path.Combine(Environment.CurrentDirectory, "build", "content"), seed: 1);
        Begin(new(battle));
    }

    public static void Long()
    {
        GameContent.Load(Environment.CurrentDirectory);
        using var battle = new RealBattle(Path.Combine(Environment.CurrentDirectory, "build", "content"), seed: 1);
        var life = new Life(battle);
        Begin(life);
        for (var hour = 1; hour <= 8; hour++)
        {
            // Continues after the first ten minutes, so "1 h" stands for 600 + 3600 = 4200 seconds
            // of play.
            life.Play(Hour);
            Tell($"{hour} h");
        }
    }

    private static void Begin(Life life)
    {
        var start = Stopwatch.GetTimestamp();
        life.Play(Start);
        Console.WriteLine($"ten minutes of play take {Stopwatch.GetElapsedTime(start).TotalSeconds:F1} s");
        Tell("ten minutes");
    }

    private static void Tell(string when)
    {
        // A full, compacting collection first, so that the numbers show what is still held and not
        // garbage that waits to be collected.
        GC.Collect(2, GCCollectionMode.Aggressive, blocking: true, compacting: true);
        using var process = Process.GetCurrentProcess();
        Console.WriteLine($"after {when,-11} {GC.GetTotalMemory(true) / 1e6,6:F1} MB of objects, {process.WorkingSet64 / 1e6,4:F0} MB in all");
    }
}
