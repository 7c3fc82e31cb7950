using HollowLantern.Tests.Balance;

namespace HollowLantern.Tests.Data.User;

public class ChallengeTests : Operations
{
    [Fact]
    public void ABeastTakesOnePlace()
    {
        var chaos = Save.ChallengeChaos;
        Assert.Equal(ResultCode.OutOfRange, chaos.SetDivineBeast(3, 9001));
        Assert.Equal(ResultCode.NotFoundDivineBeast, chaos.SetDivineBeast(0, 1));
        Assert.Equal(ResultCode.ItemNotOwned, chaos.SetDivineBeast(0, 9001));
        Assert.Equal(ResultCode.ItemNotOwned, Save.ChallengeLagrange.SetDeck(0, 5001));

        Game.SetWeaponLevel(5002, 0); // was reached once
        var deck = Save.ChallengeLagrange;
        Assert.Equal(ResultCode.Success, deck.SetDeck(0, 5001));
        deck.SetDeck(1, 5002);
        deck.SetDeck(2, 5001);
        Assert.Equal([0, 5002, 5001], deck.Deck);
        deck.SetDeck(1, 0);
        Assert.Equal([0, 0, 5001], deck.Deck);
    }

    [Fact]
    public void ARewardedMissionStaysRewarded()
    {
        Save.ChallengeDive.SetRewardedSpecialMission(1);
        Save.ChallengeDive.SetCompletedSpecialMission(1);
        Save.ChallengeDive.SetCompletedSpecialMission(2);
        Assert.True(Save.ChallengeDive.IsSpecialMissionRewarded(1) && Save.ChallengeDive.IsSpecialMissionCompleted(2));
        Assert.False(Save.ChallengeDive.IsSpecialMissionRewarded(2));
    }

    [Fact]
    public void ADiveProducesItsOwnScience()
    {
        var status = Bonuses.Of((MasterUpgradeType.SciencePoint, 5));
        Game.ProcessModeContent(status);
        Clock.Now += TimeSpan.FromSeconds(2.7);
        Game.ProcessModeContent(status);
        Clock.Now += TimeSpan.FromSeconds(0.3);
        Game.ProcessModeContent(status);
        Assert.Equal(15, Game.SciencePoint);

        Refuses(ResultCode.InvalidArgument, done => Game.ModeContentSciencePointProductionUpgrade(MasterElementType.Rune, null, 1, done));
        Refuses(ResultCode.NotEnoughGold, done => Game.ModeContentSciencePointProductionUpgrade(MasterElementType.Gold, null, 0, done));
        Game.SetGold(35);
        Game.ModeContentSciencePointProductionUpgrade(MasterElementType.Gold, null, 0);
        Assert.Equal((5, 3), (Game.Gold, Game.ModeContentScienceProductionGoldLevel));
    }

    [Fact]
    public void TheDivesNodesAreBoughtInTheirCurrencies()
    {
        Refuses(ResultCode.NotFoundModeScience, done => Game.ModeContentScienceUpgrade(11, null, 1, done));
        Refuses(ResultCode.NotEnoughDStone, done => Game.ModeContentDimensionUpgrade(11, null, 1, done));
        Game.SetDStone(50);
        Game.ModeContentDimensionUpgrade(11, null, 9);
        Refuses(ResultCode.ReachedLimitation, done => Game.ModeContentDimensionUpgrade(11, null, 1, done));
        Assert.Equal(30, Game.DStone);

        // A tenth of half is 50. The last node costs 80, which half of all covers; the others cost 600.
        Game.SetSciencePoint(1000);
        Game.ModeContentScienceUpgradeAssist(0.5, null, out var count);
        Assert.Equal((1, 920), (count, Game.SciencePoint));
        Assert.False(Game.IsModeContentDimensionUpgradeAssistAvailable(1, null));
    }
}
