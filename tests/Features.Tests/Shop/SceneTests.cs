using MasterData;

namespace HollowLantern.Features.Tests.Shop;

/// <summary>Products that a little play pays for, bought at their card.</summary>
public class SceneTests(GameRun run) : IClassFixture<GameRun>
{
    private static UserShop.ProductStateData State => UserData.Data.Shop.GetProductState("pr_gem_ads");

    [Theory]
    [InlineData(Theatre.Outcome.Played, true)]
    [InlineData(Theatre.Outcome.LateReward, true)]
    [InlineData(Theatre.Outcome.NoneReady, true)]
    [InlineData(Theatre.Outcome.Fails, false)]
    [InlineData(Theatre.Outcome.NoReward, false)]
    [InlineData(Theatre.Outcome.TooLateReward, false)]
    public void However_a_play_ends_the_card_is_free_again_and_there_is_sound(Theatre.Outcome outcome, bool pays)
    {
        UserData.Data.Shop.RemoveProductState("pr_gem_ads");
        var gems = UserData.Data.Gem.TotalCount;
        var card = Card();
        var reward = card.PlacementData!.ProductData!.RewardData.Element.TotalCount;
        Theatre.Next = outcome;
        card.OnClickBuy();
        Assert.Equal(outcome != Theatre.Outcome.Fails, ProductView.IsProcessing);
        if (outcome == Theatre.Outcome.NoneReady)
        {
            run.RunUntil(static () => UIManager.Instance.GetOpenedUI<UICommon>() is { UIState: UIStateType.Opened }, limit: 5);
            UIManager.Instance.GetOpenedUI<UICommon>()!.OnClickConfirm();
        }
        run.RunUntil(static () =>
        {
            if (UIManager.Instance.GetOpenedUI<UIReward>() is { UIState: UIStateType.Opened } shown) shown.Close();
            return !ProductView.IsProcessing;
        }, limit: 40);
        run.Run(14); // What comes too late gives nothing more.
        Assert.Equal(pays ? reward : 0, UserData.Data.Gem.TotalCount - gems);
        Assert.Equal(pays ? 1 : 0, State.PurchasedCount);
        Assert.False(run.App.Audio.IsPaused);
        Assert.False(UIManager.Instance.IsLoading);
        run.App.Scene.Destroy(card.Object);
    }

    [Fact]
    public void A_popup_that_goes_unconfirmed_answers_too()
    {
        Theatre.Next = Theatre.Outcome.NoneReady;
        var card = Card();
        card.OnClickBuy();
        run.RunUntil(static () => UIManager.Instance.GetOpenedUI<UICommon>() is { UIState: UIStateType.Opened }, limit: 5);
        UIManager.Instance.CloseUIImmediately<UICommon>();
        run.RunUntil(static () => !ProductView.IsProcessing, limit: 5);
        run.App.Scene.Destroy(card.Object);
    }

    private ProductView Card()
    {
        var card = run.App.Scene.Instantiate(ResourceManager.Instance.LoadProduct("Offer")!).Get<ProductView>()!;
        card.Set(MasterGameModeType.Main, "gem", 0);
        Assert.True(card.IsBuyable);
        return card;
    }
}
