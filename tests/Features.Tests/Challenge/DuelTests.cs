using MasterData;

namespace HollowLantern.Features.Tests.Challenge;

/// <summary>The temple of chaos and the Lagrange point from the ticket to the result.</summary>
public class DuelTests(GameRun run) : IClassFixture<GameRun>
{
    [Fact]
    public void Beasts_beat_the_temple_and_open_its_next_stage()
    {
        var data = Prepare(ContentsType.ChallengeChaos, UserState.Help_ChallengeChaos, MasterChallengeModeType.Chaos);
        var ids = M.Data.DivineBeastList.Select(static row => row.Id).Take(3).ToArray();
        foreach (var (i, id) in ids.Index())
        {
            for (var level = 0; level < 10; level++) data.LevelUpDivineBeast(id);
            data.ChallengeChaos.SetDivineBeast(i, id);
        }
        data.ChallengeChaos.SetUnlockedStage(18);
        data.ChallengeChaos.SetSelectedStage(18);
        run.Shoot("chaos_tab");
        ChallengeEntry.Chaos.Start();
        run.RunUntil(static () => GameRun.Game is ChallengeChaosGame { IsActive: true }, limit: 20);
        var game = (ChallengeChaosGame)GameRun.Game;
        run.Run(0.8f);
        run.Shoot("chaos");
        run.RunUntil(() => game.MonsterType != DuelGame.MonsterUnitType.Normal && game.Monster is { IsLive: true }, limit: 100);
        run.Run(0.2f);
        run.Shoot("chaos_later");
        game.SetGameSpeed(3);
        run.RunUntil(static () => UIManager.Instance.GetOpenedUI<UIChallengeChaosGameResult>() is not null, limit: 100);
        run.Run(1);
        run.Shoot("chaos_result");
        UIManager.Instance.GetOpenedUI<UIChallengeChaosGameResult>()!.Close();
        run.Run(1);
        Assert.Equal((19, 0, 0), (data.ChallengeChaos.UnlockedStage, data.ChallengeChaos.MonsterIndex, data.ChallengeChaos.Artifacts.Count));
        Assert.Empty(run.Errors);
    }

    [Fact]
    public void Weapons_hold_the_Lagrange_point()
    {
        var data = Prepare(ContentsType.ChallengeLagrange, UserState.Help_ChallengeLagrange, MasterChallengeModeType.Lagrange);
        foreach (var row in M.Data.DivineBeastList)
            for (var level = 0; level < 10; level++) data.LevelUpDivineBeast(row.Id);
        Test.Weapon1();
        foreach (var (i, weapon) in M.Data.WeaponList.Where(static row => !row.IsDefault).Take(3).Index()) data.ChallengeLagrange.SetDeck(i, weapon.Id);
        ChallengeEntry.Lagrange.Start();
        run.RunUntil(static () => GameRun.Game is ChallengeLagrangeGame { IsActive: true }, limit: 20);
        var game = (ChallengeLagrangeGame)GameRun.Game;
        run.Run(2f);
        run.Shoot("lagrange");
        run.Run(4f);
        run.Shoot("lagrange_later");
        game.SetGameSpeed(3);
        run.RunUntil(static () => UIManager.Instance.GetOpenedUI<UIChallengeLagrangeGameResult>() is not null, limit: 300);
        run.Run(1);
        run.Shoot("lagrange_result");
        Assert.Empty(run.Errors);
    }

    private static UserData Prepare(ContentsType contents, string helpKey, MasterChallengeModeType ticket)
    {
        var data = UserData.Data;
        data.UnlockContents(ContentsType.Event);
        data.UnlockContents(contents);
        data.SetState(helpKey, 1);
        data.ModifyChallengeTicket(ticket, 3);
        return data;
    }
}
