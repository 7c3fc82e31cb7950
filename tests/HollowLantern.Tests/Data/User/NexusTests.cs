using HollowLantern.Tests.Balance;

namespace HollowLantern.Tests.Data.User;

public class NexusTests : Operations
{
    private readonly UpgradeStatus _points = Bonuses.Of((MasterUpgradeType.QuantumPoint, 7));

    public NexusTests() => Save.Mission.UnlockAndReset("counts", Timestamp.Max);

    [Fact]
    public void PointsComeForWholePeriodsAndFasterWithTheRank()
    {
        Game.ProcessNexus(_points, false);
        After(25);
        Game.ProcessNexus(_points, false);
        Assert.Equal((14, 5.0), (Game.QuantumPoint, Game.QuantumPointProduction));
        Assert.Equal(28, Save.Mission.GetMissionData(PlayTables.MissionOf(MasterMissionType.GetQuantumPoint)).LargeNumberValue);
        Game.SetQuantumRank(2); // a period is 5 seconds now
        Game.ProcessNexus(_points, false);
        Assert.Equal(21, Game.QuantumPoint);
    }

    [Fact]
    public void ARankIsHeldFor()
    {
        Refuses(ResultCode.NotEnoughQuantumPoint, done => Game.QuantumRankUp(0.2f, out _, done));
        Game.SetQuantumPoint(3);
        Game.QuantumRankUp(0.2f, out var isRankUp);
        Assert.Equal((false, 0, 3), (isRankUp, Game.QuantumPoint, Game.QuantumRankExp));
        Game.SetQuantumPoint(100);
        for (var i = 0; i < 2; i++) Game.QuantumRankUp(1, out isRankUp);
        Assert.Equal((true, 3, 0, 2), (isRankUp, Game.QuantumPoint, Game.QuantumRankExp, Game.QuantumRank));
        Game.SetQuantumRank(99);
        Assert.Equal(5, Game.QuantumRank);
        Refuses(ResultCode.ReachedLimitation, done => Game.QuantumRankUp(1, out _, done));
    }

    [Fact]
    public void UpgradesAskForARankAndGreatOnesGiveAPicture()
    {
        Refuses(ResultCode.NotFoundQuantumUpgrade, done => Game.QuantumUpgrade(9, null, 1, done));
        Refuses(ResultCode.NotEnoughQuantumRank, done => Game.QuantumUpgrade(2, null, 1, done));
        Refuses(ResultCode.NotEnoughQuantumPoint, done => Game.QuantumUpgrade(1, null, 1, done));
        Game.SetQuantumPoint(1000);
        Assert.Equal(ResultCode.Success, Game.QuantumUpgrade(2, Bonuses.Of((MasterUpgradeType.QuantumRank, 1)), 1));
        Game.QuantumUpgrade(1, null, 49);
        Assert.False(Save.IsUnlockedProfileImage(1));
        Game.QuantumUpgrade(1, null, 1);
        Assert.True(Save.IsUnlockedProfileImage(1));
        Assert.Equal((490, 51), (Game.QuantumPoint, Save.Mission.GetMissionData(PlayTables.MissionOf(MasterMissionType.QuantumUpgrade)).Value));
        Game.QuantumUpgrade(1, null, 0);
        Refuses(ResultCode.ReachedLimitation, done => Game.QuantumUpgrade(1, null, 1, done));
    }

    [Fact]
    public void TheProductionGrowsWithPointsOfBothKinds()
    {
        Game.SetQuantumPoint(30);
        Refuses(ResultCode.NotEnoughSciencePoint, done => Game.QuantumPointProductionScienceUpgrade(null, done));
        Game.SetSciencePoint(10);
        Game.QuantumPointProductionScienceUpgrade(null);
        for (var i = 0; i < 2; i++) Game.QuantumPointProductionQuantumUpgrade(null);
        Assert.Equal((0, 0, 2, 1), (Game.QuantumPoint, Game.SciencePoint, Game.QuantumPointProductionQuantumLevel, Game.QuantumPointProductionScienceLevel));
    }

    [Fact]
    public void TheHubConnectsOnceAndCountsWhatItRefersTo()
    {
        Assert.Equal(ResultCode.InvalidArgument, Game.ConnectNetworkHub(ContentsType.Mine));
        foreach (var type in new[] { ContentsType.Oracle, ContentsType.OracleExpansion, ContentsType.Nexus, ContentsType.NexusExpansion, ContentsType.Ragnarok, ContentsType.RagnarokExpansion })
            Assert.Equal((ResultCode.Success, ResultCode.AlreadyHaveOrSet), (Game.ConnectNetworkHub(type), Game.ConnectNetworkHub(type)));
        Refuses(ResultCode.NotEnoughQuantumPoint, done => Game.NetworkHubUpgrade(1, null, done));
        Game.SetQuantumPoint(20);
        for (var i = 0; i < 2; i++) Game.NetworkHubUpgrade(1, null);
        Refuses(ResultCode.ReachedLimitation, done => Game.NetworkHubUpgrade(1, null, done));
        Game.GetNetworkHubBonus(1, null, out var count, out _, out var bonus);
        Assert.Equal((2, 6), (count, bonus));
    }
}
