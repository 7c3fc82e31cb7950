namespace Engine;

/// <summary>Reacts to a click, if it accepts input at that moment.</summary>
public class Button : Selectable, IPointerClick
{
    [Field(Name = "click")] private WiredEvent _wiredClick;

    public event Action? Clicked;

    /// <summary>Each click turns something over, and the second half of a double click doesn't turn it back.</summary>
    public bool IsSwitch { get; set; }

    /// <summary>What the template wired to the click.</summary>
    public WiredEvent WiredClick => _wiredClick;

    public virtual void OnPointerClick(PointerEvent pointer)
    {
        if (!IsSwitch || !App.Pointer.IsDoubleClick) Click();
    }

    /// <summary>Does what a click of the player does.</summary>
    public void Click()
    {
        if (!IsLive || !AcceptsInput) return;
        _wiredClick.Invoke();
        Clicked.Raise(App.Log);
    }
}
