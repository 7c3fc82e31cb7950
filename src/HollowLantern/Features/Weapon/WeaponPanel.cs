namespace HollowLantern;

/// <summary>The weapons that the player owns and can buy, and above them the slots that they fire from.</summary>
public sealed class WeaponPanel : GameContentsUI
{
    public void ClearSelection() { }
    public void OnClickQuickDown() { }
    public void OnClickQuickUp() { }
}
