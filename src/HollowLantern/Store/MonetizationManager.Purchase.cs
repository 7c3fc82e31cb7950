using static HollowLantern.ResultCode;
using Element = MasterData.MasterElementType;
using OnPurchasedCallback = System.Action<HollowLantern.ResultCode, string?, HollowLantern.RewardResultInfo?>;

namespace HollowLantern;

// From the wish to buy to the payment. Whatever happens on the way, who asked gets one answer.
public partial class MonetizationManager
{
    private static readonly HashSet<Element> Payments =
    [
        Element.Gem, Element.Mileage, Element.BoosterPoint, Element.ChallengeTicket, Element.EventPoint, Element.Rune, Element.EventCoin,
        Element.PrismKey, Element.PrismTicket, Element.ChallengeExTicket, Element.Gold, Element.Soul, Element.SpellBook, Element.CardTicket,
    ];

    /// <summary>A purchase is in its first steps: one that is begun from an answer in between would be lost in it.</summary>
    private bool _isBusy;

    /// <summary>Buys what a place of a shop sells.</summary>
    /// <param name="customProductData">What play has put together for it.</param>
    /// <param name="forced">Grants it whatever the rules say, and nobody pays.</param>
    /// <param name="onPurchased">Called once, perhaps much later, with a message that the player may read, and what he got.</param>
    public void Purchase(PlacementData? placementData, UserShop.CustomProductData? customProductData, bool forced, OnPurchasedCallback? onPurchased)
    {
        L.LogAlways(LogCategory.Service, $"Purchase({placementData?.ProductData?.ProductId}).");
        if (placementData?.ProductData is null || _isBusy)
        {
            L.LogError(LogCategory.Service, $"Purchase. Failed. {(_isBusy ? "Purchase processing" : "Invalid argument")}.");
            onPurchased.SafeInvoke(_isBusy ? PurchaseProcessing : InvalidArgument, null, null);
            return;
        }
        _isBusy = true;
        UIManager.Instance.SetLoading(this, true, isImmediately: placementData.ProductData.CostType == MasterCostType.Cash); // The store has a window of its own above it.
        var purchase = new RunningPurchase(placementData, customProductData, onPurchased);
        try
        {
            if (forced) Record(purchase, Success);
            else if (Refusal(purchase, out var message) is var refusal and not Success) Record(purchase, refusal, message);
            else Pay(purchase);
        }
        catch (Exception fault)
        {
            L.LogError(LogCategory.Service, fault);
            UIManager.Instance.SetLoading(this, false);
            purchase.Answer(UnknownError, null, null);
        }
        finally
        {
            _isBusy = false;
        }
    }

    private static ResultCode Refusal(RunningPurchase purchase, out string? message)
    {
        message = null;
        var (place, state) = (purchase.Placement, purchase.PlacementState);
        if (!PlatformManager.Instance.RemoteConfig.IsAllContentsUnlocked)
        {
            if (purchase.SaleLimit >= 1 && purchase.PurchasedCount + purchase.Product.PurchaseStep > purchase.SaleLimit) return ProductSoldOut;
            if (UnmetCondition(place, purchase.GameData) is var unmet and not Success) return unmet;
        }
        var lockedUntil = state.IsLocked ? state.LockedTimestamp : purchase.ProductState.IsLocked ? purchase.ProductState.LockedTimestamp : default;
        if (lockedUntil.IsValid)
        {
            message = Localization.SafeFormat("time_delay", C.GetTimeMessage((lockedUntil - Timestamp.Now).TotalSeconds));
            return TimeRemained;
        }
        return state.IsExpired ? TimeExpired : place.IsInSale() ? Success : ProductNotInSale;
    }

    private static ResultCode UnmetCondition(PlacementData place, UserData.IReadOnlyGameData? game)
    {
        var (result, reason) = place.SaleCondition switch
        {
            MasterProductSaleType.PurchaseProduct when !UserData.Data.Shop.GetProductState(place.SaleConditionValue.StringValue ?? "").IsBrought =>
                (NeedPurchasingProduct, $"Need purchasing product({place.SaleConditionValue.StringValue})."),
            MasterProductSaleType.AchievedRank when (game?.AchievedRank ?? 0) < place.SaleConditionValue.IntValue =>
                (NeedAchievedRank, $"Achieved Rank {game?.AchievedRank ?? 0}/{place.SaleConditionValue.IntValue}."),
            MasterProductSaleType.FirstPrestige when UserData.Data.GetStateValue(UserState.First_Prestige) == 0 => (NotUnlocked, "(FirstPrestige)"),
            MasterProductSaleType.FirstLegendCard when UserData.Data.GetStateValue(UserState.First_LegendCard) == 0 => (NotUnlocked, "(FirstLegendCard)"),
            _ => (Success, ""),
        };
        if (result != Success) L.LogRefusal(LogCategory.Service, $"Purchase. Failed. Condition not met. {reason}");
        return result;
    }

    private void Pay(RunningPurchase purchase)
    {
        var product = purchase.Product;
        switch (product.CostType)
        {
            case MasterCostType.None:
                Record(purchase, Success);
                break;
            case MasterCostType.Cash when PlatformManager.Instance.RemoteConfig.IsIAPDisabled:
                Record(purchase, ProductNotInSale);
                break;
            case MasterCostType.Cash when !IsIAPAvailable:
                Record(purchase, IAPServiceNotAvailable);
                break;
            case MasterCostType.Cash:
                _iapService!.PurchaseProduct(product.StoreData.ProductId ?? "", _ => Record(purchase, Success), (_, reason, message) => OnStoreFailed(purchase, reason, message));
                break;
            case MasterCostType.Ads when UserData.Data.GetStateValue(UserState.Membership_Ads) > 0:
                CountView(purchase);
                break;
            case MasterCostType.Ads when !IsAdsAvailable:
                Record(purchase, AdsServiceNotAvailable);
                break;
            case MasterCostType.Ads:
                L.Write_Ads_Start(purchase.Placement);
                ShowAds(product.AdsPlacementId, null, (result, message) => OnAdsResult(purchase, result, message));
                break;
            case MasterCostType.Item:
                Record(purchase, PayWithItem(purchase));
                break;
            default:
                Record(purchase, InvalidCostType);
                break;
        }
    }

    private static ResultCode PayWithItem(RunningPurchase purchase)
    {
        var cost = purchase.Product.CostElementId;
        if (!Payments.Contains(cost.Type)) return InvalidCostType;
        if (cost.Type is >= Element.Gold and <= Element.CardTicket && UserData.Data.GetGameData(cost.GameMode) is null) return InvalidGameModeType;
        return UserData.Data.Pay(cost, purchase.Product.Price - purchase.ProductState.PaidCost);
    }

    private void OnStoreFailed(RunningPurchase purchase, StorePurchaseFailureReason reason, string? storeMessage)
    {
        L.LogRefusal(LogCategory.Service, $"Purchase. Failed. {reason} {storeMessage}");
        Record(purchase, IAPServiceError, reason switch
        {
            StorePurchaseFailureReason.ExistingPurchasePending => Localization.Get("error_purchase_processing"),
            StorePurchaseFailureReason.ProductUnavailable => Localization.Get("iap_invalid_item_id"),
            StorePurchaseFailureReason.SignatureInvalid => Localization.Get("iap_purchase_failed_bill_checking_failed"),
            StorePurchaseFailureReason.UserCancelled => Localization.Get("iap_purchase_failed_canceled"),
            _ => Localization.SafeFormat("iap_purchase_failed", (int)reason),
        });
    }

    private void OnAdsResult(RunningPurchase purchase, ResultCode result, string? message)
    {
        if (result == Success)
        {
            L.Write_Ads_Completed(purchase.Placement);
            CountView(purchase);
            return;
        }
        L.Write_Ads_Error(purchase.Placement, result == AdsNotReady ? "AdsNotReady" : $"{result} {message}");
        if (result == AdsNotReady) OfferAnyway(purchase);
        else Record(purchase, result, message);
    }

    /// <summary>Nothing can be shown, and that isn't the player's fault: he gets it once he has read so.</summary>
    private void OfferAnyway(RunningPurchase purchase)
    {
        UIManager.Instance.SetLoading(this, false);
        var isConfirmed = false;
        var popup = UICommon.OpenButton1TextKey("notice", "ads_not_ready_free_reward", _ =>
        {
            isConfirmed = true;
            CountView(purchase);
        });
        Main.StartSafeCoroutine(Watch());

        System.Collections.IEnumerator Watch()
        {
            yield return popup;
            if (!isConfirmed) Record(purchase, AdsNotReady);
        }
    }
}
