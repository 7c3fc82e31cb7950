using Content.Tables;
using MasterData;
using static MasterData.MasterUpgradeType;
using static MasterData.MasterUpgradeValueType;

namespace Content.Tests;

[Collection(LoadedTables.Name)]
public class TableCheckTests
{
    private static IReadOnlyList<string> Faults(MasterTables tables) => TableCheck.Run(tables);

    [Fact]
    public void NamesTableRowAndRule()
    {
        var faults = Faults(new()
        {
            Rank = { new() { Rank = 1, Tier = 1, TierRank = 1, GoldBonus = 1, Name = "a", Frame = "b" }, new() { Rank = 3, Tier = 3, TierRank = 1, Name = "a", Frame = "c", Power = 5 } },
            Field = { new() { Level = 1, Block = 2001, BoardSize = 6 }, new() { Level = 1, Block = 2002, BoardSize = 7, Price = 3 } },
            Text = { new() { Id = "a", Replaced = "b" }, new() { Id = "b", Replaced = "a" }, new() { Id = "c", Ko = "{0}", En = "c", Ja = "{0}", ZhTW = "{0}", Es = "{0}", ZhCN = "{0}" } },
            Block = { new() { Id = 2002 } },
            WeaponSetting = new() { SpecialGrade1Power = 0.5 },
        });

        Assert.Contains("Rank 3: must be number 2, as its ladder has no gaps", faults);
        Assert.Contains("Rank 3: must follow the rank before in Tier and TierRank", faults);
        Assert.Contains("Rank 3: must have GoldBonus >= 1", faults);
        Assert.Contains("Rank 1, Rank 3: must not share the name a, as pictures are known by it alone", faults);
        Assert.Contains("Field 1 (row 2): must have a key of its own", faults);
        Assert.Contains("Field 1 (row 2): must have BoardSize % 2 == 0", faults);
        Assert.Contains("Field 1 (row 1): names Block 2001, which does not exist", faults);
        Assert.Contains("Text a: must lead to a text that exists", faults);
        Assert.Contains("Text c: must have the same {0} in all languages", faults);
        Assert.Contains("WeaponSetting: must have SpecialGrade1Power >= 1", faults);
        Assert.Contains("GameSetting: must have a row", faults);
        Assert.DoesNotContain(faults, fault => fault.StartsWith("Rank 1:"));
    }

    [Theory]
    [InlineData(Gold, Percent, 20, true)]
    [InlineData(Gold, Multiply, 0, false)]
    [InlineData(Gold, Multiply, 0.5, false)]
    [InlineData(Gold, Percent, -100, false)]
    [InlineData(Gold, MasterUpgradeValueType.None, 5, false)]
    [InlineData(CriChance, Add, 1, true)]
    [InlineData(CriChance, Percent, 1, false)]
    [InlineData(BlockHpDown, Divide, 2, true)]
    [InlineData(BlockHpDown, Percent, 10, false)]
    [InlineData(EnhanceResearch, Percent, 10, false)]
    [InlineData(DFuel, Percent, 10, false)]
    public void RefusesBonusesThatDoNothingOrHarm(MasterUpgradeType type, MasterUpgradeValueType valueType, double value, bool isFine)
    {
        var faults = Faults(new() { BuffEvent = { new() { Id = "a", UpgradeType = type, ValueType = valueType, Value = value } } });
        Assert.Equal(isFine, !faults.Any(fault => fault.StartsWith("BuffEvent a:")));
    }

    [Theory]
    [InlineData("Gold {0:+#,0.##}%", true)]
    [InlineData("Time (min) +<<{0}/60>>", true)]
    [InlineData("Gold at rank-up {0}%", false)]
    [InlineData("{0} 100% gold", false)]
    public void TheNameOfABonusIsLeftWhenItsValueIsCutOut(string text, bool isFine)
    {
        var faults = Faults(new() { Text = { new() { Id = "desc_up_gold", Ko = text, En = text, Ja = text, ZhTW = text, Es = text, ZhCN = text } } });
        Assert.Equal(isFine, !faults.Any(fault => fault.StartsWith("Text desc_up_gold:")));
    }

    [Theory]
    [InlineData("還有 {0} 天", true)]
    [InlineData("剩餘{0}天{1}小時", true)]
    [InlineData("再玩{0}天就夠了", false)]
    [InlineData("<<{0}/60>>分鐘內金幣增加 {1}%", false)]
    [InlineData("翻開 5格之後", false)]
    public void RefusesNumbersThatCrowdAChineseSentence(string text, bool isFine)
    {
        var faults = Faults(new() { Text = { new() { Id = "a", Ko = text, En = text, Ja = text, ZhTW = text, Es = text, ZhCN = text } } });
        Assert.Equal(isFine, !faults.Any(fault => fault.StartsWith("Text a:")));
    }

    [Fact]
    public void RefusesBundlesThatContainThemselves()
    {
        RewardRow Box(string id, string inner) => new() { RewardId = id, ItemType = MasterElementType.RewardBox, ItemTag = inner, FreeAmount = 1 };
        var faults = Faults(new() { Reward = { Box("a", "b"), Box("b", "a"), Box("c", "a"), Box("d", "?") } });

        Assert.Equal(["Reward: reward a must not contain itself", "Reward: reward b must not contain itself"], faults.Where(fault => fault.Contains("itself")).Order());
        Assert.Contains("Reward d: gives RewardBox \"?\", which does not exist", faults);
    }

    [Fact]
    public void TreesStandInRings()
    {
        var faults = Faults(new()
        {
            TruthTree =
            {
                new() { Id = 14001, X = 1, Y = 1, Up = true }, new() { Id = 14101, Circle = 1, Number = 1, X = 1, Y = 0, Down = true, Right = true, TypeList = [Gold] },
                new() { Id = 14102, Circle = 1, Number = 2, X = 2, Y = 0, TypeList = [Gold] }, new() { Id = 14103, Circle = 1, Number = 3, X = 2, Y = 2, TypeList = [Gold] },
            },
        });

        Assert.Contains("TruthTree 14101: must have links whose other ends are links, too", faults);
        Assert.Contains("TruthTree 14103: must stand where its Circle and Number say", faults);
        Assert.DoesNotContain(faults, fault => fault.StartsWith("TruthTree 14001:") || fault.StartsWith("TruthTree 14102: must stand"));
    }

    [Fact]
    public void RefusesSlipsThatWouldBeSilentInTheGame()
    {
        var t = TableSource.Read(Repository.Folder).Tables;
        t.Meditation[6].Type = MasterUpgradeType.None;
        t.Destiny[0].ValueType = MasterUpgradeValueType.None;
        t.TruthTree[9].ValueList = [-5];
        t.Exploration[1].UnlockRank = 9999;
        t.GoldenCube[0].Id = 0;
        t.SurpriseSetting!.TimeGap = -1;
        t.Parameter[0].Value = "1.5K";
        t.Block.First(row => row.Id == 2101).BoardGold = 0;
        t.BlockBattle[0].Name = "brick_of_nowhere";
        t.Mission.First(row => row.Type == MasterMissionType.EventLogin).Subtype = "ev_nowhere";
        t.MissionStage.First(row => row.Id == 10301).StageMax = 5;
        t.Product.First(row => row.ProductId == "pr_ms_power").RewardId = null;
        t.Upgrade.First(row => row.Id == 4009).Unlock = 4019;
        t.DimensionDiveObjective[5].RankTarget = null;
        t.ForgeRecipe.First(row => row.ItemType == MasterElementType.ConsumableItem).ItemGrade = MasterExtendedGradeType.None;
        t.Reward.First(row => row.RewardId == "rw_pr_sp_0").FreeAmount = 1;
        t.Shop[3].StoreList = [20];
        var alone = t.TruthTree.Last();
        foreach (var row in t.TruthTree.Where(row => Math.Abs(row.X - alone.X) + Math.Abs(row.Y - alone.Y) <= 1))
        {
            if (row == alone || row.X < alone.X) row.Right = false;
            if (row == alone || row.X > alone.X) row.Left = false;
            if (row == alone || row.Y < alone.Y) row.Down = false;
            if (row == alone || row.Y > alone.Y) row.Up = false;
        }

        var faults = Faults(t);

        string[] expected =
        [
            "Meditation 7: must have a stat in Type", "Destiny 1: must have a way to work", $"TruthTree {t.TruthTree[9].Id}: must have more than 0",
            "Exploration 2: must have a rank that exists as UnlockRank", "GoldenCube 0: must have a key from 1 on", "SurpriseSetting: must have TimeGap from 0 on",
            $"Parameter {t.Parameter[0].Key}: must have a number as Value", "Block 2101: must have BoardGold > 0", "BlockBattle 2001: must have the Name of its brick",
            "must name its event as Subtype", "must be from Stage 6, as its mission ends at a gap", "Product pr_ms_power: must have !string.IsNullOrEmpty(RewardId)",
            "DimensionDiveObjective 7: must have no RankTarget, as its track ended", "without a grade, by which it is kept",
            "must let Gold, Power, Rune through", "must have StoreList.Contains(", "Upgrade 4009: must not wait for itself", $"TruthTree {alone.Id}: must be reached by links from the centre",
        ];
        Assert.All(expected, fault => Assert.Contains(faults, found => found.Contains(fault)));
    }

    [Fact]
    public void RefusesDescriptionsWithGaps()
    {
        var tables = TableSource.Read(Repository.Folder).Tables;
        tables.Text.First(text => text.Id == "desc_up_gold").Es = "Oro {1}";
        Assert.Contains(Faults(tables), fault => fault.StartsWith("SoulAltar 1: must read whole in Spanish"));
    }
}
