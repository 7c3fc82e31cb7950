namespace HollowLantern;

public partial class MonetizationManager
{
    /// <summary>Gives again what the store says was paid for. Without a store there is nothing.</summary>
    /// <param name="onEnd">What was given, or why nothing could be.</param>
    public static void RestorePurchase(Action<RewardResultInfo?, string?>? onEnd) => onEnd.SafeInvoke(null, null);
}
