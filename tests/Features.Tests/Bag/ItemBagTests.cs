using MasterData;
using static MasterData.MasterElementType;

namespace HollowLantern.Features.Tests;

public class ItemBagTests(GameRun run) : IClassFixture<GameRun>
{
    [Fact]
    public void A_thing_shows_once_its_content_is_open_or_there_is_one()
    {
        MasterElementType[] usual = [PrismKey, Gem, SpellBook, BoosterPoint, Mileage, CardTicket, CardTicket, CardTicket, CardTicket, ChallengeExTicket, Rune, MagicClock, MagicClock, Gold, Power, EventCoin];
        Assert.Equal(usual, Listed());
        UserData.Data.ModifyRuinShard(1);
        Assert.Equal([RuinShard], Listed().Except(usual));
        UserData.Data.ModifyRuinShard(-1);

        UIManager.Instance.OpenUI<UIGeneral>("UI/Bag", "UIBag");
        run.Run(0.5);
        Assert.InRange(Views().Count(view => view.Object.IsActive), usual.Length, usual.Length + 1);
        Assert.Empty(run.Errors);
    }

    private static List<ItemBagView> Views()
    {
        List<ItemBagView> views = [];
        UIManager.Instance.GetOpenedUI<UIGeneral>()!.Object.GetAllBelow(views);
        return views;
    }

    private static IEnumerable<MasterElementType> Listed()
    {
        List<ElementInfo> list = [];
        ItemBag.Fill(list, UserData.Data, GameRun.Game.GameData!);
        return list.Select(info => info.Type).Where(type => type != EventPoint); // They come and go with the festivals.
    }
}
