using HollowLantern.Tests.Balance;

namespace HollowLantern.Tests.Data.User;

public class MineTests : Operations
{
    private readonly UpgradeStatus _status = Bonuses.Of((MasterUpgradeType.MiningTimeLimit, 3600));

    [Fact]
    public void TheMineDigsWhileThePlayerIsAway()
    {
        Game.SetWeaponLevel(5001, 1);
        Game.Mining(_status);
        Assert.Equal(ResultCode.EmptyMiningReward, Game.GetMiningReward(Save, out _));
        Clock.Now += TimeSpan.FromSeconds(15.5);
        Game.Mining(_status);
        Game.Mining(_status);
        Assert.Equal((15, 150), (Game.MiningData.AccumulatedTimeSeconds, Game.MiningData.Gold));

        Clock.Now += TimeSpan.FromDays(365);
        Game.Mining(_status);
        Assert.Equal(ResultCode.Success, Game.GetMiningReward(Save, out var result));
        Assert.Equal(["36000", "1800", "900"], result!.Rewards!.Select(reward => $"{reward.FreeCount.ToDouble()}"));
        Assert.Equal((36000, 1800, 900, default), (Game.Gold, Game.Power, Save.Rune, Game.MiningData));
    }

    [Fact]
    public void PartsOfARuneCountAsWhole()
    {
        Game.Mining(_status);
        Clock.Now += TimeSpan.FromSeconds(23);
        Game.Mining(_status);
        Game.GetMiningReward(Save, out _);
        Assert.Equal(6, Save.Rune);
    }

    [Fact]
    public void AClockSetBackStopsTheMineUntilItIsPast()
    {
        Game.Mining(_status);
        Clock.Now -= TimeSpan.FromDays(1);
        Game.Mining(_status);
        Assert.Equal(0, Game.MiningData.AccumulatedTimeSeconds);
    }

    [Fact]
    public void AMagicClockFillsTheMineOnceADay()
    {
        Game.CheckDailyReset();
        Assert.Equal(ResultCode.NotEnoughMagicClock, Game.FastMiningByMagicClock(Save));
        Save.ModifyMagicClock(false, 5);
        Assert.Equal(ResultCode.Success, Game.FastMiningByMagicClock(Save));
        Game.Mining(_status);
        Assert.Equal((3600, 4), (Game.MiningData.AccumulatedTimeSeconds, Save.MagicClock));
        Assert.Equal(ResultCode.FastMiningTodayLimit, Game.FastMiningByMagicClock(Save));

        Clock.Now += TimeSpan.FromHours(11);
        Assert.False(Game.CheckDailyReset());
        Clock.Now += TimeSpan.FromHours(2);
        Assert.True(Game.CheckDailyReset());
        Assert.Equal(ResultCode.FastMiningMineRewardAvailable, Game.FastMiningByMagicClock(Save));
    }
}
