namespace HollowLantern;

/// <summary>What souls are spent on: the altar, and two ladders for the weapons.</summary>
public sealed class SoulMenuPanel : AltarMenuPanel
{
    protected override void OnEnable()
    {
        base.OnEnable();
        SetDisplayCurrency(UILobbyTop.DisplayCurrencyType.Soul);
    }
}
