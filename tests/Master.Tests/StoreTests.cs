/*
 * Tests the static store M: the values it derives on loading, its lookups, its list accessors and
 * what a failed load leaves behind. xUnit makes a new instance for each test, so the constructor
 * loads the small tables afresh before each one. The tests of one class run one after another,
 * which the shared store needs; a test in another class that loads M could run at the same time
 * and disturb these.
 */
using static MasterData.MasterGameModeType;

namespace MasterData.Tests;

/// <summary>All tests of the loaded data stand here, as there is one store for the whole program.</summary>
public class StoreTests
{
    public StoreTests() => Load(SmallTables.Make());

    private static void Load(MasterTables tables)
    {
        var bytes = tables.ToBytes();
        M.UseSource(() => bytes);
        // True loads even when data is there already; with false the data at hand stays, as
        // KeepsTheOldDataWhenNewDataIsBroken shows.
        M.Load(true);
    }

    [Fact]
    public void DerivesHighestAndLowestOfEachLadder()
    {
        Assert.Equal((3, 3, 3, 1), (M.GetFieldMax(Main), M.GetFieldMax(Challenge_Licence), M.GetFieldMax(Challenge_Dive), M.GetFieldMax(Challenge_Wall)));
        Assert.Equal((3, 3, 2, 1), (M.GetRankMax(Main), M.GetRankMax(Challenge_Licence), M.GetRankMax(Challenge_Dive), M.GetRankMax(Challenge_Wall)));
        // Tier 1 holds ranks 1 to 2 and tier 2 rank 3 alone. TierMax below is 4 all the same, the
        // Tier of the Upgrade row.
        Assert.Equal([new(1, 2), new(3, 3)], M.RankRanges);
        Assert.Equal((4, 5, 20, 6), (M.TierMax, M.MileageRankMax, M.CardLevelMax, M.DefinedUltimateCardLevelMax));
        // Highest values are taken per column, not from the last row: slot count 4 stands on forge
        // level 1, while the highest level is 2.
        Assert.Equal((10, 2, 2, 4), (M.DivineBeastLevelMax, M.DivineBeastFieldMin, M.ForgeLevelMax, M.ForgeSlotCountMax));
        Assert.Equal((8, 9), (M.EnlightenLevelMax, M.AscensionLevelMax));
        // Of the ids 2003, 5 and 2001, 5 is the lowest rank and 2001 the lowest brick. No id
        // belongs to a divine beast, which leaves int.MaxValue.
        Assert.Equal((5, 2001, int.MaxValue), (M.DevilOrderRankMin, M.DevilOrderBrickMin, M.DevilOrderDivineBeastMin));
        // False gives the first entry, 10; true gives the sum 10 + 5 + 5 = 20.
        Assert.Equal((10, 20), (M.GetTachyonProductionUpgradeLevelMax(false), M.GetTachyonProductionUpgradeLevelMax(true)));
        Assert.Equal((new(2, 3), 2), (M.LagrangePointStageFieldRange, M.LagrangePointStageMax));
    }

    [Fact]
    public void DerivesWhatIsLookedUpByOtherNames()
    {
        Assert.Equal("harvest", M.MainEventId[3]);
        Assert.Equal([10001, 10004], M.TombstoneOfSageMissions);
        Assert.Equal((14001, 0), (M.TruthTreeCenterId, M.RevelationCenterId));
        Assert.True(M.TryGetBlockByField(2, out var block));
        Assert.Equal(2002, block.Id);
        // Field 3 names block 2999, which has no row, and field 4 does not exist. Both calls run,
        // as the first gives false.
        Assert.False(M.TryGetBlockByField(3, out block) || M.TryGetBlockByField(4, out block));
        Assert.Null(block.ByteBuffer);
    }

    /// <summary>
    /// Mission 10001 has stages 1 to 5 and, with StageMax -1, 6 without an end: stage 700 finds the
    /// row of 6. The row of 10002 begins at 4 with StageMax 2 and covers stage 4 alone.
    /// </summary>
    [Theory]
    [InlineData(10001, 0, null)]
    [InlineData(10001, 3, 1)]
    [InlineData(10001, 700, 6)]
    [InlineData(10002, 4, 4)]
    [InlineData(10002, 5, null)]
    public void FindsTheRowThatCoversAStage(int mission, int stage, int? first)
    {
        var row = M.GetMissionStage(mission, stage);
        // A null ByteBuffer marks a row that was not found; it has to be asked before Stage is
        // read.
        Assert.Equal(first, row.ByteBuffer is null ? null : row.Stage);
    }

    [Fact]
    public void FindsRowsByKeyAndByRule()
    {
        var data = M.Data;
        Assert.Equal(data.RankList[1], data.GetRank(2));
        Assert.Equal(2, data.GetRank(row => row.Tier == 1 && row.Rank > 1).Rank);
        Assert.Equal((true, false), (data.TryGetGame(Main, out _), data.TryGetGame(DivineBeast, out _)));
        Assert.Equal((true, false, false), (data.TryGetText("Gold", out _), data.TryGetText("gold", out _), data.TryGetText((string?)null, out _)));
        Assert.Null(data.GetRank(99).ByteBuffer);
        Assert.False(data.TryGetShop(_ => true, out _));

        var ranks = data.FindAllRank(row => row.Rank == 3);
        // A list that is passed in is added to, not cleared, and comes back itself: rank 3 stays
        // in front of 1 and 2.
        Assert.Same(ranks, data.FindAllRank(row => row.Tier == 1, ranks));
        Assert.Equal([3, 1, 2], ranks.Select(row => row.Rank));
        Assert.Throws<ArgumentNullException>("predicate", () => data.FindAllRank(null!));
    }

    [Fact]
    public void ReadsListsBesideTheirEnds()
    {
        var upgrade = M.Data.GetUpgrade(3001);
        // Outside of the list [1, 2], SafeGet gives 0 and Clamped the nearest end. An empty list
        // has no end, so ClampedValueUpList gives 0 too.
        Assert.Equal([0, 1, 2, 0], new[] { -1, 0, 1, 2 }.Select(i => upgrade.SafeGetValueList(i)));
        Assert.Equal([1, 1, 2, 2], new[] { -1, 0, 1, 99 }.Select(i => upgrade.ClampedValueList(i)));
        Assert.Equal((true, 2, false, 0), (upgrade.TryGetValueList(1, out var last), last, upgrade.TryGetValueList(2, out var none), none));
        Assert.Equal(0, upgrade.ClampedValueUpList(0));
        Assert.Equal([1, 2], upgrade.ForEachValueList());
        Assert.Equal((0, 30, 0), (M.TryGet(i => i * 10, 4, 4), M.TryGet(i => i * 10, 3, 4), M.TryGet(i => i * 10, -3, 4)));
    }

    [Fact]
    public void KeepsTheOldDataWhenNewDataIsBroken()
    {
        var data = M.Data;
        var loads = 0;
        M.OnLoad += Count;

        var broken = SmallTables.Make();
        // A second row of level 2 doubles a key; the message has to name the table.
        broken.Field.Add(new() { Level = 2 });
        Assert.Contains("Field", Assert.Throws<ArgumentException>(() => Load(broken)).Message);
        broken = SmallTables.Make();
        broken.Parameter.Add(new());
        Assert.Throws<ArgumentException>(() => Load(broken));
        Assert.Same(data, M.Data);

        M.Load(false);
        // Neither the failed loads nor Load(false) raised OnLoad, so the count is still 0.
        Assert.Equal((data, 0), (M.Data, loads));
        Load(SmallTables.Make());
        Assert.NotSame(data, M.Data);
        Assert.Equal(1, loads);
        // M outlives this test, and a handler left on it would go on counting in later loads.
        M.OnLoad -= Count;

        void Count() => loads++;
    }

    [Fact]
    public void ReadingAllocatesNothing()
    {
        var data = M.Data;
        long Read() => data.GetUpgrade(3001).Tier + data.GetText("Gold").En!.Length + (long)data.GetUpgrade(3001).SafeGetValueList(0);
        // One read beforehand keeps what is made on first use out of the measurement.
        Read();
        Assert.Equal(0, Garbage.Of(() => Read()));
    }
}
