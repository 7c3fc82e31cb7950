namespace HollowLantern;

// What the store knows that the save doesn't.
public partial class MonetizationManager
{
    private bool _isPendingAwaited;

    /// <summary>Gives back what is owned for good, as after a lost save.</summary>
    public void ApplyStoreNonConsumableItems()
    {
        if (!IsIAPAvailable) return;
        foreach (var (storeId, productId) in StoreToGameProductIdMap)
            if (GetStoreData(storeId).IsOwned) SetOwnedProduct(productId); // Asked anew: some was bought in this run.
    }

    /// <summary>The bundle of the product's own id holds what stays; what came with it once doesn't come again.</summary>
    public void SetOwnedProduct(string productId)
    {
        if (!TryGetRewardData(productId, out var owned)) return;
        foreach (var element in owned.Elements)
            if (element.Type == MasterElementType.Membership && UserData.Data.GetStateValue(element.Tag ?? "") == 0) UserData.Data.AddRewards([element], out _);
    }

    /// <summary>Grants what was paid and never granted.</summary>
    /// <param name="onEnd">What that gave, or why nothing could be looked for. Called once.</param>
    public void RestorePurchase(Action<RewardResultInfo?, string?>? onEnd)
    {
        if (C.IsNetworkNotReachable) onEnd.SafeInvoke(null, Localization.GetError(ResultCode.NetworkNotReachable));
        else if (_iapService is null) onEnd.SafeInvoke(null, Localization.GetError(ResultCode.IAPServiceNotAvailable));
        else _iapService.RestorePurchase(onEnd);
    }

    /// <summary>Grants purchases that nobody waits for any more.</summary>
    public void ProcessPendingPurchase(IReadOnlyList<string> storeProductIds, out RewardResultInfo? rewardResultInfo)
    {
        rewardResultInfo = null;
        var shop = UserData.Data.Shop;
        foreach (var storeId in storeProductIds)
        {
            if (!StoreToGameProductIdMap.TryGetValue(storeId, out var id) || !TryGetProduct(id, out var product) || product.CostType != MasterCostType.Cash) continue;
            var state = shop.GetProductState(id);
            if (!product.IsPurchaseShared) state.PurchasedCount++;
            shop.SetProductState(state with { LastPurchasedTimestamp = Timestamp.Now });
            if (product.IsPurchaseShared)
            {
                var shared = shop.GetProductState(product.PurchaseSharedProductId!);
                shop.SetProductState(shared with { LastPurchasedTimestamp = Timestamp.Now, PurchasedCount = shared.PurchasedCount + product.PurchaseStep });
            }
            shop.ModifyTotalPurchasedCount(1);
            shop.ModifyTotalIAPCount(1);
            shop.ModifyTotalIAPRevenue(product.CashPrice);

            rewardResultInfo ??= new();
            var custom = FindCustomProduct(product);
            UserData.Data.AddRewards(GoodsOf(product, custom), rewardResultInfo);
            if (custom is { ResetAfterPurchased: true } used) shop.RemoveCustomProduct(used.ShopId ?? "", used.PlacementId);
            UserData.Data.Mission.Progress(MasterMissionType.IAP, 1);
        }
        if (rewardResultInfo is not null) UserData.SaveToFile();
    }

    /// <summary>What the player gets for a product of the store now.</summary>
    public static IReadOnlyList<ElementInfo> GetGoods(string storeProductId) =>
        StoreToGameProductIdMap.TryGetValue(storeProductId, out var id) && TryGetProduct(id, out var product) ? GoodsOf(product, FindCustomProduct(product)) : [];

    private static IReadOnlyList<ElementInfo> GoodsOf(ProductData product, UserShop.CustomProductData? custom) =>
        custom is { } filled ? product.RewardData.Custom(filled) : product.RewardData.Elements;

    /// <summary>What play has put into a product whose bundle is only a pattern, such as the gems of a piggy bank.</summary>
    private static UserShop.CustomProductData? FindCustomProduct(ProductData product)
    {
        if (!product.RewardData.Elements.Any(static element => element.TotalCount < LargeNumber.Zero)) return null;
        var place = M.Data.GetShop(row => row.ProductId == product.ProductId);
        return UserData.Data.Shop.GetCustomProduct(place.ShopId ?? "", place.PlacementId);
    }

    /// <summary>Something was approved while the player did something else: he gets it as soon as nothing else wants his eyes.</summary>
    internal void ShowPendingAtRest()
    {
        if (_isPendingAwaited) return;
        _isPendingAwaited = true;
        Main.StartSafeCoroutine(Steps());

        System.Collections.IEnumerator Steps()
        {
            while (PlatformManager.Instance.IsGamePlaying && UIManager.Instance is not { IsSafety: true, IsDimmedScreenOn: false }) yield return null;
            _isPendingAwaited = false;
            if (!PlatformManager.Instance.IsGamePlaying) yield break; // He gets it when he comes into the lobby.
            _iapService?.ConfirmPendingPurchase((result, _) =>
            {
                if (result is null or { IsEmpty: true }) return;
                UIManager.Instance.AddAnimatingValue(result);
                UIReward.Open(result, isAnimatingValueAdded: true);
            });
        }
    }
}
