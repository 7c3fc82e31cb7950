namespace Engine;

/// <summary>A part of the interface that the player can use: knows whether it may react, and whether it is pressed.</summary>
public class Selectable : Component, IPointerDown, IPointerUp, IPointerEnter, IPointerExit
{
    private bool _isInteractable = true;

    /// <summary>The control's own switch; <see cref="AcceptsInput"/> also asks the groups above.</summary>
    public bool IsInteractable
    {
        get => _isInteractable;
        set
        {
            if (_isInteractable == value) return;
            _isInteractable = value;
            RaiseState();
        }
    }

    /// <summary>Its own switch is on, and that of every canvas group above.</summary>
    public bool AcceptsInput
    {
        get
        {
            if (!_isInteractable || !this.Exists()) return false;
            for (var at = Object; at is not null; at = at.Parent)
                if (at.Get<CanvasGroup>() is { Enabled: true } group)
                {
                    if (!group.IsInteractable) return false;
                    if (group.IgnoresParents) break;
                }
            return true;
        }
    }

    public bool IsPressed { get; private set; }

    /// <summary>The mouse is over it.</summary>
    public bool IsHovered { get; private set; }

    /// <summary>Raised when it was pressed, hovered, switched or written in, for whatever shows it.</summary>
    public event Action? StateChanged;

    public virtual void OnPointerDown(PointerEvent pointer) => Change(isPressed: AcceptsInput, IsHovered);
    public virtual void OnPointerUp(PointerEvent pointer) => Change(isPressed: false, IsHovered);
    public virtual void OnPointerEnter(PointerEvent pointer) => Change(IsPressed, isHovered: true);
    public virtual void OnPointerExit(PointerEvent pointer) => Change(IsPressed, isHovered: false);

    protected override void OnDisable() => Change(isPressed: false, isHovered: false);

    private void Change(bool isPressed, bool isHovered)
    {
        if (isPressed == IsPressed && isHovered == IsHovered) return;
        (IsPressed, IsHovered) = (isPressed, isHovered);
        RaiseState();
    }

    private protected void RaiseState()
    {
        if (Object is not null) StateChanged.Raise(App.Log);
    }
}
