namespace HollowLantern;

/// <summary>All research, tier by tier.</summary>
public sealed class ResearchPanel : GameContentsUI
{
    public void OnClickQuickDown() { }
    public void OnClickQuickUp() { }
}
