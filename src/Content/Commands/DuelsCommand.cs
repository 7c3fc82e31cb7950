using System.Globalization;
using Balance;
using Content.Simulation;

namespace Content.Commands;

/// <summary>
/// "duels [RUNS]": fights stages of chaos and Lagrange in the real game, and tells how many are won by a player who is as strong
/// as the stage asks for, by a weaker and by a stronger one. In Lagrange players of the last simulated life fight, with two decks.
/// </summary>
public static class DuelsCommand
{
    private static readonly double[] _strengths = [0.67, 1, 1.5];

    public static int Run(string root, string runs)
    {
        if (!int.TryParse(runs, CultureInfo.InvariantCulture, out var count) || count < 1)
        {
            Console.Error.WriteLine($"{runs} is no number of runs.");
            return 1;
        }
        var content = Path.Combine(root, "build", "content");
        Console.WriteLine("chaos");
        using (var ring = new DuelRing(content, seed: 1))
            foreach (var stage in (int[])[1, Duels.Chaos.Count / 2, Duels.Chaos.Count]) Fight(ring, stage, count);
        Console.WriteLine("Lagrange");
        foreach (var line in DuelRuns.CompareDecks(content, Players.Read(GamesCommand.PlayersOf(root)), _strengths, count)) Console.WriteLine(line);
        return 0;
    }

    private static void Fight(DuelRing ring, int stage, int count)
    {
        foreach (var strength in _strengths)
        {
            var fights = Enumerable.Range(0, count).Select(_ => ring.Fight(stage, Duels.Chaos.Hp[stage - 1] * strength, Duels.Chaos.Atk[stage - 1] * strength)).ToArray();
            var won = fights.Where(static fight => fight.IsWon).Select(static fight => fight.Seconds).ToArray();
            Console.WriteLine($"  stage {stage,2}, {strength,4:0.##} times as strong: {won.Length} of {count} won" + (won.Length > 0 ? $", in {won.Min():0} to {won.Max():0} s" : ""));
        }
    }
}
