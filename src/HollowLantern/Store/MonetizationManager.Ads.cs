namespace HollowLantern;

public partial class MonetizationManager
{
    /// <summary>Shows a scene. While it is seen the game is silent.</summary>
    /// <param name="onShow">True when it begins, false when it is gone.</param>
    /// <param name="onResult">Called once; success is the reward.</param>
    public void ShowAds(string? placementId, Action<bool>? onShow, Action<ResultCode, string?>? onResult)
    {
        L.LogAlways(LogCategory.Service, $"Show Ads({placementId}).");
        if (C.IsNetworkNotReachable) Refuse(ResultCode.NetworkNotReachable, "Network not reachable");
        else if (_adsServices.Find(service => service.IsAvailable && service.IsReady(placementId)) is { } ready)
        {
            L.LogAlways(LogCategory.Service, "Show Ads. Start.");
            ready.Show(placementId, OnShow, OnResult);
        }
        else if (IsAdsAvailable) Refuse(ResultCode.AdsNotReady, "Ads not ready");
        else if (_adsServices.Exists(static service => !service.IsInit)) Refuse(ResultCode.AdsServiceNotInitialized, "Service not initialized");
        else Refuse(ResultCode.AdsServiceNotAvailable, "Service not available");

        void Refuse(ResultCode code, string reason)
        {
            L.LogError(LogCategory.Service, $"Show Ads. Failed. {reason}.");
            onResult.SafeInvoke(code, null);
        }

        void OnShow(bool isShown)
        {
            L.LogAlways(LogCategory.Service, $"Show Ads. Show: {isShown}");
            App.Audio.IsPaused = isShown;
            UIManager.Instance.SetLoading(this, isShown);
            onShow.SafeInvoke(isShown);
        }

        void OnResult(ResultCode result, string? message)
        {
            L.LogAlways(LogCategory.Service, $"Show Ads. result: {result}. message: {message}");
            onResult.SafeInvoke(result, message);
        }
    }
}
