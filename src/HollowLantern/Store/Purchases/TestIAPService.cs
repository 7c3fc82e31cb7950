/*
 * Answers purchases from a popup rather than a store, with product data built from the game's own
 * master data. Init sets its flags and calls back before it returns. Nothing is ever pending here,
 * so confirming and restoring answer at once with nulls.
 */
namespace HollowLantern;

/// <summary>Sells everything after a popup. For tries without a store.</summary>
public sealed class TestIAPService : IAPService
{
    private const int AboveAll = 30000;

    public bool IsTest => true;
    public bool IsDev { get; private set; }
    public bool IsInit { get; private set; }
    public bool IsAvailable { get; private set; }

    public void Init(bool isDev, Action? onEnd)
    {
        (IsDev, IsInit, IsAvailable) = (isDev, true, true);
        onEnd.SafeInvoke();
    }

    public bool TryGetProduct(string productId, out ProductStoreData data)
    {
        data = default;
        // Looked up by the store's id, while the data handed back carries ProductId. A product
        // that costs anything but cash counts as not found, and data stays default.
        if (!M.Data.TryGetProduct(row => row.StoreProductId == productId, out var product) || product.CostType != MasterCostType.Cash) return false;
        var type = product.IsNonConsumableProduct ? StoreProductType.NonConsumable : StoreProductType.Consumable;
        data = new(true, type, product.ProductId, product.Price, null, $"{product.Price:N0}", IsOwned: false);
        return true;
    }

    public void PurchaseProduct(string productId, Action<string>? onPurchaseCompleted, Action<string, StorePurchaseFailureReason, string?>? onPurchaseFailed)
    {
        // The button only notes the payment; the closing decides. A popup closed in another way
        // therefore ends as UserCancelled, and a purchase is told just when the popup goes.
        var isPaid = false;
        UICommon.OpenButton1("테스트 결제", "테스트 환경입니다.", _ => isPaid = true, popup =>
        {
            popup.SetOverlayMode(AboveAll);
            popup.OnClosing += () =>
            {
                if (isPaid) onPurchaseCompleted.SafeInvoke(productId);
                else onPurchaseFailed.SafeInvoke(productId, StorePurchaseFailureReason.UserCancelled, null);
            };
        });
    }

    public int GetPendingPurchaseCount() => 0;
    public void ConfirmPendingPurchase(Action<RewardResultInfo?, string?>? onEnd) => onEnd.SafeInvoke(null, null);
    public void RestorePurchase(Action<RewardResultInfo?, string?>? onEnd) => onEnd.SafeInvoke(null, null);
    public void UpdateUserSegment() { }

    public override string ToString() => nameof(TestIAPService);
}
