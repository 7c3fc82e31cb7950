namespace Engine;

/// <summary>Reacts to a click, if it accepts input at that moment.</summary>
public class Button : Selectable, IPointerClick
{
    public event Action? Clicked;

    public virtual void OnPointerClick(PointerEvent pointer) => Click();

    /// <summary>Does what a click of the player does.</summary>
    public void Click()
    {
        if (IsLive && AcceptsInput) Clicked.Raise(App.Log);
    }
}
