using HollowLantern.Tests.Balance;

namespace HollowLantern.Tests.Data.User;

public class DimensionTests : Operations
{
    public DimensionTests() => Save.Mission.UnlockAndReset("counts", Timestamp.Max);

    private long Missions(MasterMissionType type) => Save.Mission.GetMissionData(PlayTables.MissionOf(type)).Value;

    [Fact]
    public void AWarpGoesAsFarAsTheStonesReachAndCountsOnce()
    {
        Refuses(ResultCode.NotEnoughDStone, done => Game.DimensionWarp(null, done));
        Game.SetDStone(75);
        Game.SetSoul(50);
        Game.SetGold(50);
        Assert.Equal(ResultCode.Success, Game.DimensionWarp(null));
        Assert.Equal((4, 5, 0, 0, 1), (Game.DimensionRank, Game.DStone, Game.Soul, Game.Gold, Missions(MasterMissionType.DimensionWarp)));
        Game.SetDStone(1000);
        Game.DimensionWarp(null);
        Assert.Equal((5, 920), (Game.DimensionRank, Game.DStone));
        Refuses(ResultCode.ReachedLimitation, done => Game.DimensionWarp(null, done));
    }

    [Fact]
    public void EachDimensionGivesAPointAndAResetGivesThemBack()
    {
        Refuses(ResultCode.NoDimensionResetRequired, done => Game.ResetDimension(Save, null, done));
        Refuses(ResultCode.AlreadyHaveOrSet, done => Game.DimensionTechUpgrade(PlayTables.Centre, false, done));
        Refuses(ResultCode.NotFoundDimensionTech, done => Game.DimensionTechUpgrade(1, false, done));
        Refuses(ResultCode.NeedMoreDTechForExtensionTech, done => Game.DimensionTechUpgrade(PlayTables.Centre + 3, false, done));
        Game.DimensionTechUpgrade(PlayTables.Centre + 1, false);
        Refuses(ResultCode.AlreadyHaveOrSet, done => Game.DimensionTechUpgrade(PlayTables.Centre + 1, false, done));
        Refuses(ResultCode.NotEnoughDTechPoint, done => Game.DimensionTechUpgrade(PlayTables.Centre + 2, false, done));
        Game.SetDimensionRank(3);
        for (var i = 2; i <= 3; i++) Assert.Equal(ResultCode.Success, Game.DimensionTechUpgrade(PlayTables.Centre + i, true));
        Assert.Equal((0, 1, 130), (Game.DimensionTechPoint, Game.DimensionMilestonePoint, Game.GetDimensionResetCost()));

        Save.AddGem(0, 129);
        Refuses(ResultCode.NotEnoughGem, done => Game.ResetDimension(Save, null, done));
        Save.AddGem(0, 1);
        Game.SetSoul(50);
        Game.ResetDimension(Save, null);
        Assert.Equal((3, 3, 0, 0, 0), (Game.DimensionRank, Game.DimensionTechPoint, Game.DimensionMilestonePoint, Save.Gem.FreeCount, Game.Soul));
    }

    [Fact]
    public void TheWheelTurnsTimeIntoSoulAndStones()
    {
        Game.SetPowerTotalDimension(1e6);
        Game.SetSoulTotalDimension(1000);
        Expression.WheelOfLifeSoul(1e6, null, out var soul);
        Expression.WheelOfLifeDStone(false, 1000, null, out var stones);
        Assert.True(soul > 0 && stones > 0);
        Game.ProcessWheelOfLife(false, null);
        After(0.9);
        Game.ProcessWheelOfLife(false, null);
        Assert.Equal(0, Game.Soul);
        After(3599.1);
        Game.ProcessWheelOfLife(false, null);
        Assert.Equal(((soul * 3600).ToDouble(), (stones * 3600).ToDouble()), (Game.Soul.ToDouble(), Game.DStone.ToDouble()));
        Assert.Equal(0, Missions(MasterMissionType.Prestige)); // an hour sharp isn't over yet
        After(-7200);
        Game.ProcessWheelOfLife(false, null);
        After(7200 + 3700);
        Game.ProcessWheelOfLife(false, null);
        Assert.Equal((2, 100.0), (Missions(MasterMissionType.Prestige), Game.WheelOfLifeMissionSeconds));
    }

    [Fact]
    public void ItsSpeedEndsWithTheTimeForIt()
    {
        Refuses(ResultCode.NotEnoughWheelOfLifeAccelTime, done => Game.ChangeWheelOfLifeAccelLevel(1, done));
        Refuses(ResultCode.NotEnoughMagicClockGold, done => Game.UseMagicClockToWheelOfLifeAccel(Save, true, done));
        Save.ModifyMagicClock(true, 1);
        Game.UseMagicClockToWheelOfLifeAccel(Save, true);
        Assert.Equal((36000.0, 0, 1), (Game.WheelOfLifeAccelTimeSeconds, Save.MagicClockGold, Missions(MasterMissionType.UseMagicClock)));
        Game.ChangeWheelOfLifeAccelLevel(9);
        Assert.Equal(2, Game.WheelOfLifeAccelLevel);
        Game.ChangeWheelOfLifeAccelLevel(-1);

        Game.SetPowerTotalDimension(1e6);
        Expression.WheelOfLifeSoul(1e6, null, out var soul);
        Game.ProcessWheelOfLife(false, null);
        After(17950);
        Game.ProcessWheelOfLife(false, null);
        Assert.Equal(100, Game.WheelOfLifeAccelTimeSeconds);
        Game.SetSoul(0);
        After(80); // 50 seconds at 1.5, and 30 at 1
        Save.OnWheelOfLifeAccelTimeSecondsChanged += (_, seconds) => Told.Add($"used {seconds}");
        Game.ProcessWheelOfLife(false, null);
        Assert.Equal(105, (Game.Soul / soul).ToDouble(), 1e-9);
        Assert.Contains("used -100", Told);
        After(1);
        Game.ProcessWheelOfLife(false, null);
        Assert.Equal(0, Game.WheelOfLifeAccelLevel);
    }

    [Fact]
    public void MachinesAtRestLeaveNoGarbage()
    {
        var status = Bonuses.Of((MasterUpgradeType.MiracleCrystalConversionCapacity, 10), (MasterUpgradeType.MiracleCrystalConversionTime, 10));
        Save.ModifyRune(1);
        Game.AddRuneIncineration(Save, 100, null, out _);
        Game.SetMiracleCrystalCreation(true);
        Game.ProcessWheelOfLife(false, status);
        Assert.Equal(0, Garbage.Of(Process));

        void Process()
        {
            for (var i = 0; i < 100; i++)
            {
                Game.ProcessWheelOfLife(false, status);
                Game.ProcessOracle(status, true);
                Game.ProcessNexus(status, true);
                Game.ProcessRagnarok(status, true);
                Game.ProcessMeditation(status);
                Game.ProcessEnlighten();
                Game.ProcessAscension();
            }
        }
    }
}
