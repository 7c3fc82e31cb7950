using static HollowLantern.ResultCode;
using Element = MasterData.MasterElementType;

namespace HollowLantern.Tests.Data.User;

public class RewardTests : Operations
{
    private const MasterGameModeType Main = MasterGameModeType.Main;

    private static ElementInfo Of(Element type, int count, MasterGameModeType mode = MasterGameModeType.None, int id = 0, MasterExtendedGradeType grade = MasterExtendedGradeType.None, string? tag = null) =>
        new() { GameMode = mode, Type = type, Id = id, Grade = grade, Tag = tag, FreeCount = count };

    private RewardResultInfo Grant(ResultCode code, ElementInfo info)
    {
        Assert.Equal(code, Save.AddRewards([info], out var result));
        return result;
    }

    [Fact]
    public void EverythingFindsItsPlace()
    {
        ElementInfo[] rewards =
        [
            new() { Type = Element.Gem, PaidCount = 5, FreeCount = 3 }, Of(Element.PrismKey, 2), Of(Element.Mileage, 2), Of(Element.BoosterPoint, 2), Of(Element.ChallengeTicket, 2, id: 1),
            Of(Element.EventPoint, 2, id: 3), Of(Element.Rune, 2), Of(Element.TracePiece, 2, id: 9001), Of(Element.Blessing, 2), Of(Element.ExStar, 2), Of(Element.EventCoin, 2),
            Of(Element.MagicClock, 2, id: 1), Of(Element.Map, 2), Of(Element.RuinShard, 2), Of(Element.RuinStone, 2), Of(Element.PrismCard, 2), Of(Element.DShard, 2), Of(Element.PrismTicket, 2),
            Of(Element.ChallengeExTicket, 2), Of(Element.DStar, 2), Of(Element.ConsumableItem, 2, id: 8001, grade: MasterExtendedGradeType.Rare),
            Of(Element.Gold, 2, Main), Of(Element.Power, 2, Main), Of(Element.Soul, 2, Main), Of(Element.SpellBook, 2, Main), Of(Element.CardTicket, 2, Main, 1), Of(Element.SciencePoint, 2, Main),
            Of(Element.PrestigeBonusPoint, 2, Main), Of(Element.Ether, 2, Main), Of(Element.PrismCrystal, 2, Main), Of(Element.DStone, 2, Main), Of(Element.Tachyon, 2, Main), Of(Element.PrismStone, 2, Main),
            Of(Element.TruthCrystal, 2, Main), Of(Element.MysticToken, 2, Main), Of(Element.EternalToken, 2, Main), Of(Element.TruthStone, 2, Main), Of(Element.BlessEnergy, 2, Main),
            Of(Element.MiracleCrystal, 2, Main), Of(Element.RevelationLight, 2, Main), Of(Element.DestinyEnergy, 2, Main), Of(Element.QuantumPoint, 2, Main), Of(Element.TCrystal, 2, Main), Of(Element.Ash, 2, Main),
            Of(Element.Card, 2, Main, 6001), Of(Element.CardMold, 2, Main, 6003),
        ];
        Assert.Equal(Success, Save.AddRewards(rewards, out var result));
        Assert.Equal(rewards, result.Rewards!);
        foreach (var reward in rewards)
        {
            Assert.True(Save.TryGetLargeNumberValue(out var value, reward.ToElementId()), $"{reward.Type}");
            Assert.True(value == reward.TotalCount, $"{reward.Type} {value}");
        }
        Assert.Equal(new(5, 3), Save.Gem);
    }

    [Fact]
    public void OneThatFailsLeavesTheOthers()
    {
        Assert.Equal(InvalidGameModeType, Save.AddRewards([Of(Element.Rune, 1), Of(Element.Gold, 1), Of(Element.Gem, 1)], out var result));
        Assert.Equal([Element.Rune, Element.Gem], result.Rewards!.Select(reward => reward.Type));
        Assert.Equal((1, 1), (Save.Rune, Save.Gem.FreeCount));

        (ResultCode Code, ElementInfo Reward, int Listed)[] others =
        [
            (InvalidElementType, Of(Element.NicknameTicket, 1), 0), (InvalidElementType, Of(Element.DCube, 1), 0), (InvalidElementType, Of(Element.DTechPoint, 1, Main), 0),
            (Success, Of(Element.Weapon, 1), 0), (Success, Of(Element.ShopRefresh, 1, tag: "other"), 0), (Success, Of(Element.WheelOfLifeAccel, 60, Main), 0),
            (InvalidGameModeType, Of(Element.WheelOfLifeAccel, 60), 0), (Success, Of(Element.Membership, 1, tag: "ms_ads"), 1), (Success, Of(Element.MissionPoint, 100, tag: "day"), 1),
            (Success, Of(Element.EventBuff, 2, id: 18001, grade: MasterExtendedGradeType.Rare), 1), (NotFoundItem, Of(Element.EventBuff, 2, id: 18009), 1),
        ];
        foreach (var (code, reward, listed) in others) Assert.Equal(listed, Grant(code, reward).Rewards?.Count ?? 0);
        Assert.Equal((60, 1, 600), (Game.WheelOfLifeAccelTimeSeconds, Save.GetStateValue("ms_ads"), Save.ActiveItems[18001].RemainTimeSeconds));
        Assert.Equal(Success, Save.AddRewards(null, out _));
    }

    [Fact]
    public void BoxesOpenButNeverThemselves()
    {
        var opened = Grant(Success, Of(Element.RewardBox, 2, tag: "box"));
        Assert.Equal((2, 6), (opened.BoxRewards!["box"].Count, Save.Gem.FreeCount));
        Assert.Null(opened.Rewards);
        Assert.Null(Grant(NotFoundReward, Of(Element.RewardBox, 2, tag: "missing")).BoxRewards);

        Assert.Null(Grant(InvalidOperation, Of(Element.RewardBox, 1, tag: "endless")).BoxRewards);
        Assert.Equal(7, Save.Gem.FreeCount);
        Grant(Success, Of(Element.RewardBox, 1, tag: "box"));
    }

    [Fact]
    public void EachThirdDrawBringsABonus()
    {
        var draws = Grant(Success, Of(Element.Gacha, 4, Main, tag: "gems")).GachaRewards!.Values.Single();
        Assert.Equal([false, false, true, false], draws.Select(draw => draw.BonusReward is not null));
        Assert.Equal((4, 1, 1), (Save.Gem.FreeCount, Save.Rune, Game.ShopData.GachaStacks["gems"]));

        Grant(Success, Of(Element.Gacha, 1, Main, tag: "unpaid"));
        Assert.False(Game.ShopData.GachaStacks.ContainsKey("unpaid"));
        Grant(DataError, Of(Element.Gacha, 1, tag: "gems"));
        Grant(NotFoundGacha, Of(Element.Gacha, 1, MasterGameModeType.DivineBeast, tag: "gems"));
        Grant(InvalidElementType, Of(Element.Gacha, 2, Main, tag: "broken"));
        Assert.False(Game.ShopData.GachaStacks.ContainsKey("broken"));
    }

    [Fact]
    public void AChoiceIsThereUntilItBroughtSomething()
    {
        var gem = new ElementInfo { Type = Element.Gem, FreeCount = 2 };
        Assert.Equal(NotEnoughGachaSelection, Game.SelectionGacha("choice", gem, out _));
        Assert.Equal(["choice", "choice"], Grant(Success, Of(Element.Gacha, 2, Main, tag: "choice")).GachaSelections!.Select(gacha => gacha.Id));
        Assert.Equal(InvalidOperation, Game.Gacha("choice", out _));

        Assert.Equal(InvalidArgument, Game.SelectionGacha("choice", gem with { FreeCount = 3 }, out _));
        Assert.Equal(InvalidElementType, Game.SelectionGacha("choice", new() { Type = Element.DCube, FreeCount = 1 }, out _));
        Assert.Equal(2, Game.ShopData.GachaSelections["choice"]);
        Assert.Equal(Success, Game.SelectionGacha("choice", gem, out var result));
        Assert.Equal((1, 2), (Game.ShopData.GachaSelections["choice"], Save.Gem.FreeCount));
        Assert.Equal(gem, result!.FirstReward);
    }

    [Fact]
    public void WhatWasNeverThereReadsAsItMay()
    {
        (bool IsFound, ElementId Element)[] questions =
        [
            (false, new() { Type = Element.Gold }), (true, new() { Type = Element.Rune }), (false, new() { Type = Element.CommonUpgrade, Id = 19001 }), (true, new() { Type = Element.DivineBeast, Id = 9001 }),
            (false, new() { GameMode = Main, Type = Element.SoulUpgrade, Id = 5001 }), (true, new() { GameMode = Main, Type = Element.SoulUpgrade, Id = 5001, SubId = 2 }),
            (false, new() { Type = Element.ConsumableItem, Id = 8001 }), (false, new() { Type = Element.Mission, Id = 10102 }), (false, new() { GameMode = Main, Type = Element.DCube }),
        ];
        foreach (var (isFound, element) in questions) Assert.Equal((isFound, element, 0L), (Save.TryGetValue(out long value, element), element, value));

        Save.Mission.Unlock("ach", 0);
        Save.Mission.Progress(MasterMissionType.GetGold, (LargeNumber)1500);
        Assert.True(Save.TryGetValue(out long? count, out var largeNumber, MasterGameModeType.None, Element.Mission, 10102));
        Assert.Equal((0, 1500), (count, largeNumber));
        Game.SetGold(1500);
        Assert.True(Save.TryGetValue(out count, out largeNumber, Main, Element.Gold));
        Assert.Equal((null, 1500), (count, largeNumber));
        Save.TryGetValue(out long gold, Element.Gold);
        Assert.Equal(1500, gold);
    }
}
