namespace HollowLantern;

/// <summary>Sells the products that are paid in a store of its own, and gives back what was bought there. Products go by their ids in that store.</summary>
public interface IAPService
{
    bool IsTest { get; }
    bool IsDev { get; }

    /// <summary>The start has ended, well or not.</summary>
    bool IsInit { get; }

    /// <summary>Something can be bought.</summary>
    bool IsAvailable { get; }

    void Init(bool isDev, Action? onEnd);
    bool TryGetProduct(string productId, out ProductStoreData data);

    /// <summary>One of both is called, once.</summary>
    void PurchaseProduct(string productId, Action<string>? onPurchaseCompleted, Action<string, StorePurchaseFailureReason, string?>? onPurchaseFailed);

    /// <summary>How many purchases wait to be granted.</summary>
    int GetPendingPurchaseCount();

    /// <summary>Grants what waits. The answer has what that gave, if anything.</summary>
    void ConfirmPendingPurchase(Action<RewardResultInfo?, string?>? onEnd);

    /// <summary>Asks the store for earlier purchases that were never granted, and grants them.</summary>
    void RestorePurchase(Action<RewardResultInfo?, string?>? onEnd);

    void UpdateUserSegment();
}

/// <summary>Why a store didn't sell.</summary>
public enum StorePurchaseFailureReason
{
    PurchasingUnavailable = 0,

    /// <summary>It was bought already, and comes once that is approved.</summary>
    ExistingPurchasePending = 1,
    ProductUnavailable = 2,
    SignatureInvalid = 3,
    UserCancelled = 4,
    PaymentDeclined = 5,
    DuplicateTransaction = 6,
    Unknown = 7,
}
