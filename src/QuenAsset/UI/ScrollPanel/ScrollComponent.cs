using Engine;

namespace QuenAsset;

/// <summary>
/// The view of an item in a <see cref="ScrollPanel"/>, which shows one after the other. It is filled again whenever the
/// list moves, so that should cost little.
/// </summary>
public abstract class ScrollComponent : UIComponent, IPoolable
{
    private CanvasGroup? _canvasGroup;
    private bool _isInit, _isSet, _isUsing;

    /// <summary>Whether it is shown.</summary>
    public bool IsEnabled { get; private set; }

    /// <summary>The first index that it shows; -1 while it is free.</summary>
    public int Index { get; private set; } = -1;

    public virtual bool IsUsing => _isUsing;

    /// <summary>Of what it is a copy.</summary>
    internal ScrollComponent? Template { get; set; }

    /// <summary>Shows a piece of data, or nothing when it is null or empty.</summary>
    public abstract void SetData(object? raw);

    public void SetIndex(int index) => Index = index;

    /// <summary>
    /// Shows or hides it: with a canvas group by that, which costs less for large views, else by its object's switch. A
    /// view that listens to events takes them up and leaves them here.
    /// </summary>
    public virtual void SetActive(bool isEnabled)
    {
        if (_isSet && IsEnabled == isEnabled) return;
        Init();
        (_isSet, IsEnabled) = (true, isEnabled);
        if (_canvasGroup.Exists())
        {
            _canvasGroup.Alpha = isEnabled ? 1f : 0f;
            _canvasGroup.IsInteractable = _canvasGroup.BlocksRaycasts = isEnabled;
            Object.SetActive(true);
        }
        else Object.SetActive(isEnabled);
    }

    protected override void OnCreate() => Init();

    internal void SetUsing(bool isUsing) => _isUsing = isUsing;

    private void Init()
    {
        if (_isInit) return;
        _isInit = true;
        _canvasGroup = Get<CanvasGroup>();
    }
}
