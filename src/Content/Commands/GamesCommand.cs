/*
 * Lets simulated players play the challenges, and prints the lines of each game with the seconds
 * it took. Run reads the players from the folder that PlayersOf names, where SimulateCommand has
 * written them, and returns 1 if it finds none. SimulateCommand calls Play itself with the players
 * it still has in memory.
 */
using System.Diagnostics;
using Content.Simulation;
using Content.Tables;

namespace Content.Commands;

/// <summary>"simulate games": the players whom the last simulated life has left, one of each rank, play the challenges.</summary>
public static class GamesCommand
{
    public static string PlayersOf(string root) => Path.Combine(root, "build", "players");

    public static int Run(string root, string? only)
    {
        GameContent.Load(root);
        var players = Players.Read(PlayersOf(root));
        if (!players.All.Any())
        {
            Console.Error.WriteLine("Nobody has lived yet: \"simulate 365\" first.");
            return 1;
        }
        Play(Path.Combine(root, "build", "content"), players, only);
        return 0;
    }

    /// <param name="content">The folder of the built content.</param>
    public static void Play(string content, Players players, string? only = null)
    {
        var start = Stopwatch.GetTimestamp();
        Tell("chaos", DuelRuns.Play(content, players));
        Tell("Lagrange", DuelRuns.PlayLagrange(content, players));
        Tell("licence", LicenceRuns.Play(content, players));
        Tell("proof", DuelRuns.Prove(content).Concat(LicenceRuns.Prove(content, players)).Concat(DiveRuns.Prove(content, players)));
        Tell("dive", DiveRuns.Play(content, players));
        Tell("wall", WallRuns.Play(content, players));

        void Tell(string game, IEnumerable<string> runs)
        {
            // The name must match exactly, capitals included. The sequence was already created by
            // the caller, so a skipped game saves only the work that is done while its runs are
            // enumerated.
            if (only is not null && only != game) return;
            foreach (var run in runs) Console.WriteLine(run);
            Console.WriteLine($"{game}: {Stopwatch.GetElapsedTime(start).TotalSeconds:0} s");
            // Restarts the clock, so that the next game's time begins with the creation of its
            // sequence.
            start = Stopwatch.GetTimestamp();
        }
    }
}
