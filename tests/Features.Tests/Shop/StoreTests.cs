using MasterData;

namespace HollowLantern.Features.Tests.Shop;

/// <summary>Whatever the store does with a purchase, the player is answered once, gets once what was paid, and can buy again.</summary>
public class StoreTests(GameRun run) : IClassFixture<GameRun>
{
    private const string GoldState = "ms_ads";
    private readonly List<(ResultCode Code, string? Message, RewardResultInfo? Rewards)> _answers = [];

    private static StampStore Store => StampStore.Instance;
    private static long Gems => UserData.Data.Gem.TotalCount;

    [Fact]
    public void What_is_paid_with_stamps_comes_once_and_is_closed_when_the_save_is_written()
    {
        Store.SetStamps(7);
        var gems = Gems;
        Buy("gem", 2, pays: true);
        Assert.Equal((ResultCode.Success, 650L, 2), (Answer().Code, Gems - gems, Store.Stamps));
        run.WaitFor(() => !UserData.Data.States.Keys.Any(static key => key.StartsWith("iap_")));
        Restore();
        Assert.Equal(650, Gems - gems);
    }

    [Theory]
    [InlineData(StampStore.Outcome.Cancelled, "iap_purchase_failed_canceled")]
    [InlineData(StampStore.Outcome.Unavailable, "iap_purchase_failed")]
    [InlineData(StampStore.Outcome.Declined, "iap_purchase_failed")]
    [InlineData(StampStore.Outcome.Asked, "iap_purchase_failed_canceled")]
    public void A_purchase_that_fails_tells_why_and_costs_nothing(StampStore.Outcome outcome, string reason)
    {
        Store.SetStamps(7);
        var (gems, errors) = (Gems, run.Errors.Length);
        Store.Next = outcome;
        Buy("gem", 1, pays: outcome == StampStore.Outcome.Declined);
        var (code, message, _) = Answer();
        Assert.Equal((ResultCode.IAPServiceError, 7, 0, 0), (code, Store.Stamps, Gems - gems, run.Errors.Length - errors)); // It is no fault of the program.
        Assert.StartsWith(Localization.Get(reason).Split('{')[0], message);
        Buy("gem", 1, pays: true);
        Assert.Equal(ResultCode.Success, Answer().Code);
    }

    [Fact]
    public void What_is_approved_later_comes_by_itself_and_never_for_another_purchase()
    {
        Store.SetStamps(20);
        var gems = Gems;
        Store.Next = StampStore.Outcome.ApprovedLater;
        Buy("gem", 1, pays: true);
        Assert.Equal(Localization.Get("error_purchase_processing"), Answer().Message);
        Buy("gem", 1, pays: false);
        Assert.Equal(Localization.Get("error_purchase_processing"), Answer().Message);

        // It is approved while the player stands before another window.
        Purchase("gem", 2);
        var window = Window();
        Store.Approve();
        run.Run(1);
        Assert.Empty(_answers);
        window.OnClickBuy();
        run.RunUntil(() => _answers.Count > 0, limit: 5);
        Assert.Equal(650, Answer().Rewards!.All.Single().TotalCount.ToLong());
        run.RunUntil(() => Gems - gems == 650 + 120, limit: 10);
        run.Run(2);
        UIManager.Instance.CloseUIImmediately<UIReward>();
    }

    [Fact]
    public void A_purchase_that_was_cut_short_is_granted_at_the_next_look_and_only_once()
    {
        Store.SetStamps(20);
        UserData.Data.Shop.SetPiggyBankCustomProduct(0, 0, 77);
        var gems = Gems;
        Purchase(M.ShopId_PiggyBank, 0);
        var window = Window();
        PlatformManager.Instance.SetGamePlayingState(false); // As on the way out to the title.
        window.OnClickBuy();
        run.RunUntil(() => _answers.Count > 0, limit: 5);
        Assert.Equal((ResultCode.IAPServiceError, 0), (Answer().Code, Gems - gems));
        PlatformManager.Instance.SetGamePlayingState(true);

        Restore();
        Assert.Equal(77, Gems - gems);
        Assert.Null(UserData.Data.Shop.GetCustomProduct(M.ShopId_PiggyBank, 0).Elements);
        Restore();
        run.Run(2);
        Restore();
        Assert.Equal(77, Gems - gems);
    }

    [Fact]
    public void What_is_owned_for_good_survives_a_lost_save_but_its_gems_come_once()
    {
        Store.SetStamps(10);
        Buy("ms", 1, pays: true);
        Assert.Equal((ResultCode.Success, 1, 0), (Answer().Code, UserData.Data.GetStateValue(GoldState), Store.Stamps));
        run.Run(2);
        var played = UserData.Data;
        UserData.Data = UserData.CreateTestData();
        try
        {
            MonetizationManager.Instance.ApplyStoreNonConsumableItems();
            Assert.Equal((1, 0), (UserData.Data.GetStateValue(GoldState), Gems));
        }
        finally
        {
            UserData.Data = played;
            UserData.Data.SetState(GoldState, 0);
        }
    }

    [Fact]
    public void Each_day_of_play_brings_one_stamp_whatever_the_clock_showed_before()
    {
        run.Run(2); // The first day has those to begin with.
        var stamps = Store.Stamps;
        var day = new DateTime(2031, 5, 1);
        foreach (var shown in (int[])[0, 0, 900, 1, 0, 900, 2]) Store.CountDay(day.AddDays(shown));
        Assert.Equal(stamps + 4, Store.Stamps);
    }

    [Fact]
    public void A_tap_on_the_goods_opens_no_bubble_behind_the_window_of_the_store()
    {
        Purchase("gem", 2);
        var window = Window();
        run.Tap(GameRun.Part(window, "goods"));
        run.Run(0.5);
        Assert.DoesNotContain(UIManager.Instance.Object.Find("bubbles")!.Children, static child => child.Get<TooltipPanel>() is { IsUsing: true });
        window.Close();
        Answer();
    }

    private void Buy(string shop, int place, bool pays)
    {
        Purchase(shop, place);
        run.RunUntil(() => _answers.Count > 0 || UIManager.Instance.GetOpenedUI<UIStampStore>() is { UIState: UIStateType.Opened }, limit: 5);
        if (_answers.Count > 0) return;
        var window = Window();
        if (pays) window.OnClickBuy();
        else window.Close();
        run.RunUntil(() => _answers.Count > 0, limit: 5);
    }

    private void Purchase(string shop, int place)
    {
        Assert.True(MonetizationManager.TryGetPlacement(MasterGameModeType.Main, shop, place, 0, out var placement));
        var custom = UserData.Data.Shop.GetCustomProduct(shop, place);
        MonetizationManager.Instance.Purchase(placement, custom.Elements is null ? null : custom, false, (code, message, rewards) => _answers.Add((code, message, rewards)));
    }

    private UIStampStore Window()
    {
        run.RunUntil(static () => UIManager.Instance.GetOpenedUI<UIStampStore>() is { UIState: UIStateType.Opened }, limit: 5);
        return UIManager.Instance.GetOpenedUI<UIStampStore>()!;
    }

    private (ResultCode Code, string? Message, RewardResultInfo? Rewards) Answer()
    {
        run.Run(0.5);
        var answer = Assert.Single(_answers);
        _answers.Clear();
        Assert.False(UIManager.Instance.IsLoading);
        return answer;
    }

    private static void Restore()
    {
        var answers = 0;
        MonetizationManager.Instance.RestorePurchase((_, _) => answers++);
        Assert.Equal(1, answers);
    }
}
