namespace HollowLantern;

/// <summary>The cards, a tab of the lobby.</summary>
public sealed class CardWindow : LobbyWindow
{
    public override UILobbyTop.DisplayCurrencyType DisplayCurrencyType => UILobbyTop.DisplayCurrencyType.SpellBook;
}
