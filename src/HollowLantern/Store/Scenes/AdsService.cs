namespace HollowLantern;

/// <summary>Shows short scenes that pay a reward for being watched, each for a place that asks for it.</summary>
public interface AdsService
{
    public delegate void OnAdsStateChangedEvent(string? placementId, bool isAvailable);
    public delegate void OnAdsShowEvent(bool isShow);

    event OnAdsStateChangedEvent? OnAdsStateChanged;
    event OnAdsShowEvent? OnAdsShow;

    bool IsTest { get; }
    bool IsDev { get; }
    bool IsInit { get; }

    /// <summary>It can show something at all.</summary>
    bool IsAvailable { get; }

    void Init(bool isDev, Action? onEnd);
    bool IsReady(string? placementId);

    /// <summary>The place has shown as many as it may.</summary>
    bool IsCapped(string? placementId);

    /// <param name="onShow">True when the scene begins, false when it is gone. One that failed never was there.</param>
    /// <param name="onResult">Called once; success is the reward.</param>
    void Show(string? placementId, Action<bool>? onShow, Action<ResultCode, string?>? onResult);

    void UpdateUserSegment();
}
