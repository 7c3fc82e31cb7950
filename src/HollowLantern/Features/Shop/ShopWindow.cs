namespace HollowLantern;

/// <summary>The shop, a tab of the lobby.</summary>
public sealed class ShopWindow : LobbyWindow
{
    public override UILobbyTop.DisplayCurrencyType DisplayCurrencyType => UILobbyTop.DisplayCurrencyType.Mileage;
}
