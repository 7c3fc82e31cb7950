namespace HollowLantern;

/// <summary>The fields that the battle can move to, and the beasts that live there.</summary>
public sealed class FieldPanel : GameContentsUI
{
    public void SetSelectedId(int id, bool isImmediately) { }
    public void OnClickQuickDown() { }
    public void OnClickQuickUp() { }
}
