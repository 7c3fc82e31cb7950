using static HollowLantern.ResultCode;
using static MasterData.MasterStandardGradeType;

namespace HollowLantern.Tests.Data.User;

public sealed class ItemTests : Operations
{
    private static readonly StandardGradeItemId Gold = new(8001, Rare), BetterGold = new(8001, Epic), Ether = new(8002, Rare), Science = new(8003, Rare), Mine = new(8004, Rare);

    private ResultCode Use(StandardGradeItemId id, bool addTime = false, int subMode = 0) => Save.UseItem(id, subMode, addTime, out _);

    private void Play()
    {
        var status = new UpgradeStatus(MasterGameModeType.Main, 0, 0, false);
        status.AddUpgradeValue(MasterUpgradeType.SciencePoint, MasterUpgradeValueType.None, 7);
        status.AddUpgradeValue(MasterUpgradeType.QuantumPoint, MasterUpgradeValueType.None, 3);
        status.AddUpgradeValue(MasterUpgradeType.QuantumRank, MasterUpgradeValueType.None, 5); // speeds nothing up
        GameManager.Instance.Game = new MainGame().On(Game, status, status);
    }

    [Fact]
    public void AnItemHelpsForAWhileOneGradeAtATime()
    {
        Assert.Equal([NotFoundItem, NotEnoughItem, NotEnoughItem], [Use(new(8009, Rare)), Use(Gold), Save.ModifyItem(Gold, -1)]);
        Save.ModifyItem(Gold, 3);
        Save.ModifyItem(BetterGold, 1);
        Assert.Equal([Success, ActivatedItemType, ActivatedItemType], [Use(Gold), Use(Gold), Use(BetterGold)]);
        Assert.Equal(Success, Use(BetterGold, addTime: true));
        Assert.Equal((Rare, 1500, 2), (Save.ActiveItems[8001].Grade, Save.ActiveItems[8001].RemainTimeSeconds, Save.GetItemData(Gold).Count));
        Save.RefreshItems(1499);
        Assert.True(Save.IsSameItemActivated(Gold));
        Save.RefreshItems(1);
        Assert.False(Save.IsSameItemActivated(Gold));
    }

    [Fact]
    public void OthersPayOutAtOnceOrStay()
    {
        foreach (var id in new[] { Ether, Science, Mine }) Save.ModifyItem(id, 1);
        Assert.Equal(InstanceError, Use(Ether));
        Play();
        Assert.Equal([NotUnlocked, NotUnlocked, NotUnlocked], [Use(Ether), Use(Science), Save.CanUseItem(Science)]);
        Assert.Empty(Save.GetItemRewardPreview(Science, 0));
        Save.UnlockContents(ContentsType.ArtSociety);
        Save.UnlockContents(ContentsType.Science);

        // Ten periods begin within 95 seconds, and each brings 7 points.
        Assert.Equal((70, 30), (Save.GetItemRewardPreview(Science, 0)[0].FreeCount, Save.GetItemRewardPreview(Science, 2)[0].FreeCount));
        Assert.Equal([Success, Success, Success], [Use(Ether), Use(Science), Use(Mine)]);
        Assert.Equal((1, 70, 600, 15), (Game.Ether, Game.SciencePoint, Game.Gold, Save.Rune));
        Assert.Equal([0, 0, 0], Save.Items.Values.Select(item => item.Count));
    }

    [Theory]
    [InlineData(typeof(ChallengeWallGame), "")]
    [InlineData(typeof(ChallengeLicenceGame), "8004")]
    [InlineData(typeof(ChallengeDiveGame), "8003 8004")]
    [InlineData(typeof(DivineBeastGame), "")]
    public void WhatARunCannotSpendIsNotUsedUp(Type mode, string spent)
    {
        foreach (var id in new[] { Ether, Science, Mine }) Save.ModifyItem(id, 1);
        Save.UnlockContents(ContentsType.ArtSociety);
        Save.UnlockContents(ContentsType.Science);
        Play();
        GameManager.Instance.Game = ((Game)Activator.CreateInstance(mode)!).On(Game, GameManager.Instance.Game!.UpgradeStatus, GameManager.Instance.Game.UpgradeStatus);
        foreach (var id in new[] { Ether, Science, Mine }) Assert.Equal(Save.GetItemRewardPreview(id, 0).Count > 0, Use(id) == Success);
        Assert.Equal(spent, string.Join(' ', Save.Items.Values.Where(item => item.Count == 0).Select(item => item.Id)));
        Assert.NotEqual(Success, Use(Science, subMode: 2));
    }

    [Fact]
    public void BoostersAreProlongedAndFreeForMembers()
    {
        Assert.Equal([InvalidArgument, NotEnoughBoosterPoint], [Save.BuyBooster(MasterBoosterType.None), Save.BuyBooster(MasterBoosterType.Gold)]);
        Save.ModifyBoosterPoint(45);
        Save.OnBoosterStateChanged += type => Told.Add($"{type}");
        Told.Clear();
        Save.BuyBooster(MasterBoosterType.Gold);
        Save.BuyBooster(MasterBoosterType.Gold);
        Assert.Equal(120, Save.GetBoosterData(MasterBoosterType.Gold).RemainTimeSeconds);
        Save.RefreshBoosters(121);
        Assert.False(Save.IsAnyBoosterActivated());
        Assert.Equal(2, Told.Count(line => line == "Gold"));

        Assert.Equal([Success, NotEnoughBoosterPoint], [Save.UpgradeBooster(MasterBoosterType.Gold), Save.UpgradeBooster(MasterBoosterType.Gold)]);
        Assert.Equal((2, 5), (Save.GetBoosterData(MasterBoosterType.Gold).Level, Save.BoosterPoint));
        Save.SetState(UserState.Membership_Booster, 1);
        Save.RefreshBoosters(1);
        Assert.Equal((3, 5), (Save.Boosters.Values.Count(booster => booster.IsActive), Save.BoosterPoint));
    }

    public override void Dispose()
    {
        GameManager.Instance.Game = null;
        base.Dispose();
    }
}
