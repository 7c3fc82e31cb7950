using Engine;

namespace HollowLantern;

/// <summary>Gives a list the game's wheel, and holds it still as long as everything in it can be seen.</summary>
[Requires(typeof(ScrollView))]
public sealed class ScrollRectConfigurator : Component
{
    private ScrollView _scrollRect = null!;
    private bool _doLock;

    private bool IsInteractable
    {
        get => _scrollRect is ScrollPanel list ? list.IsInteractable : _scrollRect.Enabled;
        set
        {
            if (_scrollRect is ScrollPanel list) list.IsInteractable = value;
            else _scrollRect.Enabled = value;
        }
    }

    protected override void OnCreate() => _scrollRect = Get<ScrollView>()!;

    protected override void OnEnable()
    {
        if (_scrollRect.IsVertical) _scrollRect.VerticalPosition = Math.Clamp(_scrollRect.VerticalPosition, 0f, 1f);
        if (_scrollRect.IsHorizontal) _scrollRect.HorizontalPosition = Math.Clamp(_scrollRect.HorizontalPosition, 0f, 1f);
        var sensitivity = UIManager.Instance.ScrollSensitivity;
        if (_scrollRect.WheelSensitivity != 0f && sensitivity != 0f) _scrollRect.WheelSensitivity = _scrollRect.IsHorizontal ? -sensitivity : sensitivity;
    }

    protected override void OnUpdate()
    {
        if (!_scrollRect.Exists() || !_scrollRect.Content.Exists()) return;
        var (view, content) = (_scrollRect.Rect!.Size, _scrollRect.Content.Size);
        var isLonger = (_scrollRect.IsVertical && view.Y < content.Y) || (_scrollRect.IsHorizontal && view.X < content.X);
        // A list that was filled meanwhile may have been led to one of its rows.
        if (_doLock && !isLonger && IsInteractable) Lock();
        _doLock = false;
        if (!isLonger) _doLock = IsInteractable;
        else if (!IsInteractable) IsInteractable = true;
    }

    private void Lock()
    {
        if (_scrollRect.IsVertical) _scrollRect.VerticalPosition = 1f;
        if (_scrollRect.IsHorizontal) _scrollRect.HorizontalPosition = 1f;
        _scrollRect.StopMovement();
        IsInteractable = false;
    }
}
