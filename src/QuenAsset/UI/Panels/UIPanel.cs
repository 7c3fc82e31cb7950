using Engine;

namespace QuenAsset;

/// <summary>A widget that comes and goes with an animation and tells where it is on the way.</summary>
public partial class UIPanel : UIComponent, IPostProcessAsset
{
    public enum StateType { None = 0, Showing = 1, Shown = 2, Hiding = 3, Hidden = 4 }

    private static readonly int _animatorState_Show = Animator.HashOf("Show"), _animatorState_Hide = Animator.HashOf("Hide");

    [Field] private RectTransform? _mainPanel;
    [Field] private CanvasGroup? _canvasGroup;
    [Field] private AnimationInfo _showAnimation = new(), _hideAnimation = new();

    /// <summary>What is pooled or hidden at first must say so: a shown panel doesn't show itself again.</summary>
    [Field] private StateType _state = StateType.Shown;

    /// <summary>Needed by all that may open while the battle is paused.</summary>
    [Field] private bool _ignoreTimeScale;

    [Field] private bool _inactiveAfterHide = true;
    [Field] private UIPanel?[] _subPanels = [];

    private SafeCoroutine? _animationRoutine;
    private Action? _onEnd;

    /// <summary>Counts transitions. Whatever is called on the way may begin another one; the number tells that the old one is over.</summary>
    private int _transition;

    public event Action? OnShowing, OnShown, OnHiding, OnHidden;
    public event Action<StateType>? OnStateChanged;

    /// <summary>What a curve moves.</summary>
    public RectTransform? MainPanel => _mainPanel;

    /// <summary>What carries alpha and input.</summary>
    public CanvasGroup? CanvasGroup => _canvasGroup;

    public AnimationInfo ShowAnimation => _showAnimation;
    public AnimationInfo HideAnimation => _hideAnimation;
    public StateType State => _state;

    /// <summary>Controls on it react; off while it comes or goes.</summary>
    public virtual bool IsInteractable
    {
        get => !_canvasGroup.Exists() || _canvasGroup.IsInteractable;
        set
        {
            if (_canvasGroup.Exists()) _canvasGroup.IsInteractable = value;
        }
    }

    /// <summary>It catches taps.</summary>
    public virtual bool BlocksRaycasts
    {
        get => !_canvasGroup.Exists() || _canvasGroup.BlocksRaycasts;
        set
        {
            if (_canvasGroup.Exists()) _canvasGroup.BlocksRaycasts = value;
        }
    }

    /// <summary>On its way in or out.</summary>
    public bool IsTransitioning => _state is StateType.Showing or StateType.Hiding;

    /// <summary>Begins the way in. Nothing happens, and the callback is dropped, when it is shown or on its way already.</summary>
    public SafeCoroutine? Show(Action? onEnd = null)
    {
        if (_state is StateType.Showing or StateType.Shown)
        {
            InvokeAndClearOnEnd();
            return null;
        }
        if (!OnPreShow())
        {
            onEnd.SafeInvoke();
            return null;
        }
        _onEnd = onEnd;
        var transition = _transition;
        foreach (var panel in _subPanels)
            if (panel.Exists()) panel.Show();
        return IsMeant(transition) ? Start(ShowRoutineInternal()) : null;
    }

    /// <summary>Begins the way out, by the same rules.</summary>
    public virtual SafeCoroutine? Hide(Action? onEnd = null)
    {
        if (_state is StateType.Hiding or StateType.Hidden)
        {
            InvokeAndClearOnEnd();
            return null;
        }
        if (!OnPreHide())
        {
            onEnd.SafeInvoke();
            return null;
        }
        _onEnd = onEnd;
        var transition = _transition;
        foreach (var panel in _subPanels)
            if (panel.Exists()) panel.Hide();
        return IsMeant(transition) ? Start(HideRoutineInternal()) : null;
    }

    /// <summary>Shows what is hidden or going, hides everything else. A double click is one click.</summary>
    public SafeCoroutine? Toggle(Action? onEnd = null) =>
        App.Pointer.IsDoubleClick ? null : _state is StateType.Hiding or StateType.Hidden ? Show(onEnd) : Hide(onEnd);

    /// <summary>The whole way in within the call, without a sound.</summary>
    public void ShowImmediately()
    {
        if (!OnPreShow()) return;
        var transition = _transition;
        ShowImmediatelyRoutine();
        if (IsMeant(transition)) OnPostShow();
    }

    /// <summary>The whole way out within the call, without a sound.</summary>
    public void HideImmediately()
    {
        if (!OnPreHide()) return;
        var transition = _transition;
        HideImmediatelyRoutine();
        if (IsMeant(transition)) OnPostHide();
    }

    /// <summary>The other way within the call.</summary>
    public void ToggleImmediately()
    {
        if (_state is StateType.Hiding or StateType.Hidden) ShowImmediately();
        else HideImmediately();
    }

    /// <summary>Shows or hides it.</summary>
    public void Set(bool isShow, bool isImmediately)
    {
        if (isShow && isImmediately) ShowImmediately();
        else if (isShow) Show();
        else if (isImmediately) HideImmediately();
        else Hide();
    }

    /// <summary>For templates, as the next two.</summary>
    public void MakeShow(bool isImmediately) => Set(true, isImmediately);
    public void MakeHide(bool isImmediately) => Set(false, isImmediately);
    public void MakeToggle() => Toggle();

    void IPostProcessAsset.PostProcess()
    {
        var time = _ignoreTimeScale ? TimeMode.Unscaled : TimeMode.Scaled;
        _showAnimation.OnValidate(time);
        _hideAnimation.OnValidate(time);
        if (!_canvasGroup.Exists()) _canvasGroup = Get<CanvasGroup>();
        // A canvas keeps its own place, so a screen names the part that moves.
        if (!_mainPanel.Exists() && !Get<Canvas>().Exists()) _mainPanel = Rect;
    }
}
