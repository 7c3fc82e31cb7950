/*
 * Runs KilledWrites for 200 kills with a limit of three minutes, then prints the counts and each
 * distinct fault once, however often it came up.
 */
using HollowLantern.Tests.Data.Payloads;

namespace Bench;

/// <summary>Two hundred deaths in the middle of writing a save.</summary>
public static class KillBench
{
    public static void Run()
    {
        using var writes = new KilledWrites();
        writes.Run(kills: 200, limit: TimeSpan.FromMinutes(3));
        Console.WriteLine($"{writes.Kills} kills, {writes.KillsInMidWrite} of them in the middle of a write, {writes.Faults.Count} damaged or lost saves (goal: 0)");
        foreach (var fault in writes.Faults.Distinct()) Console.WriteLine(fault);
    }
}
