using System.Diagnostics;
using Content.Simulation;
using Engine;
using HollowLantern;
using QuenAsset;

namespace Bench;

/// <summary>
/// A newcomer who lets the game play: every twenty minutes he looks in for a minute and a half, goes after whatever is lit, buys what he
/// can pay, takes a new rank, and then he is gone. How long does his stage stand still meanwhile?
/// </summary>
public static class VisitBench
{
    private const int Seeds = 3, Evening = 3 * 3600, Pause = 20 * 60, Minute = 60;
    private const double Visit = 90;

    /// <param name="seed">One of the players; all, each in a process of its own, without any.</param>
    public static void Run(string[] seed)
    {
        if (seed is [var one]) Live(int.Parse(one));
        else Parallel.For(1, Seeds + 1, static seed => Process.Start(Environment.ProcessPath!, [typeof(VisitBench).Assembly.Location, "visits", $"{seed}"]).WaitForExit());
    }

    private static void Live(int seed)
    {
        using var battle = new RealBattle(Path.Combine(Environment.CurrentDirectory, "build", "content"), seed, isTapped: true, withTutorials: true);
        var (run, follower, novice) = (battle.Run, new Follower(battle.Run, isHurried: true), new Novice(battle));
        var (start, still, pauses, stillPauses) = (run.Time.GetUtcNow(), 0, 0, 0);
        while (Now() < Evening)
        {
            LookIn(Now() + Visit);
            var stillBefore = still;
            for (var minute = 0; minute < Pause / Minute; minute++)
            {
                var power = battle.Game.GameData.PowerTotalAllTime;
                for (var second = 0; second < Minute; second++) battle.PlaySecond(isTouching: false);
                if (battle.Game.GameData.PowerTotalAllTime == power) still++;
            }
            pauses++;
            if (still - stillBefore == Pause / Minute) stillPauses++;
            Console.WriteLine($"player {seed}, minute {Now() / 60,3:0}: rank {battle.Game.GameData.Rank}, {UserData.Data.Gem.TotalCount} gems, hand {battle.Game.UpgradeStatus.Get(MasterData.MasterUpgradeType.AutoTap, 0)}, still for {still - stillBefore} of {Pause / Minute} minutes");
        }
        Console.WriteLine($"player {seed}: still for {still / (double)(pauses * Pause / Minute):P0} of his pauses, {stillPauses} of {pauses} whole ones");

        double Now() => (run.Time.GetUtcNow() - start).TotalSeconds;

        void LookIn(double end)
        {
            while (Now() < end)
            {
                var data = battle.Game.GameData;
                if (data.IsRankUpAvailable(data.Rank + 1, battle.Game.UpgradeStatus) == ResultCode.Success && battle.Hand.RankUp(data.Rank + 1) == ResultCode.Success) return;
                if (follower.Act()) continue;
                battle.PlaySecond(isTouching: true);
                novice.Buy();
            }
        }
    }
}
