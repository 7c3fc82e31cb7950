/*
 * Puts a popup where a scene would play and answers from how it is closed. Show tells onShow true
 * before the popup opens; its closing tells false and then the result. Init is done at once and
 * needs no agent.
 */
using Engine;

namespace HollowLantern;

/// <summary>Has a popup in place of every scene, and always pays.</summary>
public sealed class TestAdsService : Component, AdsService
{
    private const int AboveAll = 30000;

#pragma warning disable CS0067 // Nothing ever changes here.
    public event AdsService.OnAdsStateChangedEvent? OnAdsStateChanged;
    public event AdsService.OnAdsShowEvent? OnAdsShow;
#pragma warning restore CS0067

    /// <summary>
    /// Fixed, so that log lines and ToString show the same name whatever is assigned.
    /// </summary>
    public override string Name { get => nameof(TestAdsService); set { } }
    public bool IsTest => true;
    public bool IsDev { get; private set; }
    public bool IsInit { get; private set; }
    public bool IsAvailable { get; private set; }

    public void Init(bool isDev, Action? onEnd)
    {
        L.LogAlways(LogCategory.Service, $"[{Name}] Initialization.");
        (IsDev, IsInit, IsAvailable) = (isDev, true, true);
        onEnd.SafeInvoke();
    }

    /// <summary>
    /// True even before Init, and Show doesn't ask for it either.
    /// </summary>
    public bool IsReady(string? placementId) => true;
    public bool IsCapped(string? placementId) => false;

    public void Show(string? placementId, Action<bool>? onShow, Action<ResultCode, string?>? onResult)
    {
        // Starts as a failure, and pressing the button turns it into Success. A popup closed in
        // another way answers AdsServiceError, without a reward.
        var result = ResultCode.AdsServiceError;
        onShow.SafeInvoke(true);
        UICommon.OpenButton1("테스트 광고", "테스트 환경입니다.", _ => result = ResultCode.Success, popup =>
        {
            popup.SetOverlayMode(AboveAll);
            popup.OnClosing += () =>
            {
                onShow.SafeInvoke(false);
                onResult.SafeInvoke(result, null);
            };
        });
    }

    public void UpdateUserSegment() { }

    public override string ToString() => Name;
}
