using Engine;
using MasterData;
using static HollowLantern.DuelGame;

namespace HollowLantern.Features.Tests.Challenge;

/// <summary>The temple of chaos and the Lagrange point from the ticket to the result.</summary>
public class DuelTests(GameRun run) : IClassFixture<GameRun>
{
    private static UserData Data => UserData.Data;
    private static UserData.ChallengeChaosData Chaos => Data.ChallengeChaos;

    [Fact]
    public void The_temple_is_won_goes_on_by_itself_and_can_be_left_and_resumed()
    {
        Prepare(ContentsType.ChallengeChaos, MasterChallengeModeType.Chaos, tickets: 2);
        Data.SetNumberState(UserState.UI_Challenge_Chaos_AutoPlay, 1);
        foreach (var (i, beast) in M.Data.DivineBeastList.Take(3).Index())
        {
            for (var level = 0; level < 10; level++) Data.LevelUpDivineBeast(beast.Id);
            Chaos.SetDivineBeast(i, beast.Id);
        }
        run.Shoot("chaos_tab");
        var wanted = M.Data.DropControlList[3].Id;
        Newtonsoft.Json.JsonConvert.PopulateObject($$"""{ "dc_v": { "{{wanted}}": 100000000 } }""", Data.MainGame);
        ReadHelp(ChallengeEntry.Chaos, "chaos_help");
        Begun<ChallengeChaosGame>();
        Chaos.SetSeed(2); // Soon a monster comes that is no plain one.
        var game = GoOn();
        run.Run(0.8f);
        run.Shoot("chaos");

        // A blow takes just what it says, and a run that was closed goes on with the same monsters but no fresh time.
        var first = (game.MonsterType, game.MonsterStat.HpMax, game.MonsterStat.Atk);
        run.RunUntil(() => Chaos.MonsterIndex > 0 && game.MonsterType != MonsterUnitType.Normal && game.Monster is { IsLive: true }, limit: 150);
        run.Run(0.2f);
        run.Shoot("chaos_later");
        var (beaten, time) = (Chaos.MonsterIndex, Chaos.Time);
        Assert.True(beaten > 0 && time < game.PlayTime);
        foreach (var grade in Enum.GetValues<MasterExtendedGradeType>().Where(static grade => grade != MasterExtendedGradeType.None)) Chaos.AddArtifact(new(wanted, grade));
        game = GoOn();
        run.RunUntil(() => game.Monster is not null, limit: 5);
        Assert.Equal((beaten, first), (Chaos.MonsterIndex, (game.MonsterType, game.MonsterStat.HpMax, game.MonsterStat.Atk)));
        Assert.InRange(game.RemainedPlayTime, time - 2f, time);

        // What is found now stacks with what was found before.
        var found = game.Rewards.Count;
        game.SetStrength(new(1.0, 9), new(1.0, 9));
        run.RunUntil(() =>
        {
            game.MonsterStat.Drop = 50; // Most of it is nothing.
            return game.Rewards.Count > found;
        }, limit: 60);
        Assert.Distinct(C.Merge(null, game.Rewards).Select(static info => (info.Type, info.Id, info.Grade)));
        ResultOf<UIChallengeChaosGameResult>();
        run.Shoot("chaos_result");
        Assert.Equal((2, 0, 0), (Chaos.UnlockedStage, Chaos.MonsterIndex, Chaos.Artifacts.Count));
        Assert.Equal([wanted], Data.MainGame.Artifacts.Keys.Select(static key => new ExtendedGradeItemId(key).ItemId).Distinct());

        // The last ticket goes by itself, and a lost run opens nothing.
        game = Begun<ChallengeChaosGame>();
        Assert.Equal(0, Data.GetChallengeTicket(MasterChallengeModeType.Chaos));
        game.OnClickExit();
        run.Run(1);
        run.Tap(GameRun.Part(UIManager.Instance.GetOpenedUI<UICommon>()!, "confirm").Path);
        var result = ResultOf<UIChallengeChaosGameResult>();
        run.Run(6);
        run.Shoot("chaos_left");
        Assert.Equal((2, true), (Chaos.UnlockedStage, GameRun.Game is MainGame));
        result.Close();
        run.Run(1);
        Assert.Empty(run.Errors);

        ChallengeChaosGame GoOn()
        {
            var left = GameManager.Instance.Game;
            GameManager.Instance.Launch(GameSetting.Default with { GameMode = MasterGameModeType.Challenge_Chaos });
            run.RunUntil(() => GameManager.Instance.Game != left, limit: 10);
            return Begun<ChallengeChaosGame>();
        }
    }

    [Fact]
    public void Weapons_hold_the_Lagrange_point_and_monsters_shoot_back()
    {
        Prepare(ContentsType.ChallengeLagrange, MasterChallengeModeType.Lagrange, tickets: 2);
        foreach (var (i, weapon) in M.Data.WeaponList.Where(static row => !row.IsDefault).Skip(2).Take(3).Index()) Data.ChallengeLagrange.SetDeck(i, weapon.Id);
        ReadHelp(ChallengeEntry.Lagrange, "lagrange_help");
        var game = Begun<ChallengeLagrangeGame>();
        game.SetStrength(new(1.0, 6), M.Data.BlockBattleList.First(static row => row.Field == M.LagrangePointStageFieldRange.Min).GetLagrangeHpMin());
        run.RunUntil(() => game.PlayerStat.Hp < game.PlayerStat.HpMax && game.LiveMonsters.Count > 0, limit: 20); // A boss alone takes its time.
        run.Shoot("lagrange");
        run.RunUntil(static () => Data.ChallengeLagrange.Rewards.Count > 0, limit: 200);
        run.Run(0.6f);
        run.Shoot("lagrange_later");
        ResultOf<UIChallengeLagrangeGameResult>().Close();
        run.Run(1);
        Assert.Equal((2, 0), (Data.ChallengeLagrange.UnlockedStage, Data.ChallengeLagrange.Rewards.Count));
        Assert.NotEmpty(Data.MainGame.DimensionalGears);

        // Without time there is no victory. An empty place of the deck is empty on the stage, too.
        Data.ChallengeLagrange.SetDeck(2, 0);
        ChallengeEntry.Lagrange.Start();
        game = Begun<ChallengeLagrangeGame>();
        game.RemainedPlayTime = 0.2f;
        var result = ResultOf<UIChallengeLagrangeGameResult>();
        run.Shoot("lagrange_lost");
        Assert.Equal([true, true, false], new[] { "left", "middle", "right" }.Select(part => GameRun.Part(result, part).Get<Image>()!.Enabled));
        result.Close();
        run.Run(1);
        Assert.Equal(2, Data.ChallengeLagrange.UnlockedStage);
        Assert.Empty(run.Errors);
    }

    /// <summary>Other numbers would change the monsters of every run that was cut short.</summary>
    [Fact]
    public void The_chance_of_a_duel_is_the_same_for_ever()
    {
        var random = new DuelRandom(1);
        Assert.Equal([0, 1, 61, 7], Enumerable.Range(0, 4).Select(_ => random.NextInt(99)));
        var still = new DuelRandom(0);
        Assert.Equal((0, 1, 0.0), (still.NextInt(99), still.NextInt(1, 20), still.NextDouble()));
    }

    private T Begun<T>() where T : DuelGame
    {
        run.RunUntil(static () => GameRun.Game is T { IsActive: true }, limit: 20);
        return (T)GameRun.Game;
    }

    private T ResultOf<T>() where T : UIDuelGameResult
    {
        run.RunUntil(static () => UIManager.Instance.GetOpenedUI<T>() is not null, limit: 300);
        run.Run(1);
        return UIManager.Instance.GetOpenedUI<T>()!;
    }

    /// <summary>The first run begins when its help closes.</summary>
    private void ReadHelp(ChallengeEntry entry, string picture)
    {
        entry.Start();
        run.RunUntil(static () => UIManager.Instance.GetOpenedUI<UIHelp>() is not null, limit: 5);
        run.Run(1);
        run.Shoot(picture);
        Assert.IsType<MainGame>(GameRun.Game);
        UIManager.Instance.GetOpenedUI<UIHelp>()!.Close();
    }

    private static void Prepare(ContentsType contents, MasterChallengeModeType ticket, int tickets)
    {
        Data.UnlockContents(ContentsType.Event);
        Data.UnlockContents(contents);
        Data.ModifyChallengeTicket(ticket, tickets);
        foreach (var beast in M.Data.DivineBeastList) Data.LevelUpDivineBeast(beast.Id);
        Test.Weapon1();
    }
}
