using MasterData;

namespace HollowLantern.Features.Tests.Mines;

/// <summary>The mine as the player uses it.</summary>
public class MineScreenTests(GameRun run) : IClassFixture<GameRun>
{
    [Fact]
    public void A_clock_fills_it_at_once_and_none_is_taken_for_nothing()
    {
        var data = UserData.Data;
        data.UnlockContents(ContentsType.Mine);
        data.ModifyMagicClock(false, 5 - data.MagicClock);
        var screen = run.Open<UIMine>();
        run.Run(0.3);
        Assert.False(GameRun.Part(screen, "collect").IsActive);

        run.Tap(GameRun.Part(screen, "useClock").Path);
        run.Run(0.5);
        Assert.True(UIManager.Instance.GetOpenedUI<UICommon>(out var question));
        run.Tap(GameRun.Part(question, "confirm").Path);
        var mined = GameRun.Game.GameData.MiningData;
        Assert.Equal(GameRun.Game.UpgradeStatusWithoutTemporaryTypes.Get(MasterUpgradeType.MiningTimeLimit, 0), mined.AccumulatedTimeSeconds);
        Assert.Equal(ResultCode.FastMiningMineRewardAvailable, GameRun.Game.FastMiningByMagicClock());
        Assert.Equal(4, data.MagicClock);

        run.Run(0.5);
        var gold = GameRun.Game.GameData.Gold;
        run.Tap(GameRun.Part(screen, "collect").Path);
        Assert.Equal(gold + mined.Gold, GameRun.Game.GameData.Gold);
        run.Run(0.2);
        Assert.False(GameRun.Part(screen, "collect").IsActive);
        Assert.Empty(run.Errors);
    }
}
