using System.Diagnostics;

namespace HollowLantern;

/// <summary>Ads that pay for being watched. The time in which the game is out of sight doesn't count as watched.</summary>
public partial class L
{
    private readonly Dictionary<string, Stopwatch> _adTimers = [];

    /// <summary>Where the ad belongs that is being shown.</summary>
    private string? _currentAdsPlacementId;

    public static void EventAdOpen(
        string? adProvider, string? adUnit, string? adInstanceId, string? adInstanceName, double revenue, string? currency, string? destinationStore, string? placementId, string? placementName)
    {
        Instance._currentAdsPlacementId = placementId;
        if (GameAnalytics is not { } service) return;
        if (placementId is not null) Instance._adTimers[placementId] = Stopwatch.StartNew();
        SendAd(service, "show", adProvider, placementId);
    }

    /// <summary>It ended without its reward.</summary>
    public static void EventAdDismiss(
        string? adProvider, string? adUnit, string? adInstanceId, string? adInstanceName, double revenue, string? currency, string? destinationStore, string? placementId, string? placementName, bool hasClicked) =>
        EndAd("failed_show", adProvider, placementId);

    /// <summary>It has paid its reward.</summary>
    public static void EventAdComplete(
        string? adProvider, string? adUnit, string? adInstanceId, string? adInstanceName, double revenue, string? currency, string? destinationStore, string? placementId, string? placementName, bool hasClicked) =>
        EndAd("reward_received", adProvider, placementId);

    public static void EventAdImpression(string? adProvider, string? adUnit, string? adInstanceId, string? adInstanceName, double revenue, string? currency, string? placementId, string? placementName)
    {
        Attribution?.Send("ad_revenue", [new("source", "ironsource_sdk"), new("revenue", revenue), new("currency", currency), new("network", adProvider), new("unit", adUnit), new("placement", placementId)]);
        Analytics?.Send("ad_impression", [new("platform", "IronSource"), new("source", adProvider?.ToLowerInvariant()), new("format", adUnit), new("unit_name", adInstanceId), new("currency", currency), new("value", revenue)]);
    }

    private static void EndAd(string action, string? adProvider, string? placementId)
    {
        Instance._currentAdsPlacementId = null;
        if (GameAnalytics is not { } service) return;
        var watched = placementId is not null && Instance._adTimers.Remove(placementId, out var timer) ? timer.ElapsedMilliseconds : 0;
        SendAd(service, action, adProvider, placementId, new TrackingData("duration", watched));
    }

    private static void SendAd(TrackingService service, string action, string? adProvider, string? placementId, params TrackingData[] more) =>
        service.Send("ad", [new("action", action), new("type", "rewarded_video"), new("network", adProvider?.ToLowerInvariant()), new("placement", placementId), .. more]);

    private void PauseAd(bool isPaused)
    {
        if (_currentAdsPlacementId is null || !_adTimers.TryGetValue(_currentAdsPlacementId, out var timer)) return;
        if (isPaused) timer.Stop();
        else timer.Start();
    }
}
