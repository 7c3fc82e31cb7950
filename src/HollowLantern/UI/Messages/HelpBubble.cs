using Engine;

namespace HollowLantern;

/// <summary>Says something about a part of a screen, with an arrow that points at it.</summary>
public partial class HelpBubble : UIPanel, IPoolable, IBackKeyListener
{
    public record struct ViewData
    {
        /// <summary>Stands above the texts.</summary>
        public ElementInfo? Icon;

        public string Message;

        /// <summary>Further texts; shown when not empty.</summary>
        public string? SubMessage, TagMessage;

        /// <summary>Stand below the texts.</summary>
        public IReadOnlyList<ElementInfo>? ElementInfos;
        public ElementPanel.OptionData Options;

        /// <summary>When given, the bubble is seen only while this object is.</summary>
        public SceneObject? ConnectedObject;

        /// <summary>It goes by itself, so the back key is meant for the screen below.</summary>
        public bool IsPassing;
    }

    /// <summary>Its rectangle is the room that the bubble has.</summary>
    [Field] private Canvas _rootCanvas = null!;

    /// <summary>The body, and in it what is measured.</summary>
    [Field] private RectTransform _pivot = null!, _layout = null!;

    [Field] private RectTransform? _arrowPivot;
    [Field] private Image? _arrow;
    [Field] private Sprite? _arrowUp, _arrowDown, _arrowLeft, _arrowRight;
    [Field] private LocalizationText? _textMessage, _textSubMessage, _textTagMessage;
    [Field] private ElementView? _icon;
    [Field] private ElementPanel? _elementPanel;
    [Field] private VerticalLayout[] _layoutGroups = [];

    private SafeCoroutine? _showRoutine;
    private bool _isObjectConnected, _isFollowingObject;

    /// <summary>The screen that it points at. It goes with it.</summary>
    private UIBase? _owner;

    public ViewData Data { get; private set; }

    public bool IsUsing { get; private set; }

    public void SetMessage(string? message) => Write(_textMessage, message);
    public void SetSubMessage(string? message) => WriteOrHide(_textSubMessage, message);
    public void SetTagMessage(string? message) => WriteOrHide(_textTagMessage, message);

    /// <summary>Ends what the bubble is there for, also when nobody sees it because its object is hidden.</summary>
    public override SafeCoroutine? Hide(Action? onEnd = null)
    {
        if (_showRoutine is { IsWaiting: true } && !_isFollowingObject) // Nobody has seen it yet, and nobody should now.
        {
            HideImmediately();
            onEnd.SafeInvoke();
            return null;
        }
        var way = base.Hide(onEnd);
        if (_isFollowingObject || !_isObjectConnected) return way;
        _isObjectConnected = false;
        if (State == StateType.Hidden) Free();
        onEnd.SafeInvoke(); // It was on its way already, or gone.
        return way;
    }

    /// <summary>The back key takes it before any screen. One that is tied to an object stays until that one goes.</summary>
    public bool OnBackKey()
    {
        if (State is not (StateType.Showing or StateType.Shown) || Data.ConnectedObject is not null || Data.IsPassing) return false;
        Hide();
        return true;
    }

    protected override void OnBeginShow()
    {
        base.OnBeginShow();
        IsUsing = true;
        UIManager.Instance.UnregisterBackKeyListener(this);
        UIManager.Instance.RegisterBackKeyListener(this);
    }

    protected override void OnBeginHide()
    {
        base.OnBeginHide();
        _cheerTime = 0f;
        UIManager.Instance.UnregisterBackKeyListener(this);
        if (_isFollowingObject) return;
        _isObjectConnected = false;
        _showRoutine?.Stop();
        _showRoutine = null;
    }

    protected override void OnEndHide()
    {
        base.OnEndHide();
        if (_isObjectConnected) Object.SetActive(true); // Waits for its object.
        else Free();
    }

    protected override void OnUpdate()
    {
        FollowTarget();
        if (ProcessCheer()) return;
        var hasScreen = _owner is null || (_owner.Exists() && _owner.IsActivated);
        if (!_isObjectConnected)
        {
            if (!hasScreen && State is StateType.Showing or StateType.Shown) Hide();
            return;
        }
        var isThere = hasScreen && Data.ConnectedObject.Exists() && Data.ConnectedObject.IsActive;
        if (isThere && State is StateType.Hiding or StateType.Hidden) Show();
        if (isThere || State is not (StateType.Showing or StateType.Shown)) return;
        _isFollowingObject = true;
        Hide();
        _isFollowingObject = false;
    }

    private void Free()
    {
        IsUsing = false;
        Object.SetActive(false);
    }

    private static void Write(LocalizationText? text, string? message)
    {
        if (text.Exists()) text.SetText(message);
    }

    private static void WriteOrHide(LocalizationText? text, string? message)
    {
        Write(text, message);
        if (text.Exists()) text.Object.SetActive(!string.IsNullOrEmpty(message));
    }
}
