namespace Engine;

/// <summary>Makes the links of the text on its object react to taps. Without it a text lets taps on to what lies around it.</summary>
public sealed class TextLinks : Component, IPointerClick
{
    [Field(Name = "click")] private WiredEvent<string> _wiredClick;

    /// <summary>Carries the link's address.</summary>
    public event Action<string>? Clicked;

    public void OnPointerClick(PointerEvent pointer)
    {
        if (Get<Text>() is not { } text || text.LinkAt(pointer.PositionIn(text.Transform)) is not { } address) return;
        _wiredClick.Invoke(address);
        Clicked.Raise(address, App.Log);
    }
}
