namespace HollowLantern.Tests.Data.User;

public class ExplorationTests : Operations
{
    private static readonly ExplorationAreaId Area = new(1, 0), Beyond = new(1, 1);

    [Fact]
    public void AnAreaOpensForRunesAndItsZonesForMaps()
    {
        Refuses(ResultCode.ExplorationAreaLocked, done => Game.UnlockExplorationZone(Save, Area, out _, done));
        Refuses(ResultCode.NeedAchievedRank, done => Game.UnlockExplorationDimension(Save, 1, done));
        Game.SetRank(2);
        Refuses(ResultCode.NotEnoughRune, done => Game.UnlockExplorationDimension(Save, 1, done));
        Open();
        Game.GetExplorationAreaData(Area);
        Refuses(ResultCode.NotEnoughMapGold, done => Game.UnlockExplorationLockedZone(Save, Area, out _, done));

        Save.ModifyMap(true, 10);
        HashSet<int> zones = [];
        for (var i = 0; i < 4; i++)
        {
            Assert.Equal(ResultCode.Success, Game.UnlockExplorationLockedZone(Save, Area, out var zone));
            zones.Add(zone);
        }
        Assert.Equal(4, zones.Count); // Golden maps never miss.
        Refuses(ResultCode.ExplorationAreaAllZoneUnlocked, done => Game.UnlockExplorationZone(Save, Area, out _, done));

        Save.ModifyMap(false, 100);
        for (var i = 0; i < 100 && Game.GetExplorationAreaData(Beyond).GetNextSearchIndex() < 4; i++) Game.UnlockExplorationZone(Save, Beyond, out _);
        var beyond = Game.GetExplorationAreaData(Beyond);
        Assert.Equal([0, 1, 2, 3], beyond.SearchList!.Select(search => search.SearchIndex));
        Assert.Equal(4, beyond.SearchList!.DistinctBy(search => search.ZoneIndex).Count());
        Assert.Equal(default, Game.GetExplorationAreaData(new(1, 2)));
    }

    [Fact]
    public void SearchesFinishInTurnAndPassOnWhatIsLeft()
    {
        Open();
        Game.ProcessExploration();
        Game.UnlockAllExplorationZones(Area);
        Save.ModifyMap(true, 10);
        Game.ExplorationMultiUpgrade(Save, 1); // Two at a time.
        After(6);
        Game.ProcessExploration();
        Assert.Equal([6, 6, 0, 0], Progress());
        Assert.Equal(0, Garbage.Of(() =>
        {
            After(0.01);
            Game.ProcessExploration();
        }) / 1000);
        After(6 - (Progress()[0] - 6));
        Game.ProcessExploration();
        Assert.Equal([2, 2], Progress().Select(value => Math.Round(value, 6))); // What both had too much went on to the next two.
        Assert.Equal((2, 2), (Game.GetExplorationAreaData(Area).CompletedZoneCount, Game.GetExplorationDimensionData(1).CompletedZoneCount));

        Game.ExplorationCompressUpgrade(Save, 1);
        Assert.Equal([5, 5], Game.GetExplorationAreaData(Area).SearchList!.Select(search => search.Target.ToDouble()));
        After(3600);
        Game.ProcessExploration();
        Assert.True(Game.GetExplorationAreaData(Area).IsCompleted);
        Refuses(ResultCode.ExplorationAreaCompleted, done => Game.UnlockExplorationZone(Save, Area, out _, done));
    }

    [Fact]
    public void FinishingEverythingLeavesNoSearchBehind()
    {
        Open();
        Game.ProcessExploration();
        Game.UnlockAllExplorationZones(Area);
        Game.CompleteAllExplorationZones(Area);
        After(3600);
        Game.ProcessExploration();
        Assert.Equal(4, Game.GetExplorationDimensionData(1).CompletedZoneCount);
    }

    [Fact]
    public void UpgradesStopAtTheirLimits()
    {
        Open();
        Save.ModifyMap(false, 10);
        Save.ModifyMap(true, 10);
        Game.ModifyTachyon(100);
        foreach (var upgrade in new Func<Action<ResultCode>?, ResultCode>[]
        {
            done => Game.ExplorationSpeedMapUpgrade(Save, 1, done), done => Game.ExplorationMultiUpgrade(Save, 1, done),
            done => Game.ExplorationSimulationUpgrade(Save, 1, done), done => Game.ExplorationSimulationCoreUpgrade(Save, done),
        })
        {
            Assert.Equal(ResultCode.Success, upgrade(null));
            Refuses(ResultCode.ReachedLimitation, upgrade);
        }
        Game.ExplorationSpeedUpgrade(1, 10);
        Refuses(ResultCode.ReachedLimitation, done => Game.ExplorationSpeedUpgrade(1, 1, done));
        Assert.Equal((95, 5), (Game.Tachyon.ToInt(), Game.GetExplorationDimensionData(1).SpeedUpgradeLevel));
    }

    [Fact]
    public void ACivilisationRisesWhenBothChargesAreFull()
    {
        Refuses(ResultCode.NotUnlocked, done => Game.ExplorationCivilLevelUpgrade(Save, 1, done));
        Open();
        Refuses(ResultCode.InvalidArgument, done => Game.ExplorationCivilChargeUpgrade(Save, 1, MasterElementType.Gold, done));
        Refuses(ResultCode.ReachedLimitation, done => Game.ExplorationCivilChargeUpgrade(Save, 1, MasterElementType.RuinShard, done));
        Game.CompleteAllExplorationZones(Area);
        Refuses(ResultCode.NotEnoughRuinShard, done => Game.ExplorationCivilChargeUpgrade(Save, 1, MasterElementType.RuinShard, done));
        Save.ModifyRuinShard(10);
        Game.ModifySciencePoint(10);
        Game.ProcessRuler();
        After(3600);
        Game.ProcessRuler();
        Assert.Equal((0, 0), (Game.GetExplorationDimensionData(1).CivilChargeRuin, Game.GetExplorationDimensionData(1).CivilChargeScience));

        Game.ExplorationCivilChargeUpgrade(Save, 1, MasterElementType.RuinShard);
        for (var i = 0; i < 2; i++) Game.ExplorationCivilChargeUpgrade(Save, 1, MasterElementType.SciencePoint);
        After(300);
        Game.ProcessRuler();
        Assert.Equal((600, 1200), (Game.GetExplorationDimensionData(1).CivilChargeRuin, Game.GetExplorationDimensionData(1).CivilChargeScience));
        Refuses(ResultCode.ExplorationCivilCharging, done => Game.ExplorationCivilLevelUpgrade(Save, 1, done));
        After(300);
        Game.ProcessRuler();
        Assert.Equal(1200, Game.GetExplorationDimensionData(1).CivilChargeScience); // A full one waits.
        Refuses(ResultCode.NotEnoughRuinStone, done => Game.ExplorationCivilLevelUpgrade(Save, 1, done));
        Save.ModifyRuinStone(1);
        Game.ExplorationCivilLevelUpgrade(Save, 1);
        var area = Game.GetExplorationDimensionData(1);
        Assert.Equal((1, 0, 0, 0, 0), (area.CivilLevel, area.CivilChargeRuin, area.CivilChargeRuinLevel, area.CivilChargeScience, area.CivilChargeScienceLevel));
        Assert.Equal(ResultCode.ReachedLimitation, Game.CanExplorationCivilLevelUpgrade(1)); // The next one takes another dimension.
    }

    private void Open()
    {
        Game.SetRank(2);
        Save.ModifyRune(1);
        Assert.Equal(ResultCode.Success, Game.UnlockExplorationDimension(Save, 1));
    }

    private double[] Progress() => [.. Game.GetExplorationAreaData(Area).SearchList!.Select(search => search.Progress.ToDouble())];
}
