using Engine;
using MasterData;
using QuenAsset;

namespace HollowLantern.Features.Tests.Cards;

/// <summary>The card room, by the player's own hand.</summary>
public class CardRoomTests : IClassFixture<GameRun>
{
    private const string Room = "UIManager/root/UILobby/page/windowRoot/CardWindow", Panel = Room + "/infoPanel/paper";

    private readonly GameRun _run;

    public CardRoomTests(GameRun run)
    {
        _run = run;
        if (!UIManager.Instance.GetOpenedUI<UILobby>(out var lobby)) throw new InvalidOperationException();
        lobby.OpenMenu(LobbyWindow.MenuType.Main, isImmediately: true);
        run.Run(0.2);
        lobby.OpenMenu(LobbyWindow.MenuType.Card, isImmediately: true);
        run.Run(0.2);
    }

    private static UserData.GameData Data => (UserData.GameData)GameRun.Game.GameData;

    [Fact]
    public void A_card_is_raised_to_level_3_by_taps_and_its_bonus_counts()
    {
        var card = Card(MasterStandardGradeType.Common, 0);
        var books = C.GetCardLevelUpSpellBook(false, card.Grade, 1) + C.GetCardLevelUpSpellBook(false, card.Grade, 2);
        Data.AddCard(card.Id, 1 + C.GetCardLevelUpCount(false, card.Grade, 1) + C.GetCardLevelUpCount(false, card.Grade, 2));
        Data.ModifySpellBook(books - Data.SpellBook - 1);
        _run.Run(0.1);
        var view = View(card.Id);
        Assert.Equal(CardView.StateType.LevelUpAble, view.State);
        Assert.True(GameRun.Part(view.Object, "redDot").IsActive);

        _run.Tap(view.Object.Path);
        _run.Run(0.6);
        Assert.False(GameRun.Part(view.Object, "redDot").IsActive);
        _run.Tap(Panel + "/levelUp");
        _run.Run(0.1);
        _run.Tap(Panel + "/levelUp"); // A book is missing.
        _run.Run(0.4);
        Assert.Equal(2, Data.GetCardData(card.Id).Level);
        Assert.Equal(CardView.StateType.CountEnough, View(card.Id).State);
        Assert.True(_run.Find(Panel + "/levelUp").Get<ControlLook>()!.LooksOff);

        var before = GameRun.Game.UpgradeStatus.Get(card.TypeList(0), 0f);
        Data.ModifySpellBook(1); // The key wakes by itself.
        _run.Run(0.1);
        Assert.False(_run.Find(Panel + "/levelUp").Get<ControlLook>()!.LooksOff);
        _run.Tap(Panel + "/levelUp");
        _run.Run(0.1);
        Assert.Equal((3, 0L), (Data.GetCardData(card.Id).Level, Data.SpellBook));
        Assert.NotEqual(before, GameRun.Game.UpgradeStatus.Get(card.TypeList(0), 0f));
        Assert.Empty(_run.Errors);
    }

    [Fact]
    public void Racks_are_filled_to_their_end_and_show_ultimate_cards_only_to_their_owners()
    {
        var list = _run.Find(Room + "/cards").Get<CardPanel>()!;
        var ultimate = M.Data.CardList.First(static card => card.IsUltimate);
        Assert.DoesNotContain(ultimate.Id, Ids());
        Data.AddCard(ultimate.Id, 1);
        _run.Run(0.1);
        Assert.Contains(ultimate.Id, Ids());

        var inRow = 0;
        for (var i = 0; i < list.GetDataCount(); i++)
        {
            var isHeading = list.GetData(i) is CardCategoryView.ViewData;
            if (isHeading) Assert.Equal(0, inRow % 5);
            inRow = isHeading ? 0 : inRow + 1;
        }
        Assert.Equal(0, inRow % 5);

        IEnumerable<int> Ids() => Enumerable.Range(0, list.GetDataCount()).Select(list.GetData).OfType<CardView.ViewData>().Select(static data => data.Info.Id);
    }

    [Fact]
    public void A_card_at_the_highest_level_has_neither_count_nor_key()
    {
        var card = Card(MasterStandardGradeType.Common, 3);
        Data.AddCard(card.Id, 5);
        _run.Run(0.1);
        Data.SetCardData(new() { Id = card.Id, Level = M.CardLevelMax, Count = 4 });
        Data.AddCard(card.Id, 1);
        _run.Run(0.1);
        var view = View(card.Id);
        Assert.Equal(CardView.StateType.Max, view.State);
        Assert.False(GameRun.Part(view.Object, "count").IsActive);
        _run.Tap(view.Object.Path);
        _run.Run(0.6);
        Assert.False(_run.Find(Panel + "/levelUp").IsActive);
        Assert.True(_run.Find(Panel + "/finished").IsActive);
    }

    private static MasterCard Card(MasterStandardGradeType grade, int number) => M.Data.CardList.Where(card => card.Grade == grade && !card.IsUltimate).ElementAt(number);

    private CardView View(int id) => _run.Find(Room + "/cards/list").Get<ScrollPanel>()!.GetAllComponents().OfType<CardViewRow>().SelectMany(static row => row.Views).First(view => view.Data.Info.Id == id);
}
