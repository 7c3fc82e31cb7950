using Engine;

namespace QuenAsset;

/// <summary>A view that shows one thing after the other, as lists and pagers keep them.</summary>
public abstract class RecycledComponent : UIComponent
{
    private CanvasGroup? _canvasGroup;
    private bool _isInit, _isSet;

    /// <summary>Whether it is shown.</summary>
    public bool IsEnabled { get; private set; }

    /// <summary>What it shows; -1 while it is free.</summary>
    public int Index { get; protected set; } = -1;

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

    private void Init()
    {
        if (_isInit) return;
        _isInit = true;
        _canvasGroup = Get<CanvasGroup>();
    }
}
