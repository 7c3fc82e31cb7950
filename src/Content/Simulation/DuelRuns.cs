using System.Globalization;
using HollowLantern;
using MasterData;
using QuenAsset;

namespace Content.Simulation;

/// <summary>The highest stages of chaos that players win, one of each rank, and how strong their beasts are.</summary>
public static class DuelRuns
{
    /// <summary>Fights with different monsters.</summary>
    private const int Fights = 9;

    public static IEnumerable<string> Play(string content, Players players)
    {
        var won = 0;
        foreach (var (rank, save) in players.All)
        {
            using var battle = new ReckonedBattle(content, seed: 1, J.Decode<UserData>(save));
            if (!UserData.Data.IsUnlockedContents(ContentsType.ChallengeChaos)) continue;
            var (hp, atk) = BestThree(battle.Game.UpgradeStatus);
            UserData.Data.GetDivineBeastTotalBattleStatus(battle.Game.UpgradeStatus, out var allHp, out var allAtk);
            var (stage, times) = (won, new List<double>());
            while (stage < ChallengeStageTable.Chaos.LastStage && FightAll(stage + 1, hp, atk) is { Count: > Fights / 2 } wins) (stage, times) = (stage + 1, wins);
            yield return string.Create(CultureInfo.InvariantCulture, $"chaos at rank {rank,2}: {hp.Log10().ToDouble(),4:0.0} and {atk.Log10().ToDouble(),4:0.0} digits, wins up to stage {stage,2} ({stage - won:+0;-0;0})")
                + (times.Count > 0 ? string.Create(CultureInfo.InvariantCulture, $" {times.Count} of {Fights} times in {times.Average():0} s") : "")
                + string.Create(CultureInfo.InvariantCulture, $"; all beasts {allHp.Log10().ToDouble():0.0} and {allAtk.Log10().ToDouble():0.0}");
            won = stage;
        }
    }

    private static List<double> FightAll(int stage, LargeNumber hp, LargeNumber atk) =>
        [.. Enumerable.Range(1, Fights).Select(seed => ReckonedDuel.Fight(stage, hp, atk, seed * 7919)).OfType<double>()];

    private static (LargeNumber Hp, LargeNumber Atk) BestThree(UpgradeStatus status)
    {
        var beasts = new List<(LargeNumber Hp, LargeNumber Atk)>();
        foreach (var row in M.Data.DivineBeastList)
        {
            if (UserData.Data.GetDivineBeastData(row.Id) is not { IsHave: true, Level: var level }) continue;
            Expression.DivineBeastBattleHp(row.Id, level, status, out var hp);
            Expression.DivineBeastBattleAtk(row.Id, level, status, out var atk);
            beasts.Add((hp, atk));
        }
        return beasts.OrderByDescending(static beast => beast.Atk).Take(M.TempleOfChaosDeckSize)
            .Aggregate((LargeNumber.Zero, LargeNumber.Zero), static (sum, beast) => (sum.Item1 + beast.Hp, sum.Item2 + beast.Atk));
    }
}
