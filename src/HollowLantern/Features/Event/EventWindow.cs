namespace HollowLantern;

/// <summary>The festivals and challenges, a tab of the lobby.</summary>
public sealed class EventWindow : LobbyWindow
{
    public override UILobbyTop.DisplayCurrencyType DisplayCurrencyType => UILobbyTop.DisplayCurrencyType.ChallengeExTicket;
}
