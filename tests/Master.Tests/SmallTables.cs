/*
 * Builds the small set of master rows that StoreTests turns into bytes and loads. The numbers
 * expected there follow from these rows, so a changed row can break a test far from here.
 */
using static MasterData.MasterUpgradeType;

namespace MasterData.Tests;

/// <summary>The fewest rows with which a load succeeds.</summary>
internal static class SmallTables
{
    /// <summary>
    /// Makes new tables at every call, so a test can spoil its own set without harm to the next.
    /// Several rows are odd on purpose of the checks: Block 2999 of field 3 has no Block row, the
    /// highest SlotCount stands on the lower Forge level, the DevilOrder ids are unsorted, "Sage"
    /// differs from "sage" by case alone, and the MissionStage rows have a StageMax of -1 and one
    /// below its Stage.
    /// </summary>
    public static MasterTables Make() => new()
    {
        Field = { new() { Level = 1, Block = 2001 }, new() { Level = 2, Block = 2002 }, new() { Level = 3, Block = 2999 } },
        Block = { new() { Id = 2001 }, new() { Id = 2002 } },
        Rank = { new() { Rank = 1, Tier = 1 }, new() { Rank = 2, Tier = 1 }, new() { Rank = 3, Tier = 2 } },
        BlockBattle = { new() { Id = 2001, Field = 1 }, new() { Id = 2002, Field = 2, LagrangeBattleHp = 5 } },
        DimensionDiveObjective = { new() { Level = 1 }, new() { Level = 2, RankTarget = 10 }, new() { Level = 3 } },
        Upgrade = { new() { Id = 3001, Tier = 4, TypeList = [Gold, Power, AutoTap], ValueList = [1, 2] } },
        Mileage = { new() { Rank = 5 } },
        CardLevel = { new() { Level = 20, MysticMold = 3, MysticToken = 2, MysticPrismCard = 1 } },
        UltimateCardLevel = { new() { Level = 6 } },
        DivineBeastLevel = { new() { Level = 10 } },
        DivineBeast = { new() { Id = 9001, Field = 7 }, new() { Id = 9002, Field = 2 } },
        DevilOrder = { new() { Id = 2003 }, new() { Id = 5 }, new() { Id = 2001 } },
        Forge = { new() { Level = 1, SlotCount = 4 }, new() { Level = 2, SlotCount = 3 } },
        Enlighten = { new() { Level = 8 } },
        Ascension = { new() { Level = 9 } },
        TruthTree = { new() { Id = 14101, Circle = 1 }, new() { Id = 14001 } },
        TachyonSetting = new() { UpgradeLevel = [10, 5, 5] },
        Mission = { new() { Id = 10001, GroupId = "sage" }, new() { Id = 10002, GroupId = "Sage" }, new() { Id = 10003 }, new() { Id = 10004, GroupId = "sage" } },
        MissionStage = { new() { Id = 10001, Stage = 1, StageMax = 5 }, new() { Id = 10001, Stage = 6, StageMax = -1 }, new() { Id = 10002, Stage = 4, StageMax = 2 } },
        MainEvent = { new() { Id = "harvest", EventId = 3 } },
        Game = { new() { Mode = MasterGameModeType.Main } },
        Text = { new() { Id = "Gold", En = "Gold" } },
    };
}
