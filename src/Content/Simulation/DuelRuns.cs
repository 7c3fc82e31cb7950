using System.Globalization;
using Balance;
using HollowLantern;
using MasterData;
using QuenAsset;

namespace Content.Simulation;

/// <summary>The highest stages of chaos that players win, one of each rank, and how strong their beasts are.</summary>
public static class DuelRuns
{
    /// <summary>Fights with different monsters.</summary>
    private const int Fights = 9;

    private const int LagrangeEvery = 3;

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

    /// <summary>Lagrange in the real game, with the three best weapons and all beasts.</summary>
    public static IEnumerable<string> PlayLagrange(string content, Players players)
    {
        using var whole = new WholeGame(content, seed: 1);
        var stage = 0;
        foreach (var (rank, save) in players.All.Where(static player => player.Rank >= Tutorials.Rank(ContentsType.ChallengeLagrange)).Where(static (_, i) => i % LagrangeEvery == 0))
        {
            var (before, seconds) = (stage, 0.0);
            stage = Math.Max(stage, GuessOf(save));
            if (Fight(stage + 1)) while (Fight(++stage + 1)) { }
            else while (stage > before && !Fight(stage)) stage--;
            yield return string.Create(CultureInfo.InvariantCulture, $"Lagrange at rank {rank}: wins up to stage {stage} ({stage - before:+0;-0;0})") + (seconds > 0 ? $" in {seconds:0} s" : "");

            bool Fight(int number)
            {
                if (number < 1 || number > ChallengeStageTable.Lagrange.LastStage) return false;
                var game = whole.Play<ChallengeLagrangeGame>(save, () => Prepare(number), MasterGameModeType.Challenge_Lagrange);
                while (game.IsActive) whole.Run.Step();
                var isWon = UserData.Data.ChallengeLagrange.UnlockedStage > number;
                if (isWon) seconds = game.PlayTime - game.RemainedPlayTime;
                whole.Close<UIChallengeLagrangeGameResult>();
                return isWon;
            }
        }
    }

    internal static void Prepare(int stage)
    {
        var record = UserData.Data.ChallengeLagrange;
        record.SetUnlockedStage(stage);
        record.SetSelectedStage(stage);
        var weapons = M.Data.WeaponList.Where(static row => !row.IsDefault && row.UnlockIndex <= UserData.Data.MainGame.AchievedWeaponIndex);
        foreach (var (slot, row) in weapons.TakeLast(M.LagrangePointDeckSize).Index()) record.SetDeck(slot, row.Id);
    }

    /// <summary>The stage that is made for a player like him.</summary>
    internal static int GuessOf(string save)
    {
        var data = UserData.Data = J.Decode<UserData>(save);
        data.Init();
        data.Ready();
        data.GetDivineBeastTotalBattleStatus(new(MasterGameModeType.Main, UpgradeStatus.ContentType.All, UpgradeStatus.TemporaryType.None, isInfoIncluded: false), out var hp, out var atk);
        return Duels.Lagrange.Hp.Zip(Duels.Lagrange.Atk).Count(stage => stage.First <= hp && stage.Second <= atk);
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
