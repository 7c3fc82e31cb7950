namespace Engine;

/// <summary>Makes the links of the text on its object react to taps. Without it a text lets taps on to what lies around it.</summary>
public sealed class TextLinks : Component, IPointerClick
{
    /// <summary>Carries the link's address.</summary>
    public event Action<string>? Clicked;

    public void OnPointerClick(PointerEvent pointer)
    {
        if (Get<Text>() is { } text && text.LinkAt(pointer.PositionIn(text.Transform)) is { } address) Clicked?.Invoke(address);
    }
}
