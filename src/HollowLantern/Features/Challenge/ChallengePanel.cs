using Engine;

namespace HollowLantern;

/// <summary>The theatre of a challenge that keeps a record: how far the player came, and the key that begins a run.</summary>
public abstract class ChallengePanel : UIComponent
{
    /// <summary>On while there is no ticket: an offer of one stands where the key was.</summary>
    [Field] private ToggleComponent? _toggleProduct;

    private UserData _data = null!;

    protected abstract ChallengeEntry Entry { get; }

    public void OnClickStart() => Entry.Start();

    protected override void OnEnable()
    {
        base.OnEnable();
        _data = UserData.Data;
        _data.OnChallengeTicketChanged += OnTicketChanged;
        Refresh();
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        _data.OnChallengeTicketChanged -= OnTicketChanged;
    }

    protected virtual void Refresh() => E.SetToggle(_toggleProduct, UserData.Data.GetChallengeTicket(Entry.Type) < 1);

    private void OnTicketChanged(MasterChallengeModeType type)
    {
        if (type == Entry.Type) Refresh();
    }
}
