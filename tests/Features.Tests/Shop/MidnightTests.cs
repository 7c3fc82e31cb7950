using MasterData;

namespace HollowLantern.Features.Tests.Shop;

/// <summary>What a new day puts on sale, and what it doesn't.</summary>
public class MidnightTests(GameRun run) : IClassFixture<GameRun>
{
    private static UserShop Shop => UserData.Data.Shop;

    [Fact]
    public void Who_answers_after_midnight_buys_what_he_was_asked_for_or_nothing()
    {
        foreach (var row in M.Data.TutorialList)
            if (row.ConditionRank <= 9) TutorialManager.UnlockContents(row);
        Shop.ModifyMileage(100_000);
        var lobby = UIManager.Instance.GetOpenedUI<UILobby>()!;
        lobby.OpenMenu(LobbyWindow.MenuType.Shop, isImmediately: true);
        ((ShopWindow)lobby.CurrentWindow!).SetTab("normal");
        run.Run(1);
        var card = GameRun.Part(GameRun.Part(lobby.CurrentWindow.Object, "mileage"), "goods").GetBelow<ProductView>()!;
        Assert.Equal(("mile", true), (card.ShopId, card.IsBuyable));

        Assert.Equal(0, PaidFor(card, hoursToThink: 15));
        Assert.True(PaidFor(card, hoursToThink: 0) > 0);
    }

    private int PaidFor(ProductView card, int hoursToThink)
    {
        while (UIManager.Instance.GetOpenedUI<UICommon>() is not null) UIManager.Instance.CloseUIImmediately<UICommon>(); // What else the day has to say.
        card.OnClickBuy();
        run.Run(1);
        var question = UIManager.Instance.GetOpenedUI<UICommon>()!;
        run.Time.Advance(hoursToThink * 3600);
        run.Run(2);
        var mileage = Shop.Mileage;
        question.OnClickConfirm();
        run.Run(2);
        return mileage - Shop.Mileage;
    }

    [Theory]
    [InlineData(7, 1, 8, 2)]
    [InlineData(8, 1, 7, 6)]
    public void Packages_with_a_common_limit_come_back_together(int first, int firstCount, int then, int thenCount)
    {
        UserData.Data.AddGem(0, 100_000);
        Assert.Equal(firstCount, Buy(first));
        run.Time.Advance(7 * 86400);
        ((UserData.ShopData)UserData.Data.MainGame.ShopData).RefreshStates();
        Assert.Equal(thenCount, Buy(then, 99));
        run.Time.Advance(86400);
        ((UserData.ShopData)UserData.Data.MainGame.ShopData).RefreshStates();
        Assert.Equal(0, Buy(then) + Buy(first));
        run.Time.Advance(7 * 86400);
        ((UserData.ShopData)UserData.Data.MainGame.ShopData).RefreshStates();
    }

    /// <summary>How many the player gets of so many.</summary>
    private static int Buy(int place, int count = 1)
    {
        Assert.True(MonetizationManager.TryGetPlacement(MasterGameModeType.Main, "package", place, 0, out var offer));
        var bought = 0;
        while (bought < count && MonetizationManager.Settle(offer) == ResultCode.Success) bought++;
        return bought;
    }
}
