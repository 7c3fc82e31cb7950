using static HollowLantern.ResultCode;
using Element = MasterData.MasterElementType;

namespace HollowLantern.Tests.Data.User;

public class BuyingTests : Operations
{
    private static ElementInfo Of(Element type, int count, int id = 0, MasterGameModeType mode = MasterGameModeType.Main) =>
        new() { GameMode = mode, Type = type, Id = id, FreeCount = count };

    [Fact]
    public void What_is_bought_is_paid_whole_or_nothing_happens()
    {
        Save.AddGem(4, 3);
        Save.ModifyRune(5);
        Save.ModifyNicknameTicket(1);
        Game.ModifyGold(1000);
        (ResultCode Code, ElementInfo[] Price, ElementInfo[] Goods)[] refused =
        [
            (NotEnoughGem, [Of(Element.Gold, 10), Of(Element.Gem, 8)], [Of(Element.Rune, 1)]),
            (NotEnoughRune, [Of(Element.Rune, 3), Of(Element.Rune, 3)], [Of(Element.Gem, 1)]), // Each alone could be paid.
            (InvalidCostType, [Of(Element.Rune, 1), Of(Element.TruthSeed, 0)], [Of(Element.Gem, 1)]),
            (InvalidArgument, [Of(Element.Gold, -5)], [Of(Element.Gem, 1)]),
            (NotFoundCard, [Of(Element.Gold, 5)], [Of(Element.Gem, 1), Of(Element.Card, 1, id: 1)]),
            (InvalidGameModeType, [Of(Element.Gold, 5)], [Of(Element.Ether, 1, mode: MasterGameModeType.None)]),
            (InvalidElementType, [Of(Element.Gold, 5)], [Of(Element.Weapon, 1)]), // Granting one does nothing.
            (InvalidRewardType, [Of(Element.Gold, 5)], []),
        ];
        foreach (var (code, price, goods) in refused)
            Refuses(code, answer =>
            {
                var result = Save.Buy(price, goods, out _);
                answer(result);
                return result;
            });

        Assert.Equal(Success, Save.Buy([Of(Element.Gem, 5), Of(Element.Gold, 1000), Of(Element.NicknameTicket, 1)], [Of(Element.Rune, 2), Of(Element.Card, 1, id: 6001)], out var got));
        Assert.Equal((new Currency(2, 0), 0, 7, 1), (Save.Gem, Save.NicknameTicket, Save.Rune, Game.GetCardData(6001).Count));
        Assert.Equal(2, got.Rewards!.Count);
        Assert.Equal((true, Success, NotEnoughRune), (Game.Gold == 0, Save.Pay(new() { Type = Element.Rune }, 7), Save.CanPay(new() { Type = Element.Rune }, 1)));
    }
}
