using Google.FlatBuffers;

namespace MasterData.Tests;

public class BufferTests
{
    private static Master Read(MasterTables tables) => Master.GetRootAsMaster(new ByteBuffer(tables.ToBytes()));

    [Fact]
    public void A_flipped_bit_is_noticed()
    {
        var bytes = MasterSeal.Add([1, 2, 3]);
        Assert.Same(bytes, MasterSeal.Check(bytes));
        foreach (var at in new[] { 0, 2, 3, bytes.Length - 1 })
        {
            var damaged = (byte[])bytes.Clone();
            damaged[at] ^= 16;
            Assert.Throws<InvalidDataException>(() => MasterSeal.Check(damaged));
        }
        Assert.Throws<InvalidDataException>(() => MasterSeal.Check([1]));
    }

    [Fact]
    public void RowsComeBackAsWritten()
    {
        var tables = new MasterTables
        {
            Rank =
            {
                new() { Rank = 1, Name = "rk_1", UnlockContents = ["Shop", "Card"], Power = 1.5e20 },
                new() { Rank = 2, Name = "별", Power = 7 },
            },
            Block = { new() { Id = 2001, IsSpecial = true, BoardGold = 0.25, Chance = [0.5, 1] } },
            GameSetting = new() { BlockChanceWeights = [1, 2.5f], AutoTapSpeed = 3 },
        };

        var master = Read(tables);

        Assert.Equal(2, master.RankLength);
        var first = master.Rank(0)!.Value;
        Assert.Equal((1, "rk_1", "150e18"), (first.Rank, first.Name, first.Power));
        Assert.Equal(("Shop", "Card"), (first.UnlockContents(0), first.UnlockContents(1)));
        Assert.Equal(("별", "7"), (master.Rank(1)!.Value.Name, master.Rank(1)!.Value.Power));
        var block = master.Block(0)!.Value;
        Assert.Equal((2001, true, false, 0.25), (block.Id, block.IsSpecial, block.HideInfo, block.BoardGold));
        Assert.Equal([0.5, 1], block.GetChanceArray()!);
        Assert.Equal(16, block.GetChanceBytes()!.Value.Count);
        var setting = master.GameSetting!.Value;
        Assert.Equal((2, 2.5f, 3f), (setting.BlockChanceWeightsLength, setting.BlockChanceWeights(1), setting.AutoTapSpeed));
    }

    [Fact]
    public void WhatIsAbsentReadsAsNothing()
    {
        var master = Read(new MasterTables { Rank = { new() } });

        Assert.Null(master.GameSetting);
        Assert.Null(master.Block(3));
        foreach (var row in new[] { master.Rank(0)!.Value, default })
        {
            Assert.Equal((0, null, 0, null), (row.Rank, row.Name, row.UnlockContentsLength, row.UnlockContents(5)));
            Assert.Null(row.GetNameBytes());
            Assert.Null(row.GetNameArray());
        }
    }

    [Fact]
    public void ListsCanBeWrittenInOnePiece()
    {
        var builder = new FlatBufferBuilder(16);
        var chances = MasterBlock.CreateChanceVectorBlock(builder, [0.5, 0.25, 1]);
        MasterBlock.StartMasterBlock(builder);
        MasterBlock.AddChance(builder, chances);
        MasterBlock.AddIsSpecial(builder, true);
        builder.Finish(MasterBlock.EndMasterBlock(builder).Value);

        var block = MasterBlock.GetRootAsMasterBlock(builder.DataBuffer);
        Assert.Equal([0.5, 0.25, 1], block.GetChanceArray()!);
        Assert.Equal((3, 0.25, true, 0), (block.ChanceLength, block.Chance(1), block.IsSpecial, block.Id));
    }

    [Fact]
    public void TheSameTablesGiveTheSameBytes() => Assert.Equal(SmallTables.Make().ToBytes(), SmallTables.Make().ToBytes());

    [Fact]
    public void AnEmptyTextIsNotAMissingOne() => Assert.Equal("", Read(new MasterTables { Rank = { new() { Name = "" } } }).Rank(0)!.Value.Name);
}
