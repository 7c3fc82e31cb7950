using Engine;

namespace HollowLantern;

/// <summary>What every run begins with, and where each return to the title comes back to. It leads into play by itself.</summary>
[UIResourcePath("UI/Common", "UITitle"), UIManage(UIInstanceType.Single, UICachingType.NonCaching)]
public sealed partial class UITitle : UIBase
{
    private const float PointsASecond = 50f;

    [Field] private TweenController? _tweenConnect, _infoPanel, _tweenPlatform, _tweenDownload, _tweenLoading;
    [Field] private LocalizationText? _textDownload, _textConnect;

    /// <summary>Take the percentage, from 0 to 100.</summary>
    [Field] private List<Gauge?> _gaugeLoading = [];
    [Field] private Text? _textLoading, _textVersion;

    /// <summary>Seconds that the title stands at least, so that the gauge is full when it goes.</summary>
    [Field] private float _loadingMin = 1f;
    [Field] private SkeletonGraphic? _spirit;

    private float _loading, _loadingTarget;
    private IdProviderType? _selectedIdProvider;

    /// <summary>Of the keys from which the player picks who vouches for him.</summary>
    public void OnClickPlatformLogin(int idProviderTypeValue) => _selectedIdProvider = (IdProviderType)idProviderTypeValue;

    protected override void OnOpen()
    {
        base.OnOpen();
        Clear();
        if (_textVersion.Exists()) _textVersion.Content = Main.FullVersion;
        PlatformManager.Instance.SetGamePlayingState(false);
        Main.ResetEngineSetting();
    }

    protected override void OnEndShow()
    {
        base.OnEndShow();
        Enter();
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (UIState is UIStateType.Opening or UIStateType.Closing || _loading >= _loadingTarget) return;
        _loading = Math.Min(_loading + PointsASecond * App.Clock.UnscaledDelta, _loadingTarget);
        SetLoading(_loading);
    }

    protected override bool OnBackKey()
    {
        if (!IsInteractable) return false;
        UICommon.OpenButton2TextKey("notice", "quit_question", _ => Main.Quit());
        return true;
    }

    private void SetLoading(float ratio)
    {
        foreach (var gauge in _gaugeLoading) E.SetGauge(gauge, ratio);
        E.SetText(_textLoading, $"{ratio:N0}%");
    }

    private void Clear()
    {
        foreach (var panel in (TweenController?[])[_tweenConnect, _infoPanel, _tweenPlatform, _tweenDownload, _tweenLoading]) panel.OrNull()?.HideImmediately();
        E.SetText(_textDownload, "");
        foreach (var gauge in _gaugeLoading) E.SetGauge(gauge, 0f);
        E.SetText(_textLoading, "");
        (_isEntering, _loading, _loadingTarget) = (false, 0f, 0f);
        Play("sleep");
    }

    private void Play(string animation)
    {
        if (_spirit.Exists()) _spirit.State.SetAnimation(0, animation, animation != "laugh");
    }
}
