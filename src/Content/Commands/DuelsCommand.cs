using System.Globalization;
using Balance;
using Content.Simulation;
using HollowLantern;
using MasterData;

namespace Content.Commands;

/// <summary>
/// "duels [RUNS]": fights the first, the middle and the last stage of chaos and Lagrange in the real game, and tells how many
/// are won by a player who is as strong as the stage asks for, by a weaker and by a stronger one.
/// </summary>
public static class DuelsCommand
{
    private static readonly double[] Strengths = [0.67, 1, 1.5];

    /// <summary>Three weapons of each kind, by their place on the ladder.</summary>
    private static readonly int[] Decks = [3, 9, 15, 24, 30];

    public static int Run(string root, string runs)
    {
        if (!int.TryParse(runs, CultureInfo.InvariantCulture, out var count) || count < 1)
        {
            Console.Error.WriteLine($"{runs} is no number of runs.");
            return 1;
        }
        using var ring = new DuelRing(Path.Combine(root, "build", "content"), seed: 1);
        Console.WriteLine("chaos");
        foreach (var stage in StagesOf(Duels.Chaos)) Fight(ring, MasterGameModeType.Challenge_Chaos, Duels.Chaos, stage, count);
        foreach (var deck in Decks)
        {
            var weapons = M.Data.WeaponList.Where(static row => !row.IsDefault).Skip(deck - 1).Take(M.LagrangePointDeckSize).ToArray();
            if (weapons.Length < M.LagrangePointDeckSize) continue;
            ring.Take(weapons.Select(static row => row.Id));
            Console.WriteLine($"Lagrange with {string.Join(", ", weapons.Select(static row => row.Name))}");
            Fight(ring, MasterGameModeType.Challenge_Lagrange, Duels.Lagrange, deck % Duels.Lagrange.Count, count);
        }
        return 0;
    }

    private static int[] StagesOf(Duels.Ladder ladder) => [1, ladder.Count / 2, ladder.Count];

    private static void Fight(DuelRing ring, MasterGameModeType mode, Duels.Ladder ladder, int stage, int count)
    {
        foreach (var strength in Strengths)
        {
            var fights = Enumerable.Range(0, count).Select(_ => ring.Fight(mode, stage, ladder.Hp[stage - 1] * strength, ladder.Atk[stage - 1] * strength)).ToArray();
            var won = fights.Where(static fight => fight.IsWon).Select(static fight => fight.Seconds).ToArray();
            Console.WriteLine($"  stage {stage,2}, {strength,4:0.##} times as strong: {won.Length} of {count} won" + (won.Length > 0 ? $", in {won.Min():0} to {won.Max():0} s" : ""));
        }
    }
}
