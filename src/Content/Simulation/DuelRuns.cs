/*
 * Finds the highest stages of chaos and Lagrange that saved players win, and sets reckoned fights
 * beside real ones. Play climbs through chaos with reckoned duels alone; the other public methods
 * fight in the real game. For Lagrange, GuessOf picks the stage to begin with and FightLagrange
 * prepares and plays a fight. Lines come one at a time as the caller asks for them, and the static
 * UserData.Data changes from player to player, so nothing read from it may be kept for the next.
 */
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
        // Carries over from rank to rank: the search starts above the stage that the player before
        // reached, so the result never falls.
        var won = 0;
        foreach (var (rank, save) in players.All)
        {
            using var battle = new ReckonedBattle(content, seed: 1, J.Decode<UserData>(save));
            if (!UserData.Data.IsUnlockedContents(ContentsType.ChallengeChaos)) continue;
            var (hp, atk) = BestThree(battle.Game.UpgradeStatus);
            UserData.Data.GetDivineBeastTotalBattleStatus(battle.Game.UpgradeStatus, out var allHp, out var allAtk);
            // A stage counts as won with more than half of the fights, so at least 5 of 9, and the
            // first one below that ends the climb. The times stay empty if no further stage is
            // won.
            var (stage, times) = (won, new List<double>());
            while (stage < ChallengeStageTable.Chaos.LastStage && FightAll(stage + 1, hp, atk) is { Count: > Fights / 2 } wins) (stage, times) = (stage + 1, wins);
            yield return string.Create(CultureInfo.InvariantCulture, $"chaos at rank {rank,2}: {hp.Log10().ToDouble(),4:0.0} and {atk.Log10().ToDouble(),4:0.0} digits, wins up to stage {stage,2} ({stage - won:+0;-0;0})")
                + (times.Count > 0 ? string.Create(CultureInfo.InvariantCulture, $" {times.Count} of {Fights} times in {times.Average():0} s") : "")
                + string.Create(CultureInfo.InvariantCulture, $"; all beasts {allHp.Log10().ToDouble():0.0} and {allAtk.Log10().ToDouble():0.0}");
            won = stage;
        }
    }

    /// <summary>Some fights of chaos in the real game.</summary>
    public static IEnumerable<string> Prove(string content)
    {
        using var ring = new DuelRing(content, seed: 1);
        foreach (var stage in (int[])[1, Duels.Chaos.Count / 2, Duels.Chaos.Count])
        {
            var (hp, atk) = (Duels.Chaos.Hp[stage - 1] * 1.5, Duels.Chaos.Atk[stage - 1] * 1.5);
            var (isWon, seconds) = ring.Fight(stage, hp, atk);
            // The reckoning takes the seed that the real fight has just used, so it must be read
            // after that fight.
            yield return string.Create(CultureInfo.InvariantCulture, $"the real stage {stage} of chaos: {(isWon ? "won" : "lost")} in {seconds:0} s; reckoned {ReckonedDuel.Fight(stage, hp, atk, ring.Seed):0}");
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
            // After a win he climbs until he loses; after a loss he goes down until he wins or is
            // back at the stage of the player before, which isn't fought again. With 4 before and
            // a guess of 7 he tries 8, and if that fails 7, 6 and 5.
            if (Fight(stage + 1)) while (Fight(++stage + 1)) { }
            else while (stage > before && !Fight(stage)) stage--;
            yield return string.Create(CultureInfo.InvariantCulture, $"Lagrange at rank {rank}: wins up to stage {stage} ({stage - before:+0;-0;0})") + (seconds > 0 ? $" in {seconds:0} s" : "");

            bool Fight(int number)
            {
                if (number > ChallengeStageTable.Lagrange.LastStage || !FightLagrange(whole, save, number, out var time)) return false;
                // Set by a win only, so the time belongs to the stage that is reported, and stays
                // 0 if nothing was won.
                seconds = time;
                return true;
            }
        }
    }

    /// <summary>Fights of some players in the stage of Lagrange that is made for them, with their best weapons and with others.</summary>
    /// <param name="strengths">How strong they are beside what the stage asks for.</param>
    public static IEnumerable<string> CompareDecks(string content, Players players, double[] strengths, int count)
    {
        using var whole = new WholeGame(content, seed: 1);
        foreach (var (rank, save) in players.Some.Where(static player => player.Rank >= Tutorials.Rank(ContentsType.ChallengeLagrange)))
        {
            // The guess is 0 for a player too weak for the first stage, and the tables are read at
            // stage - 1.
            var stage = Math.Max(1, GuessOf(save));
            foreach (var older in (int[])[0, M.LagrangePointDeckSize])
                foreach (var strength in strengths)
                {
                    var times = new List<double>();
                    for (var i = 0; i < count; i++)
                        if (FightLagrange(whole, save, stage, out var seconds, older, strength)) times.Add(seconds);
                    yield return string.Create(CultureInfo.InvariantCulture, $"  rank {rank}, stage {stage}, {(older == 0 ? "best weapons" : "others")}, {strength,4:0.##} times as strong: {times.Count} of {count} won")
                        + (times.Count > 0 ? string.Create(CultureInfo.InvariantCulture, $", in {times.Min():0} to {times.Max():0} s") : "");
                }
        }
    }

    /// <param name="older">So many of his newest weapons stay at home.</param>
    /// <param name="strength">Beside what the stage asks for; none is his own.</param>
    private static bool FightLagrange(WholeGame whole, string save, int stage, out double seconds, int older = 0, double? strength = null)
    {
        var game = whole.Play<ChallengeLagrangeGame>(save, () => Prepare(stage, older), MasterGameModeType.Challenge_Lagrange);
        if (strength is { } times) game.SetStrength(Duels.Lagrange.Hp[stage - 1] * times, Duels.Lagrange.Atk[stage - 1] * times);
        while (game.IsActive) whole.Run.Step();
        seconds = game.PlayTime - game.RemainedPlayTime;
        // Prepare has set the unlocked stage to this very one, so a higher number now means that
        // he won.
        var isWon = UserData.Data.ChallengeLagrange.UnlockedStage > stage;
        whole.Close<UIChallengeLagrangeGameResult>();
        return isWon;
    }

    private static void Prepare(int stage, int older)
    {
        var record = UserData.Data.ChallengeLagrange;
        record.SetUnlockedStage(stage);
        record.SetSelectedStage(stage);
        var weapons = M.Data.WeaponList.Where(static row => !row.IsDefault && row.UnlockIndex <= UserData.Data.MainGame.AchievedWeaponIndex);
        // Takes the end of the list as the best. With eight weapons, a deck of three and three
        // left at home, the third, fourth and fifth go in; if fewer remain, fewer slots are set.
        foreach (var (slot, row) in weapons.SkipLast(older).TakeLast(M.LagrangePointDeckSize).Index()) record.SetDeck(slot, row.Id);
    }

    /// <summary>The stage that is made for a player like him.</summary>
    private static int GuessOf(string save)
    {
        // Replaces the loaded account, so the save has to be handed in again for a fight, as
        // FightLagrange does.
        var data = UserData.Data = J.Decode<UserData>(save);
        data.Init();
        data.Ready();
        data.GetDivineBeastTotalBattleStatus(new(MasterGameModeType.Main, UpgradeStatus.ContentType.All, UpgradeStatus.TemporaryType.None, isInfoIncluded: false), out var hp, out var atk);
        // Both values must suffice: in rising tables, life enough for 12 stages and attack enough
        // for 9 give 9.
        return Duels.Lagrange.Hp.Zip(Duels.Lagrange.Atk).Count(stage => stage.First <= hp && stage.Second <= atk);
    }

    /// <summary>
    /// The seeds are fixed, 7919 to 71271, so all stages and players get the same nine. Fights
    /// without a time drop out, which makes the length of the list the number of wins.
    /// </summary>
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
        // Attack alone chooses, and life is only added up for the chosen. With room for three,
        // attacks of 5, 9, 7 and 8 leave out the 5. Without any beasts both sums are zero.
        return beasts.OrderByDescending(static beast => beast.Atk).Take(M.TempleOfChaosDeckSize)
            .Aggregate((LargeNumber.Zero, LargeNumber.Zero), static (sum, beast) => (sum.Item1 + beast.Hp, sum.Item2 + beast.Atk));
    }
}
