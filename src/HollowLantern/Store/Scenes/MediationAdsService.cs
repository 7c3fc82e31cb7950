/*
 * Carries one scene at a time from request to answer, driven by the events of its agent. Init
 * subscribes to the agent and starts it, and the Started event completes the initialization. Show
 * keeps the caller's two callbacks: opening and closing are told through _onShow, while _onResult
 * goes to whichever comes first of reward, failure, timeout or the next Show. After a closing, a
 * coroutine gives a late reward some more time.
 */
using System.Collections;
using Engine;

namespace HollowLantern;

/// <summary>Shows the scenes that an agent brings. The reward may come before a scene closes or shortly after.</summary>
public sealed class MediationAdsService : Component, AdsService
{
    private const string Service = nameof(MediationAdsService), Currency = "USD";
    /// <summary>
    /// Counted from the closing of a scene, not from its beginning.
    /// </summary>
    private const double SecondsToReward = 10;

    [Field] private string _androidAppKey = "";
    [Field] private string _iosAppKey = "";

    /// <summary>
    /// Gathers the callbacks of all Init calls made before the agent has started; they are called
    /// together then.
    /// </summary>
    private Action? _onEndInit;
    private bool _isInitializing, _isAdsShowing, _isClicked;
    /// <summary>
    /// _placementId outlives the closing, because the log of a late reward still needs it.
    /// </summary>
    private string? _segmentName, _placementId;
    private Action<bool>? _onShow;
    /// <summary>
    /// Holds the callback that is still owed an answer. OnAdResult empties it, which keeps the
    /// answer to one.
    /// </summary>
    private Action<ResultCode, string?>? _onResult;

    public event AdsService.OnAdsStateChangedEvent? OnAdsStateChanged;
    public event AdsService.OnAdsShowEvent? OnAdsShow;

    /// <summary>Who brings the scenes; it can be changed until the start.</summary>
    public ISceneAgent Agent { get; set; } = new Theatre();

    public bool IsTest => false;
    public bool IsDev { get; private set; }
    public bool IsInit { get; private set; }
    public bool IsAvailable { get; private set; }

    public void Init(bool isDev, Action? onEnd)
    {
        if (IsInit)
        {
            onEnd.SafeInvoke();
            return;
        }
        _onEndInit += onEnd;
        // A call during the start only adds its callback; its isDev is ignored. This also keeps
        // the handlers below from being added twice.
        if (_isInitializing) return;
        Log("Initialization.");
        (IsDev, _isInitializing) = (isDev, true);

        // The handlers must be in place before Start, as an agent may raise Started inside it;
        // Theatre does. An agent set after this point would have none of them.
        Agent.Started += SdkInitializationCompletedEvent;
        Agent.AvailableChanged += RewardedVideoOnAdAvailable;
        Agent.Failed += RewardedVideoOnAdShowFailedEvent;
        Agent.Opened += RewardedVideoOnAdOpenedEvent;
        Agent.Closed += RewardedVideoOnAdClosedEvent;
        Agent.Rewarded += RewardedVideoOnAdRewardedEvent;
        Agent.Clicked += RewardedVideoOnAdClickedEvent;
        Agent.SegmentNamed += OnSegmentReceivedEvent;
        Agent.Seen += OnImpressionDataReadyEvent;

        // Consent, data limits and logging are told before Start, so that the agent has them when
        // it begins.
        Agent.HasConsent = PlatformManager.Instance.IsTrackingAvailable;
        Agent.Tell("do_not_sell", "true");
        EventExtension.SafeInvoke(() => Agent.LimitData(["LDU"], 0, 0));
        Agent.IsVerbose = IsDev;
        Agent.Start(PlatformManager.Instance.Platform == PlatformType.iOS ? _iosAppKey : _androidAppKey);
    }

    /// <summary>
    /// The place makes no difference: readiness is the agent's alone. With Theatre the question
    /// itself uses up a NoneReady outcome, so a second call may answer otherwise.
    /// </summary>
    public bool IsReady(string? placementId) => IsInit && Agent.IsAvailable;
    public bool IsCapped(string? placementId) => IsInit && Agent.IsCapped(placementId);

    public void Show(string? placementId, Action<bool>? onShow, Action<ResultCode, string?>? onResult)
    {
        Log("Show.");
        // The first reason that fits is the one told. A refusal leaves a running scene and its
        // waiting caller untouched, and the agent is asked last, only when all else allows a
        // scene.
        var refusal = _isAdsShowing ? ResultCode.ShowingAnotherAds
            : !IsInit ? ResultCode.AdsServiceNotInitialized
            : !IsAvailable ? ResultCode.AdsServiceNotAvailable
            : !IsReady(placementId) ? ResultCode.AdsNotReady
            : ResultCode.Success;
        if (refusal != ResultCode.Success)
        {
            LogError($"Show. Failed. {refusal}");
            onResult.SafeInvoke(refusal, null);
            return;
        }
        // Whoever still waits for a reward that is late has waited long enough.
        OnAdResult(null, ResultCode.AdsTimeout, null);
        (_placementId, _isClicked, _isAdsShowing, _onShow, _onResult) = (placementId, false, true, onShow, onResult);
        // The callbacks are stored by now because the agent may fail inside its Show, before that
        // returns, and the failure handler has to find them.
        Agent.PausesGame = true;
        if (string.IsNullOrEmpty(placementId)) Agent.Show();
        else Agent.Show(placementId);
    }

    public void UpdateUserSegment()
    {
        var data = UserData.Data;
        Agent.UserId = data.UserId;
        // The segment name is null until the agent has sent one. Paying is 1 from the first
        // purchase on, otherwise 0.
        Agent.Segment = new(_segmentName, data.MainGame.AchievedRank, data.Shop.TotalIAPCount > 0 ? 1 : 0, data.CreationTimestamp, (double)data.Shop.TotalIAPRevenue);
    }

    public override string ToString() => Service;

    protected override void OnEnable() => App.Lifetime.PauseChanged += OnPause;
    protected override void OnDisable() => App.Lifetime.PauseChanged -= OnPause;

    private void OnPause(bool isPaused) => Agent.OnPause(isPaused);

    private void SdkInitializationCompletedEvent()
    {
        Log("Initialization finished.");
        (_isInitializing, IsInit, IsAvailable) = (false, true, true);
        if (IsDev) Agent.CheckSetup();
        Agent.PausesGame = false;
        // IsInit is already true here, so a callback that calls Init again is answered at once
        // instead of being queued.
        var onEnd = _onEndInit;
        _onEndInit = null;
        onEnd.SafeInvoke();
    }

    /// <summary>
    /// Passed on without a place, as the agent doesn't name one. IsAvailable stays as it is;
    /// whether a scene is there now is what IsReady asks the agent.
    /// </summary>
    private void RewardedVideoOnAdAvailable(bool isAvailable) => OnAdsStateChanged?.Invoke(null, isAvailable);

    private void RewardedVideoOnAdOpenedEvent(SceneInfo? info)
    {
        Log("Ad opened.");
        _onShow.SafeInvoke(true);
        OnAdsShow?.Invoke(true);
        // An agent may send no info, as Theatre does; then nothing is logged, but the callbacks
        // above have run all the same.
        if (info is not null) EventExtension.SafeInvoke(() => L.EventAdOpen(info.Network, info.Unit, info.InstanceId, info.InstanceName, info.Revenue ?? 0, Currency, null, _placementId, null));
    }

    private void RewardedVideoOnAdClickedEvent(SceneInfo? info)
    {
        Log("Ad clicked.");
        _isClicked = true;
    }

    private void RewardedVideoOnAdRewardedEvent(SceneInfo? info)
    {
        Log("Ad rewarded.");
        OnAdResult(info, ResultCode.Success, null);
    }

    /// <summary>
    /// _onShow is dropped without a call, so a caller that never heard true doesn't hear false
    /// either. The result follows at once, with no wait for a reward.
    /// </summary>
    private void RewardedVideoOnAdShowFailedEvent(string error, SceneInfo? info)
    {
        LogError($"Ad show failed. {error}");
        (_onShow, _isAdsShowing) = (null, false);
        OnAdResult(info, ResultCode.AdsServiceError, error);
    }

    private void RewardedVideoOnAdClosedEvent(SceneInfo? info)
    {
        Log("Ad closed.");
        _isAdsShowing = false;
        var onShow = _onShow;
        // Emptied before the call, so that a callback stored from within it isn't wiped
        // afterwards.
        _onShow = null;
        onShow.SafeInvoke(false);
        OnAdsShow?.Invoke(false);
        Main.StartSafeCoroutine(WaitRewardTask(info));
    }

    private void OnAdResult(SceneInfo? info, ResultCode code, string? message)
    {
        // Whatever comes after the first answer ends here, without a log entry: a reward that
        // arrives after the timeout finds null and is dropped.
        if (_onResult is not { } onResult) return;
        _onResult = null; // It may ask for the next scene.
        if (info is not null)
        {
            EventExtension.SafeInvoke(() =>
            {
                if (code == ResultCode.Success) L.EventAdComplete(info.Network, info.Unit, info.InstanceId, info.InstanceName, info.Revenue ?? 0, Currency, null, _placementId, null, _isClicked);
                else L.EventAdDismiss(info.Network, info.Unit, info.InstanceId, info.InstanceName, info.Revenue ?? 0, Currency, null, _placementId, null, _isClicked);
            });
        }
        onResult.SafeInvoke(code, message);
    }

    private IEnumerator WaitRewardTask(SceneInfo? info)
    {
        // Remembers whose answer is awaited. The wait ends when that callback is answered, when
        // another has taken its place, or when time is up: for a scene closed at 100, a reward at
        // 105 still pays, one at 112 is past the deadline of 110. Unscaled time keeps a paused
        // game from stretching it.
        var (awaited, deadline) = (_onResult, App.Clock.UnscaledTime + SecondsToReward);
        while (_onResult is not null && _onResult == awaited && App.Clock.UnscaledTime < deadline) yield return null;
        // Also true when both are null, where OnAdResult returns without doing anything.
        if (_onResult == awaited) OnAdResult(info, ResultCode.AdsTimeout, null);
    }

    private void OnSegmentReceivedEvent(string name)
    {
        Log($"segment received. {name}");
        _segmentName = name;
    }

    private void OnImpressionDataReadyEvent(SceneImpression? impression)
    {
        Log($"impression data ready. {impression}");
        if (impression is not { Scene: var scene }) return;
        EventExtension.SafeInvoke(() => L.EventAdImpression(scene.Network, scene.Unit, scene.InstanceId, scene.InstanceName, scene.Revenue ?? 0, Currency, _placementId, null));
        // The agent sends a running total, so it is set rather than added up. Without one the
        // saved total stays.
        if (impression.LifetimeRevenue is { } revenue) UserData.Data.Shop.SetTotalAdsRevenue((decimal)revenue);
    }

    private static void Log(string text) => L.LogAlways(LogCategory.Service, $"[{Service}] {text}");
    private static void LogError(string text) => L.LogError(LogCategory.Service, $"[{Service}] {text}");
}
