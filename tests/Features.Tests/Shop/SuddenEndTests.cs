using MasterData;

namespace HollowLantern.Features.Tests.Shop;

/// <summary>The save with the goods was written, and the store hasn't heard of it.</summary>
public class SuddenEndTests(GameRun run) : IClassFixture<GameRun>
{
    [Fact]
    public void What_the_save_holds_already_is_only_closed()
    {
        var gems = UserData.Data.Gem.TotalCount;
        var store = StampStore.Instance;
        Buy(() =>
        {
            Assert.Single(UserData.Data.States.Keys, IsGranted);
            // As in the next run: another customer of the same store, with this save.
            var next = new StoreIAPService(store);
            next.Init(false, null);
            next.RestorePurchase((result, _) => Assert.Null(result));
        });
        run.WaitFor(static () => !UserData.Data.States.Keys.Any(IsGranted));
        Assert.Equal(120, UserData.Data.Gem.TotalCount - gems);
        var reports = 0;
        store.Restore((_, _) => reports++);
        Assert.Equal(1, reports);
        Assert.Equal(120, UserData.Data.Gem.TotalCount - gems);
    }

    /// <summary>As on a full disk.</summary>
    [Fact]
    public void What_the_store_cannot_write_down_as_closed_comes_no_second_time()
    {
        var gems = UserData.Data.Gem.TotalCount;
        var obstacle = DataUtil.GetPath(null, "stamps_tmp");
        Buy(() => Directory.CreateDirectory(obstacle));
        run.Run(2);
        Directory.Delete(obstacle);
        for (var look = 0; look < 2; look++)
        {
            MonetizationManager.Instance.RestorePurchase((result, _) => Assert.Null(result));
            run.WaitFor(static () => !UserData.Data.States.Keys.Any(IsGranted));
        }
        Assert.Equal(120, UserData.Data.Gem.TotalCount - gems);
    }

    private void Buy(Action onAnswer)
    {
        var isAnswered = false;
        Assert.True(MonetizationManager.TryGetPlacement(MasterGameModeType.Main, "gem", 1, 0, out var placement));
        MonetizationManager.Instance.Purchase(placement, null, false, (_, _, _) =>
        {
            isAnswered = true;
            onAnswer();
        });
        run.RunUntil(static () => UIManager.Instance.GetOpenedUI<UIStampStore>() is { UIState: UIStateType.Opened }, limit: 5);
        UIManager.Instance.GetOpenedUI<UIStampStore>()!.OnClickBuy();
        run.RunUntil(() => isAnswered, limit: 5);
    }

    private static bool IsGranted(string state) => state.StartsWith("iap_");
}
