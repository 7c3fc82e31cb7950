using HollowLantern.Tests.Balance;
using Newtonsoft.Json.Linq;

namespace HollowLantern.Tests.Data.User;

public class TruthPathTests : Operations
{
    /// <summary>A board of kind 1 in the lowest grade, with a red epic cell of kind 2 and a legendary one of kind 3 on the first row.</summary>
    private void Walk(int mystic = 0)
    {
        var cells = Enumerable.Range(0, 25).Select(index => index switch { 0 or 4 => 0, 1 => -206, 2 => mystic > 0 ? 311 : 308, _ => 101 });
        var save = JObject.Parse(J.Encode(Game));
        save["pt_g"] = JArray.FromObject(new object[] { new { d = cells, s = 0, e = 4 }, new { d = cells, s = 0, e = 9 } });
        Game.CopyPermanentPlayData(J.Decode<UserData.GameData>(save.ToString()));
        Assert.Equal(ResultCode.Success, Game.PlayTruthPath(0));
    }

    [Theory]
    [InlineData(0, "1 3 6 8")]
    [InlineData(1, "3 6 8 11")]
    public void BoardsCanBeWalkedAndCostWhatWasChosen(int mystic, string grades)
    {
        Game.SetTruthPathGridCost(275);
        Assert.Equal((250, ResultCode.NotEnoughTruthCrystal), (Game.TruthPathGridCost, Game.CreateTruthPathGrid(null)));
        Game.SetTruthPathGridCost(1);
        var found = new SortedSet<int>();
        for (var board = 0; board < 100; board++)
        {
            Game.ClearTruthPathGridList();
            Game.ModifyTruthCrystal(50);
            Assert.Equal(ResultCode.Success, Game.CreateTruthPathGrid(Bonuses.Of((MasterUpgradeType.TruthPathMysticGrade, mystic))));
            var grid = Assert.Single(Game.TruthPathGridDataList);
            var cells = grid.Cells!;
            Assert.True(Math.Abs(grid.Start / 5 - grid.End / 5) >= 2 && Math.Abs(grid.Start % 5 - grid.End % 5) >= 2
                || grid.Start != grid.End && grid.Start is 12);
            Assert.Equal([Math.Min(grid.Start, grid.End), Math.Max(grid.Start, grid.End)], Enumerable.Range(0, 25).Where(index => cells[index] == 0));
            Assert.InRange(cells.Count(cell => cell < 0), 4, 8);
            Assert.All(cells.Where(cell => cell < 0), cell => Assert.True(-cell % 100 is 3 or 6));
            found.UnionWith(cells.Where(cell => cell > 0).Select(cell => cell % 100));
            for (var index = 0; index < 25; index++)
            {
                if (cells[index] >= 0) Assert.Contains(Enumerable.Range(0, 25), other => cells[other] > 0 && Math.Abs(other / 5 - index / 5) + Math.Abs(other % 5 - index % 5) == 1);
            }
        }
        Assert.Equal((0, grades), (Game.TruthCrystal, string.Join(' ', found)));
    }

    [Fact]
    public void ThreeBoardsWaitAndADayHasItsWalks()
    {
        Game.SetTruthPathGridCost(50);
        Game.ModifyTruthCrystal(1000);
        for (var i = 0; i < 3; i++) Game.CreateTruthPathGrid(null);
        Assert.Equal((ResultCode.ReachedLimitation, 850), (Game.CreateTruthPathGrid(null), Game.TruthCrystal));
        Assert.Equal((ResultCode.Success, ResultCode.InvalidArgument), (Game.SelectTruthPathGrid(2), Game.SelectTruthPathGrid(3)));
        Game.ClearTruthPathPlayData();
        for (var walk = 0; walk < 2; walk++)
        {
            Walk();
            Assert.Equal((ResultCode.InvalidOperation, ResultCode.InvalidOperation), (Game.CreateTruthPathGrid(null), Game.PlayTruthPath(0)));
            for (var index = 1; index <= 4; index++) Game.MoveTruthPath(index, null, out _);
            Assert.Empty(Game.TruthPathGridDataList);
        }
        Assert.Equal(ResultCode.TruthPathPlayCountExhausted, Game.CreateTruthPathGrid(null));
    }

    [Theory]
    [InlineData(0, 4, 100 + 1000 + 1)]
    [InlineData(50, 6, 100 + 10000 + 1)]
    public void AFinishedWalkCountsForEver(int mystic, double best, int stones)
    {
        Save.ModifyRune(10);
        Game.TruthPathUpgrade(Save, 1, null);
        Refuses(ResultCode.ReachedLimitation, done => Game.TruthPathUpgrade(Save, 1, null, done));
        Game.SetAscensionLevel(1);
        Walk(mystic);
        var status = Bonuses.Of((MasterUpgradeType.TruthPathMysticGrade, mystic));
        foreach (var (index, result) in new[]
        {
            (25, ResultCode.InvalidArgument), (0, ResultCode.InvalidArgument), (6, ResultCode.InvalidPathCell), (4, ResultCode.InvalidPathCell), (1, ResultCode.Success),
            (0, ResultCode.InvalidArgument), (2, ResultCode.Success), (3, ResultCode.Success), (5, ResultCode.InvalidPathCell), (4, ResultCode.Success),
        })
        {
            Assert.Equal(result, Game.CanTruthPathMove(index));
            Assert.Equal(result, Game.MoveTruthPath(index, status, out var isCompleted));
            Assert.Equal(index == 4 && result == ResultCode.Success, isCompleted);
        }
        Assert.Equal(ResultCode.InvalidOperation, Game.MoveTruthPath(9, status, out _));
        Assert.Equal(new Dictionary<int, double> { [2] = -3, [3] = best, [1] = 1.5 }, Game.TruthPathBonuses);
        Assert.Equal((stones, 1, 5), (Game.TruthStone, Game.TruthPathGridCompletedCount, Game.TruthPathPlayData.Path!.Count));
    }

    [Fact]
    public void StartingOverCostsGemsOnlyWhenThereIsAWayToForget()
    {
        Save.AddGem(0, 40);
        Walk();
        Assert.Equal(ResultCode.TruthPathEmptyPath, Game.ResetTruthPathPlayPath(Save));
        Game.MoveTruthPath(1, null, out _);
        Assert.Equal((ResultCode.Success, 10), (Game.ResetTruthPathPlayPath(Save), Save.Gem.FreeCount));
        Assert.Equal((ResultCode.InvalidArgument, ResultCode.InvalidPathCell, ResultCode.Success), (Game.CanTruthPathMove(0), Game.CanTruthPathMove(2), Game.CanTruthPathMove(5)));
        Game.MoveTruthPath(1, null, out _);
        Assert.Equal([0, 1], Game.TruthPathPlayData.Path);
        Assert.Equal(ResultCode.NotEnoughGem, Game.ResetTruthPathPlayPath(Save));
        for (var index = 2; index <= 4; index++) Game.MoveTruthPath(index, null, out _);
        Save.AddGem(0, 40);
        Assert.Equal((ResultCode.TruthPathEmptyPath, 50), (Game.ResetTruthPathPlayPath(Save), Save.Gem.FreeCount));
    }
}
