using MasterData;

namespace HollowLantern.Features.Tests.Challenge;

/// <summary>The licence challenge from the ticket to the result.</summary>
public class LicenceTests(GameRun run) : IClassFixture<GameRun>
{
    [Fact]
    public void All_gold_of_a_run_counts_and_the_best_licence_stays()
    {
        var data = UserData.Data;
        data.UnlockContents(ContentsType.Event);
        data.UnlockContents(ContentsType.ChallengeLicence);
        data.SetState(UserState.Help_ChallengeLicence, 1);
        data.ModifyChallengeTicket(MasterChallengeModeType.Licence, 2);
        data.ChallengeLicence.SetLevel(2);
        data.ChallengeLicence.SetHighScore(C.GetLicenceScore(2));
        ChallengeEntry.Licence.Start();
        run.RunUntil(() => GameRun.Game is ChallengeLicenceGame { IsActive: true }, limit: 20);
        var game = (ChallengeLicenceGame)GameRun.Game;
        Assert.Equal((0, 1), (game.RewardRank, game.GameData.Rank));

        // Without a weapon nothing happens: the fire key calls until the first shot.
        run.Run(0.5);
        var call = GameRun.Part(UIManager.Instance.GetOpenedUI<UILobby>()!, "fireCall");
        Assert.True(call.IsActive);
        run.Shoot("licence_call");
        game.FireDefaultWeapon(false, false);
        run.Run(0.1);
        Assert.False(call.IsActive);

        // One gain passes several licences, and power brings the next rank, which takes nothing.
        var score = game.Score;
        game.AddGold(C.GetLicenceScore(4));
        Assert.Equal(4, game.RewardRank);
        var gold = game.GameData.Gold;
        game.AddPower(C.ParseLargeNumberWithCache(M.Data.GetRank(2).Power));
        run.Run(2);
        Assert.Equal(2, game.GameData.Rank);
        Assert.True(game.GameData.Gold >= gold && game.Score >= score + C.GetLicenceScore(4));
        run.Shoot("licence");

        // The program is closed in the last second and goes on with this run: its score begins anew, what it has reached stays.
        game.RemainedPlayTime = 1.5f;
        run.Run(0.1);
        game.AddGold(game.Score * 0.01);
        game.RemainedPlayTime = 0.9f;
        run.Run(0.1);
        var reached = game.Score;
        GameManager.Instance.Launch(GameSetting.Default with { GameMode = MasterGameModeType.Challenge_Licence });
        run.RunUntil(() => GameRun.Game is ChallengeLicenceGame { IsActive: true } next && next != game, limit: 20);
        game = (ChallengeLicenceGame)GameRun.Game;
        Assert.Equal((4, true), (data.ChallengeLicence.Level, game.Score < reached));

        game.RemainedPlayTime = 0.1f;
        run.RunUntil(() => UIManager.Instance.GetOpenedUI<UIChallengeLicenceGameResult>() is not null, limit: 20);
        run.Run(1);
        run.Shoot("licence_result");
        Assert.Equal((4, reached, 0), (data.ChallengeLicence.Level, data.ChallengeLicence.HighScore, data.ChallengeLicence.Time));

        // Each licence pays once.
        UIManager.Instance.GetOpenedUI<UIChallengeLicenceGameResult>()!.Close();
        run.Run(1);
        run.Shoot("licence_event");
        UIManager.Instance.OpenUI<UIChallengeLicenceReward>();
        run.Run(1);
        run.Shoot("licence_rewards");
        List<UIChallengeLicenceRewardView> rows = [];
        UIManager.Instance.GetOpenedUI<UIChallengeLicenceReward>()!.Object.GetAllBelow(rows);
        var third = rows.First(static row => row.Data.Level == 3);
        third.OnClickReward();
        run.Run(1);
        Assert.True(data.Mission.GetMissionData(10501).IsRewarded(2));
        Assert.False(data.Mission.GetMissionData(10501).IsRewarded(0));
        UIManager.Instance.GetOpenedUI<UIReward>()!.Close();
        UIManager.Instance.GetOpenedUI<UIChallengeLicenceReward>()!.Close();
        run.Run(1);

        // A poor run changes no record. Who has the clockwork hand isn't called to fire.
        var best = data.ChallengeLicence.HighScore;
        data.AddGem(0, 1000);
        Assert.Equal(ResultCode.Success, data.EpicUpgrade(4005));
        run.Run(1);
        ChallengeEntry.Licence.Start();
        run.RunUntil(() => GameRun.Game is ChallengeLicenceGame { IsActive: true } || call.IsActive, limit: 20);
        Assert.False(call.IsActive);
        ((ChallengeLicenceGame)GameRun.Game).FinishGame();
        run.RunUntil(() => GameRun.Game is MainGame { IsActive: true }, limit: 20);
        Assert.Equal((4, best), (data.ChallengeLicence.Level, data.ChallengeLicence.HighScore));
        Assert.Empty(run.Errors);
    }
}
