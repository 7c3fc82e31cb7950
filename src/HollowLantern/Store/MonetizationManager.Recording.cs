using static HollowLantern.ResultCode;

namespace HollowLantern;

// What a purchase leaves in the save.
public partial class MonetizationManager
{
    /// <summary>A scene was seen. Some products want several.</summary>
    private void CountView(RunningPurchase purchase)
    {
        var (state, isFullyPaid) = (purchase.ProductState, true);
        if (purchase.Product.Price > 1)
        {
            state.PaidCost++;
            isFullyPaid = state.PaidCost >= purchase.Product.Price;
            if (isFullyPaid) state.PaidCost = 0;
            UserData.Data.Shop.SetProductState(state);
        }
        Record(purchase, Success, isFullyPaid: isFullyPaid);
    }

    /// <summary>A purchase without screens, for reckoning: its scenes count as seen, and its stamps as paid.</summary>
    public static ResultCode Settle(PlacementData placement, UserShop.CustomProductData? custom = null)
    {
        var purchase = new RunningPurchase(placement, custom, null);
        var result = Refusal(purchase, out _);
        if (result == Success && purchase.Product.CostType == MasterCostType.Item) result = PayWithItem(purchase);
        if (result != Success) return result;
        Book(purchase, isFullyPaid: true);
        return Success;
    }

    private void Record(RunningPurchase purchase, ResultCode result, string? message = null, bool isFullyPaid = true)
    {
        if (purchase.IsAnswered) return;
        UIManager.Instance.SetLoading(this, false);
        if (result == Success) L.LogAlways(LogCategory.Service, "Purchase. Succeeded.");
        else if (result is InvalidCostType or InvalidGameModeType) L.LogError(LogCategory.Service, $"Purchase. Failed. {result}"); // No player can help it.
        else L.LogRefusal(LogCategory.Service, $"Purchase. Failed. {result}");
        _isBusy = false;

        RewardResultInfo? rewards = null;
        try
        {
            if (result == Success) rewards = Book(purchase, isFullyPaid);
            else SetStates(purchase, isSuccess: false, isBought: false);
        }
        catch (Exception fault)
        {
            L.LogError(LogCategory.Service, fault);
            result = UnknownError;
        }
        purchase.Answer(result, message, rewards);
        // Whoever bought a play has played it by now: the disk has its price and its prize, or neither.
        UserData.SaveToFile();
        if (result != Success) return;
        if (purchase.Product.CostType == MasterCostType.Cash) MainManager.ReserveCloudSave();
        OnPurchased.SafeInvoke();
    }

    /// <summary>What was paid for is owned and counted. What is bought for good is given once.</summary>
    private static RewardResultInfo? Book(RunningPurchase purchase, bool isFullyPaid)
    {
        var isGiven = isFullyPaid && !(purchase.Product.IsNonConsumable && purchase.ProductState.IsBrought);
        SetStates(purchase, isSuccess: true, isBought: isFullyPaid);
        var rewards = isGiven ? Grant(purchase) : null;
        Count(purchase, isFullyPaid);
        return rewards;
    }

    private static void SetStates(RunningPurchase purchase, bool isSuccess, bool isBought)
    {
        var (shop, product) = (UserData.Data.Shop, purchase.Product);
        var state = purchase.ProductState;
        var count = purchase.PurchasedCount + product.PurchaseStep;
        if (isBought)
        {
            state.LastPurchasedTimestamp = Timestamp.Now;
            if (!product.IsPurchaseShared) state.PurchasedCount = count;
        }
        if (isSuccess && product.Delay > 0) state.LockedTimestamp = Timestamp.Now + TimeSpan.FromSeconds(product.Delay);
        shop.SetProductState(state);
        if (product.IsPurchaseShared && isBought) shop.SetProductState(purchase.SharedState with { LastPurchasedTimestamp = Timestamp.Now, PurchasedCount = count });

        var place = purchase.PlacementState;
        if (isBought && purchase.Placement.StageType == MasterProductStageType.Purchase && (purchase.SaleLimit == 0 || count >= purchase.SaleLimit))
            place.Stage = Math.Min(place.Stage + 1, purchase.Placement.StageMax);
        (purchase.GameData?.ShopData as UserData.ShopData)?.SetPlacementState(place);
    }

    private static RewardResultInfo Grant(RunningPurchase purchase)
    {
        var bundle = purchase.Product.RewardData;
        UserData.Data.AddRewards(purchase.Custom is { } custom ? bundle.Custom(custom) : bundle.Elements, out var rewards);
        if (purchase.Custom is { ResetAfterPurchased: true } used) UserData.Data.Shop.RemoveCustomProduct(used.ShopId ?? "", used.PlacementId);
        return rewards;
    }

    private static void Count(RunningPurchase purchase, bool isFullyPaid)
    {
        var (data, type) = (UserData.Data, purchase.Product.CostType);
        if (type == MasterCostType.Ads) data.Shop.AddMileageByRank(1);
        if (isFullyPaid) data.Shop.ModifyTotalPurchasedCount(1);
        data.Mission.Refresh();
        if (type == MasterCostType.Ads)
        {
            data.Mission.Progress(MasterMissionType.Ads, 1);
            data.Shop.ModifyTotalAdsCount(1);
        }
        else if (type == MasterCostType.Cash)
        {
            data.Mission.Progress(MasterMissionType.IAP, 1);
            data.Shop.ModifyTotalIAPCount(1);
            data.Shop.ModifyTotalIAPRevenue(purchase.Product.CashPrice);
        }
    }
}
