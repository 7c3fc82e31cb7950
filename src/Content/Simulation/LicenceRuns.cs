using System.Globalization;
using HollowLantern;
using MasterData;
using Newtonsoft.Json.Linq;
using QuenAsset;

namespace Content.Simulation;

/// <summary>What a player would earn in the licence challenge with each new rank. A run is played as a main game that begins with what lasts.</summary>
public sealed class LicenceRuns(Life life)
{
    private readonly List<(int Rank, string Save)> _starts = [];

    /// <summary>Keeps how a run would begin now, once for each rank.</summary>
    public void Look()
    {
        var data = UserData.Data;
        var rank = life.Data.AchievedRank;
        if (!data.IsUnlockedContents(ContentsType.ChallengeLicence) || (_starts.Count > 0 && _starts[^1].Rank >= rank)) return;
        data.ReadyGame(MasterGameModeType.Challenge_Licence, isNewGame: true);
        var save = JObject.Parse(J.Encode(data));
        save["g_m"] = save["g_ch"];
        _starts.Add((rank, save.ToString()));
    }

    public IEnumerable<string> Play(string content)
    {
        var before = 0;
        foreach (var (rank, save) in _starts)
        {
            using var battle = new ReckonedBattle(content, seed: 1, J.Decode<UserData>(save));
            var (score, reached) = Run(battle);
            var licence = C.GetLicenceLevel(score);
            yield return string.Create(CultureInfo.InvariantCulture, $"licence run at rank {rank,2}: {score.Display(),8} gold, up to rank {reached,2}, licence {licence,2} ({licence - before:+0;-0;0})");
            before = licence;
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
