using HollowLantern.Tests.Balance;
using Element = MasterData.MasterElementType;

namespace HollowLantern.Tests.Data.User;

public class LabTests : Operations
{
    private readonly UpgradeStatus _points = Bonuses.Of((MasterUpgradeType.SciencePoint, 7));

    public LabTests() => Save.Mission.UnlockAndReset("counts", Timestamp.Max);

    private long Missions(MasterMissionType type) => Save.Mission.GetMissionData(PlayTables.MissionOf(type)).Value;

    [Fact]
    public void PointsComeForWholePeriodsAlsoOfAnAbsence()
    {
        Game.ProcessScience(_points);
        After(9.5);
        Game.ProcessScience(_points);
        Assert.Equal(0, Game.SciencePoint);
        After(1);
        Game.ProcessScience(_points);
        Assert.Equal(7, Game.SciencePoint);
        After(-3600);
        Game.ProcessScience(_points);
        After(3600);
        Game.ProcessScience(_points);
        Assert.Equal(7, Game.SciencePoint);

        Game.SetScienceRank(2); // a period is 5 seconds now
        After(3600 - 0.5);
        Game.ProcessScience(_points);
        Assert.Equal(7 * 721, Game.SciencePoint);
        Assert.Equal(7 * 3, Game.GetAdsSciencePoint(_points));
    }

    [Fact]
    public void ARankIsHeldForAndTakesNothingBeyondIt()
    {
        Refuses(ResultCode.NotEnoughSciencePoint, done => Game.ScienceRankUp(1, out _, done));
        Game.SetSciencePoint(30);
        Game.ScienceRankUp(1, out var isRankUp);
        Assert.Equal((false, 0, 30), (isRankUp, Game.SciencePoint, Game.ScienceRankExp));
        Game.SetSciencePoint(1000);
        Game.ScienceRankUp(1, out isRankUp);
        Assert.False(isRankUp);
        Game.ScienceRankUp(1, out isRankUp);
        Assert.Equal((true, 930, 0, 2), (isRankUp, Game.SciencePoint, Game.ScienceRankExp, Game.ScienceRank));
        Game.SetScienceRank(99);
        Refuses(ResultCode.ReachedLimitation, done => Game.ScienceRankUp(1, out _, done));
    }

    [Fact]
    public void TwoCurrenciesFeedOneRank()
    {
        Refuses(ResultCode.NotEnoughSoul, done => Game.DevilOrderRankUp(Element.Soul, 1, out _, done));
        Refuses(ResultCode.InvalidArgument, done => Game.DevilOrderRankUp(Element.Gold, 1, out _, done));
        Game.SetSoul(150);
        Game.SetSciencePoint(1000);
        Game.DevilOrderRankUp(Element.Soul, 9, out _);
        Game.DevilOrderRankUp(Element.SciencePoint, 9, out _);
        Game.DevilOrderRankUp(Element.SciencePoint, 9, out _);
        Assert.Equal((1, 2, 3, 50, 800), (Game.DevilOrderSoulRank, Game.DevilOrderSciencePointRank, Game.DevilOrderRank, Game.Soul, Game.SciencePoint));
        Refuses(ResultCode.ReachedLimitation, done => Game.DevilOrderRankUp(Element.Soul, 1, out _, done));
    }

    [Fact]
    public void InnovationsOpenWithWhatTheyBelongTo()
    {
        Game.SetSciencePoint(95);
        Refuses(ResultCode.NotFoundInnovation, done => Game.InnovationUpgrade(1, null, 1, done));
        Refuses(ResultCode.DataError, done => Game.InnovationUpgrade(7001, null, 1, done));
        Refuses(ResultCode.NotEnoughScienceRank, done => Game.InnovationUpgrade(11002, null, 1, done));
        Refuses(ResultCode.NotUnlocked, done => Game.InnovationUpgrade(5004, null, 1, done));
        Game.SetWeaponLevel(5004, 1);
        Game.InnovationUpgrade(5004, null, 9);
        Assert.Equal((3, 3, 65), (Game.GetInnovationUpgradeData(5004).Level, Game.TotalInnovationWeaponUpgradeCount, Game.SciencePoint));
        Refuses(ResultCode.ReachedLimitation, done => Game.InnovationUpgrade(5004, null, 1, done));
        Game.InnovationUpgrade(2009, null, 1); // its brick doesn't exist
        Assert.Equal((3, 1), (Missions(MasterMissionType.InnovationWeaponUpgrade), Missions(MasterMissionType.InnovationBrickUpgrade)));

        Game.SetSciencePoint(1e6);
        Game.InnovationUpgrade(11001, null, 99);
        Assert.False(Save.IsUnlockedProfileImage(11001));
        Game.InnovationUpgrade(11001, null, 0);
        Assert.True(Save.IsUnlockedProfileImage(11001));
    }

    [Theory]
    [InlineData(1.0, 12, "6 6 0")] // an equal share for each that is open
    [InlineData(0.1, 2, "1 1 0")] // a level each, though the share is too small for it
    [InlineData(0.01, 0, "0 0 0")]
    public void AnAssistSpreadsItsShare(double ratio, int bought, string levels)
    {
        Game.SetScienceRank(2);
        Game.SetSciencePoint(120);
        Assert.Equal(bought > 0, Game.IsInnovationUpgradeAssistAvailable(DataIdType.Innovation, ratio, null));
        Told.Clear();
        Save.OnInnovationUpgradeChanged += (_, id) => Told.Add($"changed {id}");
        Game.InnovationUpgradeAssist(DataIdType.Innovation, ratio, null, out var count);
        Assert.Equal((bought, bought), (count, Missions(MasterMissionType.InnovationUpgrade)));
        Assert.Equal(bought > 0 ? 1 : 0, Told.Count(line => line == "changed -1"));
        Assert.Equal(levels, string.Join(' ', Enumerable.Range(11001, 3).Select(id => Game.GetInnovationUpgradeData(id).Level)));
        Game.InnovationUpgradeAssist(DataIdType.Card, 1, null, out count);
        Assert.Equal(0, count);
    }

    [Fact]
    public void OrdersAreBoughtWithSoul()
    {
        Refuses(ResultCode.NotEnoughSoul, done => Game.DevilOrderUpgrade(2001, null, 1, done));
        Game.SetSoul(1000);
        Game.DevilOrderUpgrade(5, null, 9); // ahead of the player's rank
        Refuses(ResultCode.ReachedLimitation, done => Game.DevilOrderUpgrade(5, null, 1, done));
        Refuses(ResultCode.DataError, done => Game.DevilOrderUpgrade(7001, null, 1, done));
        Game.DevilOrderUpgradeAssist(DataIdType.None, 1, null, out var count);
        Assert.Equal((5, 5, 0, 900), (count, Game.GetDevilOrderUpgradeData(1).Level, Game.GetDevilOrderUpgradeData(2).Level, Game.Soul));
        Assert.Equal(10, Missions(MasterMissionType.DevilOrderRankUpgrade));
    }

    [Fact]
    public void OneLessonIsLearnedAtATime()
    {
        Game.ProcessWarAI();
        After(600); // nothing to learn yet
        Game.ProcessWarAI();
        Assert.Equal(ResultCode.ItemNotOwned, Game.SetWarAILearningTarget(1));
        Refuses(ResultCode.NotFoundWarAI, done => Game.WarAITargetUpgrade(3, null, 1, done));
        Game.SetPower(100);
        Game.WarAITargetUpgrade(2, null, 1);
        Game.WarAITargetUpgrade(1, null, 1);
        Assert.Equal(2, Game.WarAILearningTarget);
        Game.SetWarAIRank(Element.Power, 2);
        After(150);
        Game.ProcessWarAI();
        Assert.Equal((2L, 4, 30.0), (Game.WarAILearningCount[2], Game.WarAILearningBonus[2], Game.WarAILearning)); // 2 × 0.5 × 2 ^ 2
        Game.SetWarAILearningTarget(1);
        After(59);
        Game.ProcessWarAI();
        Assert.Equal([2], Game.WarAILearningBonus.Keys);

        Game.WarAIUpgrade(3101, null, 0);
        Game.WarAIUpgrade(3101, null, 1); // finished: free of charge and without a gain
        Game.WarAIUpgrade(1001, null, 1);
        Assert.Equal((3, 1, 40), (Missions(MasterMissionType.WarAIResearchUpgrade), Missions(MasterMissionType.WarAISoulAltarUpgrade), Game.Power));
    }

    [Fact]
    public void PowersGrowWithTheGoldInThem()
    {
        Game.SetGold(1000);
        Refuses(ResultCode.NotUnlocked, done => Game.AddGoldenCubeGoldenPowerSpeed(1, 0.1, out _, done));
        Game.GoldenCubeGoldenPowerUnlock(1, null);
        Refuses(ResultCode.AlreadyHaveOrSet, done => Game.GoldenCubeGoldenPowerUnlock(1, null, done));
        Refuses(ResultCode.NotEnoughGold, done => Game.AddGoldenCubeGoldenPowerSpeed(1, 0.001, out _, done));
        Game.AddGoldenCubeGoldenPowerSpeed(1, 1.0 / 900, out var accel);
        Assert.Equal(1, accel.ToDouble(), 9);

        After(50);
        Game.AddGoldenCubeGoldenPowerSpeed(1, 9.0 / 899, out _); // what was filled stays
        After(-3600);
        Game.ProcessGoldenCube(_points);
        Assert.Equal(50, Game.GetGoldenPowerProgress(1).ToDouble(), 6);
        After(3600 + 14);
        Game.ProcessGoldenCube(_points);
        Assert.Equal((1, 130.0), (Game.GoldenCubeGoldenPowerLevel[1], Math.Round(Game.GetGoldenPowerProgress(1).ToDouble(), 6)));
        After(3600);
        for (var tick = 0; tick < 9; tick++) Game.ProcessGoldenCube(_points);
        Assert.Equal(4, Game.GoldenCubeGoldenPowerLevel[1]);
        Refuses(ResultCode.ReachedLimitation, done => Game.AddGoldenCubeGoldenPowerSpeed(1, 1, out _, done));

        Refuses(ResultCode.DataError, done => Game.GoldenCubeUpgrade(5001, null, 1, done));
        Game.GoldenCubeUpgrade(11001, null, 2);
        Assert.Equal((2, 2), (Game.GetGoldenCubeUpgradeData(11001).Level, Missions(MasterMissionType.GoldenCubeInnovationUpgrade)));
    }

    [Fact]
    public void ALineOfProductionEndsAtItsHighestLevel()
    {
        Refuses(ResultCode.NotEnoughGold, done => Game.SciencePointProductionGoldenCubeUpgrade(null, done));
        Game.SetGold(1e6);
        for (var level = 0; level < 9999; level++) Game.SciencePointProductionGoldenCubeUpgrade(null);
        Assert.Equal((9999, 900_010), (Game.SciencePointProductionGoldenCubeLevel, Math.Round(Game.Gold.ToDouble())));
        Refuses(ResultCode.ReachedLimitation, done => Game.SciencePointProductionGoldenCubeUpgrade(null, done));
    }
}
