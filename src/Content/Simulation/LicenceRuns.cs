using System.Globalization;
using HollowLantern;
using MasterData;
using Newtonsoft.Json.Linq;
using QuenAsset;

namespace Content.Simulation;

/// <summary>What players earn in the licence challenge, one of each rank. A run is played as a main game that begins with what lasts.</summary>
public static class LicenceRuns
{
    public static IEnumerable<string> Play(string content, Players players)
    {
        var before = 0;
        foreach (var (rank, save) in players.All)
        {
            if (BeginningOf(content, save) is not { } beginning) continue;
            using var battle = new ReckonedBattle(content, seed: 1, beginning);
            var (score, reached) = Run(battle);
            var licence = C.GetLicenceLevel(score);
            yield return string.Create(CultureInfo.InvariantCulture, $"licence run at rank {rank,2}: {score.Display(),8} gold, up to rank {reached,2}, licence {licence,2} ({licence - before:+0;-0;0})");
            before = licence;
        }
    }

    /// <summary>The player with a new game, or nobody if the challenge isn't open to him.</summary>
    private static UserData? BeginningOf(string content, string save)
    {
        using var battle = new ReckonedBattle(content, seed: 1, J.Decode<UserData>(save));
        var data = UserData.Data;
        if (!data.IsUnlockedContents(ContentsType.ChallengeLicence)) return null;
        data.ReadyGame(MasterGameModeType.Challenge_Licence, isNewGame: true);
        var beginning = JObject.Parse(J.Encode(data));
        beginning["g_m"] = beginning["g_ch"];
        return J.Decode<UserData>(beginning.ToString());
    }

    /// <summary>The runs of some of them in the real game.</summary>
    public static IEnumerable<string> Prove(string content, Players players)
    {
        // One after the other: both take over the clock.
        var runs = new List<(int Rank, string Save, LargeNumber Score)>();
        foreach (var (rank, save) in players.Some)
        {
            if (BeginningOf(content, save) is not { } beginning) continue;
            using var battle = new ReckonedBattle(content, seed: 1, beginning);
            runs.Add((rank, save, Run(battle).Score));
        }
        using var whole = new WholeGame(content, seed: 1);
        foreach (var (rank, save, reckoned) in runs)
        {
            var game = whole.Play<ChallengeLicenceGame>(save, static () => { }, MasterGameModeType.Challenge_Licence);
            var run = new RealRun(whole, game);
            var (shopper, income) = (new Shopper(run), LargeNumber.Zero);
            shopper.Begin();
            for (var second = 0; game.IsActive; second++)
            {
                var score = game.Score;
                run.PlaySecond(isTouching: true);
                income += (game.Score - score - income) * 0.1;
                shopper.Tap(income);
                if (second % 5 == 0) shopper.ChooseField();
            }
            yield return string.Create(CultureInfo.InvariantCulture, $"the real licence run at rank {rank,2}: {game.Score.Display()} gold, up to rank {game.GameData.Rank}, licence {C.GetLicenceLevel(game.Score)}; reckoned {reckoned.Display()}, licence {C.GetLicenceLevel(reckoned)}");
            whole.Close<UIChallengeLicenceGameResult>();
        }
    }

    private static (LargeNumber Score, int Rank) Run(ReckonedBattle battle)
    {
        var (game, shopper) = (battle.Game, new Shopper(battle));
        var (score, income) = (LargeNumber.Zero, LargeNumber.Zero);
        var factor = game.UpgradeStatus.Get(MasterUpgradeType.ChallengeLicenceGold, LargeNumber.One) - 1.0;
        shopper.Begin();
        for (var second = 0; second < M.Data.ChallengeLicenceSetting.PlayTime; second++)
        {
            var gold = game.GameData.Gold;
            battle.PlaySecond(isTouching: true);
            var earned = game.GameData.Gold - gold;
            game.AddGold(earned * factor);
            earned += earned * factor;
            (score, income) = (score + earned, income + (earned - income) * 0.1);
            while (game.GameData.IsRankUpAvailable(game.GameData.Rank + 1, game.UpgradeStatus) == ResultCode.Success
                && game.RankUp(true, game.GameData.Rank + 1, withoutReset: true) == ResultCode.Success) game.OnRankUpFinished(true);
            shopper.Tap(income);
            if (second % 5 == 0) shopper.ChooseField();
        }
        return (score, game.GameData.Rank);
    }
}
