using Engine;

namespace HollowLantern;

/// <summary>Five little theatres, one for each challenge, in the order in which they open.</summary>
public sealed class EventWindow : LobbyWindow
{
    /// <summary>On while the player has exchange tickets: the way to what they buy.</summary>
    [Field] private ToggleComponent? _toggleChallengeTicketShop;

    public override UILobbyTop.DisplayCurrencyType DisplayCurrencyType => UILobbyTop.DisplayCurrencyType.ChallengeExTicket;

    public void OnClickChallengeTicketShop() => UIManager.Instance.OpenUI<UIShop>("UI/Shop", "UIShop_Challenge_Exchange");

    protected override void Listen(UserData save, Game game, bool isOn)
    {
        save.OnChallengeTicketChanged -= OnTicketChanged;
        save.OnChallengeExTicketChanged -= OnExTicketChanged;
        if (!isOn) return;
        save.OnChallengeTicketChanged += OnTicketChanged;
        save.OnChallengeExTicketChanged += OnExTicketChanged;
    }

    protected override void Refresh(Game? game)
    {
        base.Refresh(game);
        E.SetToggle(_toggleChallengeTicketShop, UserData.Data.ChallengeExTicket > 0);
    }

    private void OnExTicketChanged() => Refresh(Game);
    private void OnTicketChanged(MasterChallengeModeType type) => Refresh(Game);
}
