namespace HollowLantern;

/// <summary>What happens to the player on the way. What the player hasn't agreed to is dropped.</summary>
public partial class L
{
    private const string EnterToken = "pzq3ta", PurchaseToken = "w8mrex";

    /// <summary>Where an event may go now.</summary>
    private static TrackingService? Analytics => Instance is { _isTrackingEnabled: true, _trackingEnabled.Firebase: true } log ? log._analytics : null;
    private static TrackingService? GameAnalytics => Instance is { _trackingEnabled.GameAnalytics: true } log ? log._gameAnalytics : null;
    private static TrackingService? GameAnalyticsWithConsent => IsTrackingEnabled ? GameAnalytics : null;

    /// <summary>Needs no consent of its own: without one the service is off.</summary>
    private static TrackingService? Attribution => Instance is { _trackingEnabled.Adjust: true } log ? log._attribution : null;

    /// <summary>Somebody comes into play for the first time on this machine.</summary>
    public static void EventFirstEnter()
    {
        GameAnalytics?.Send("design", [new("event", "FirstEnter")]);
        Analytics?.Send("screen_view", [new("screen_name", "first_enter")]);
    }

    public static void EventEnter()
    {
        GameAnalytics?.Send("design", [new("event", "Enter")]);
        if (PlatformManager.Instance.IsGameServiceLogined) Attribution?.Send(EnterToken);
        Analytics?.Send("login");
    }

    public static void EventTutorialComplete(int id)
    {
        GameAnalyticsWithConsent?.Send("progression", [new("status", "complete"), new("1", $"{id}")]);
        Analytics?.Send("tutorial_complete", [new("level_name", id)]);
    }

    // Steps on the way up, with the time since the last one.
    public static void EventAchieveField(MasterGameModeType gameMode, int field, TimeSpan timeSpan) => SendStep("AchieveField", field);
    public static void EventAchieveRank(MasterGameModeType gameMode, int rank, TimeSpan timeSpan) => SendStep("AchieveRank", rank);

    /// <param name="productId">As the store calls it.</param>
    public static void EventIAPTransaction(string? transactionId, string productId, double revenue, string currency)
    {
        if (MonetizationManager.StoreToGameProductIdMap.TryGetValue(productId, out var id) && M.Data.TryGetProduct(id, out var product))
        {
            // In hundredths.
            GameAnalytics?.Send("business", [new("currency", currency), new("amount", (long)Math.Round(revenue * 100)), new("item_type", product.TrackingCategory), new("item_id", productId), new("cart_type", "shop")]);
            Attribution?.Send(PurchaseToken, [new("revenue", revenue), new("currency", currency), new("transaction_id", transactionId), new("product_id", productId)]);
        }
        Analytics?.Send("purchase", [new("item_id", productId), new("transaction_id", transactionId), new("price", revenue), new("currency", currency)]);
    }

    public static void EventLinkAccount(IdProviderType idProvider)
    {
        GameAnalyticsWithConsent?.Send("design", [new("event", "LinkAccount")]);
        Analytics?.Send("link_account", [new("value", idProvider.ToSnakeCase())]);
    }

    public static void EventDeleteAccount() => GameAnalyticsWithConsent?.Send("design", [new("event", "DeleteAccount")]);

    private static void SendStep(string what, int number) => GameAnalyticsWithConsent?.Send("progression", [new("status", "complete"), new("1", what), new("2", $"{number}")]);
}
