using HollowLantern.Tests.Balance;
using static MasterData.MasterUpgradeType;

namespace HollowLantern.Tests.Data.User;

public class RunTests : Operations
{
    [Fact]
    public void FieldsAreBought()
    {
        Refuses(ResultCode.NotFoundField, done => Game.UnlockField(11, done));
        Refuses(ResultCode.AlreadyHaveOrSet, done => Game.UnlockField(1, done));
        Refuses(ResultCode.NotEnoughGold, done => Game.UnlockField(2, done));
        Refuses(ResultCode.OutOfRange, done => Game.SetField(11, done));

        Game.SetGold(8);
        Assert.Equal(ResultCode.Success, Game.UnlockField(5));
        Assert.Equal((3, 5, 5), (Game.Gold, Game.UnlockedField, Game.AchievedField));
        Assert.False(Game.IsUnlockFieldAssistAvailable());
        Game.SetGold(14);
        Game.UnlockFieldAssist(out var count);
        Assert.Equal((2, 7, 1), (count, Game.UnlockedField, Game.Gold));
    }

    [Fact]
    public void TheWayToAnotherFieldTakesAWhile()
    {
        Game.SetGold(5);
        Game.UnlockField(5);
        Refuses(ResultCode.NotUnlocked, done => Game.SetSelectedField(6, done));
        Game.SetSelectedField(4);
        Game.SetFieldChangeTimer(2);
        Game.SetSelectedField(5);
        Assert.Equal((5, 2), (Game.SelectedField, Game.FieldChangeTimer));
        Game.SetSelectedField(5);
        Assert.Equal(0, Game.SelectedField);
        Game.SetSelectedField(1); // where the game is
        Assert.Equal((0, 5), (Game.SelectedField, Game.FieldChangeTimer));
    }

    [Fact]
    public void ResearchOpensTiers()
    {
        Refuses(ResultCode.NotFoundUpgrade, done => Game.Research(5001, null, 1, done));
        Refuses(ResultCode.NotEnoughTier, done => Game.Research(3201, null, 1, done));
        Refuses(ResultCode.DataError, done => Game.Research(4001, null, 1, done));
        Refuses(ResultCode.NotEnoughGold, done => Game.Research(3101, null, 0, done));

        Game.SetGold(90);
        Game.Research(3101, null, 9);
        Refuses(ResultCode.ReachedLimitation, done => Game.Research(3101, null, 1, done));
        Assert.Equal((50, 1), (Game.Gold, Game.Tier));
        Told.Clear();
        Game.Research(3102, null, 4); // leaves gold for one of the two basic researches
        Assert.Equal((0, 2, 8), (Game.Gold, Game.Tier, Game.TotalResearchedCount));
        Assert.Equal(1, Game.GetResearchData(3100).Level);
        Assert.Equal(0, Game.GetResearchData(3200).Level);
        Assert.Equal([1, 2], Game.UnlockedTier);
    }

    [Fact]
    public void AssistsFinishTiers()
    {
        Game.SetGold(99);
        Refuses(ResultCode.NotEnoughTier, done => Game.ResearchAssist(2, null, out _, done));
        Refuses(ResultCode.NotEnoughGold, done => Game.ResearchAssist(1, null, out _, done));
        Game.SetGold(1000);
        Game.ResearchPlusAssist(2, null, out var count);
        Assert.Equal((15, 3, true), (count, Game.Tier, Game.GetTierData(2).IsFolded));
        Game.ResearchPlusAssist(0, null, out count);
        Assert.Equal((2, 3), (count, Game.CompletedTier.Count));
        Refuses(ResultCode.ReachedLimitation, done => Game.ResearchAssist(1, null, out _, done));
    }

    [Fact]
    public void ARankUpBeginsANewRun()
    {
        LiveABit();
        Refuses(ResultCode.AlreadyHaveOrSet, done => Game.RankUp(true, 1, false, null, done));
        Refuses(ResultCode.NotEnoughPower, done => Game.RankUp(true, 11, false, null, done));
        Refuses(ResultCode.NotFoundRank, done => Game.RankUp(true, 21, false, null, done));

        Game.RankUp(true, 10, false, Bonuses.Of((SavePower, 10), (KeepResearch, 1), (KeepField, 5)));
        Assert.Equal((0, 100, 100, 1000), (Game.Gold, Game.Power, Game.PowerTotalRank, Game.PowerMax));
        Assert.Equal([3100, 3101, 3102], Game.Researches.Keys.Order());
        Assert.Equal((2, 10), (Game.Tier, Game.TotalResearchedCount));
        Assert.Equal((1, 5, 5, 8), (Game.Field, Game.UnlockedField, Game.MaxClearedField, Game.AchievedField));
        Assert.Equal((-1, 2, 0, 0), (Game.UnlockedWeaponIndex, Game.AchievedWeaponIndex, Game.Weapons.Count, Game.GetWeaponSlotData(0).Id));

        Game.OnRankUp(null);
        Assert.Equal((0, 1, 0, 1), (Game.Power, Game.Tier, Game.Researches.Count, Game.UnlockedField));
    }

    [Theory]
    [InlineData(15, 0, 13)]
    [InlineData(15, 1, 14)]
    [InlineData(15, 5, 15)]
    [InlineData(4, 2, 3)]
    public void APrestigeGoesBackToTheStartOfTheTier(int rank, int kept, int after)
    {
        Game.SetRank(rank);
        Game.OnPrestige(Bonuses.Of((KeepRank, kept)));
        Assert.Equal((after, rank), (Game.Rank, Game.AchievedRank));
    }

    [Fact]
    public void APrestigePaysSoulOnceInAWhile()
    {
        LiveABit();
        LargeNumber soul = 0;
        Refuses(ResultCode.NotEnoughRank, done => Game.Prestige(ref soul, null, done));
        Game.SetRank(3);
        Game.SetPrestigeBonusPoint(2);
        Assert.Equal(ResultCode.Success, Game.Prestige(ref soul, null));
        Assert.Equal((10, 10, 1, 1), (soul, Game.Soul, Game.PrestigeBonusPoint, Save.States["first_prestige"].Value));

        Game.SetRank(3);
        Refuses(ResultCode.TimeRemained, done => Game.Prestige(ref soul, null, done));
        Game.IsPrestigeAvailable(out _, out var seconds, null);
        Assert.InRange(seconds, 590, 600);
    }

    [Fact]
    public void AWarpTakesWhatSoulHasBought()
    {
        LiveABit();
        Game.SetSoul(50);
        Game.OnDimensionWarp(Bonuses.Of((SavePower, 10), (SaveSoul, 20)));
        Assert.Equal((100, 100, 10, 10), (Game.Power, Game.PowerTotalDimension, Game.Soul, Game.SoulTotalDimension));
        Assert.Equal((0, 1), (Game.GoldTotalDimension, Game.Rank));
    }

    private void LiveABit()
    {
        Game.SetGold(10000);
        Game.SetPower(1000);
        Game.UnlockField(8);
        Game.SetMaxClearedField(7);
        Game.ResearchPlusAssist(0, null, out _);
        Game.BuyWeapon(5002, null);
        Game.SetWeapon(0, 5002);
    }
}
