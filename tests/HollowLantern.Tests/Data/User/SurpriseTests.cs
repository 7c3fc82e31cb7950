using static MasterData.MasterSurpriseBoxType;

namespace HollowLantern.Tests.Data.User;

public class SurpriseTests : Operations
{
    [Fact]
    public void BoxesComeByTheirCountdowns()
    {
        Game.RestoreSurpriseData();
        Seconds(199);
        Assert.Empty(Game.SurpriseBoxes);
        Assert.Equal(259, Game.SurpriseData.NextBuffTimeSeconds); // not so soon after the reward
        Seconds(1);
        Assert.Equal([Reward], Boxes());
        Seconds(59);
        Assert.Equal([Buff, Reward], Boxes());

        // The buff on the field slows the next reward, which has waited 59 of its 200 seconds.
        Seconds(281);
        Assert.Equal(2, Boxes().Length);
        Seconds(1);
        Assert.Equal([Reward, Buff, Reward], Boxes());
        Assert.Equal(0, Game.SurpriseData.RewardRemainCount);
        Seconds(1);
        Assert.Equal(0, Game.SurpriseData.NextBuffTimeSeconds); // the field is full
    }

    [Fact]
    public void ABuffRunsForItsTime()
    {
        Game.SurpriseData.AddBuffBox();
        Seconds(1);
        var box = Game.SurpriseBoxes[0];
        Game.TakeSurpriseBox(box);
        Seconds(299);
        Assert.Contains(Game.SurpriseBoxes, left => left.Id == box.Id);
        Seconds(1);
        Assert.DoesNotContain(Game.SurpriseBoxes, left => left.Id == box.Id);
    }

    [Fact]
    public void ARewardIsTakenAlsoWhenItsBoxIsGone()
    {
        Game.RestoreSurpriseData();
        Game.SurpriseData.AddRewardBox();
        Seconds(1);
        var box = Game.SurpriseBoxes[0];
        Assert.Equal(ResultCode.Success, Game.RemoveSurpriseBox(box.Id));
        Assert.Equal(ResultCode.ItemNotOwned, Game.RemoveSurpriseBox(box.Id));
        Assert.Equal(ResultCode.Success, Game.TakeSurpriseBox(box));
        Assert.Equal(ResultCode.InvalidArgument, Game.TakeSurpriseBox(default));
    }

    [Theory]
    [InlineData(Reward, 0, "Gold 600, Rune 15")]
    [InlineData(Reward, 1, "Gem 5")]
    [InlineData(Reward, 2, null)]
    [InlineData(Buff, 1, null)]
    public void RewardsCanBeSeenBefore(MasterSurpriseBoxType boxType, int type, string? expected)
    {
        var result = Game.PreviewSurpriseBoxRewards(new() { BoxType = boxType, type = type }, null, out var rewards);
        Assert.Equal(expected is null ? ResultCode.InvalidOperation : ResultCode.Success, result);
        Assert.Equal(expected, rewards is null ? null : string.Join(", ", rewards.Select(reward => $"{reward.Type} {reward.FreeCount.ToDouble()}")));
    }

    private void Seconds(int count)
    {
        for (var i = 0; i < count; i++) Game.RefreshSurpriseBox(1);
    }

    private MasterSurpriseBoxType[] Boxes() => [.. Game.SurpriseBoxes.Select(box => box.BoxType)];
}
