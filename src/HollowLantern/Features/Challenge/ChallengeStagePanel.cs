using Engine;

namespace HollowLantern;

/// <summary>The theatre of a challenge that is won stage by stage with a deck of three.</summary>
public abstract class ChallengeStagePanel : GameContentsUI
{
    [Field] private LocalizationText? _textStage, _textPlayerHp, _textPlayerAtk;
    [Field] private ToggleComponent? _toggleStageDown, _toggleStageUp, _toggleAutoPlay;

    /// <summary>The key to the tickets calls while there is none.</summary>
    [Field] private ToggleComponent? _toggleNoTicket;

    private UserData? _data;

    protected abstract ChallengeEntry Entry { get; }
    protected abstract string TicketShop { get; }
    protected abstract long AutoPlayState { get; }
    protected abstract int SelectedStage { get; set; }
    protected abstract int UnlockedStage { get; }

    public void OnClickStart() => Entry.Start();
    public void OnClickTicketShop() => UIManager.Instance.OpenUI<UIShop>("UI/Shop", TicketShop);

    /// <summary>A stage that isn't open yet can't be chosen: winning it would open all before it.</summary>
    public void OnClickStageChange(int amount) => SelectedStage = Math.Clamp(SelectedStage + amount, 1, Math.Max(1, UnlockedStage));

    public abstract void OnClickStage();

    public void OnClickAutoPlay()
    {
        UserData.Data.SetNumberState(AutoPlayState, UserData.Data.GetNumberStateValue(AutoPlayState) < 1 ? 1 : 0);
        Refresh(Game);
    }

    protected abstract void Listen(UserData data, Action onChange, bool isOn);

    /// <summary>Shows the deck, and tells how strong the player is with it.</summary>
    protected abstract void ShowDeck(Game game, out LargeNumber hp, out LargeNumber atk);

    protected override void Refresh(Game? game)
    {
        if (_data is { } before)
        {
            Listen(before, OnChanged, isOn: false);
            before.OnChallengeTicketChanged -= OnTicketChanged;
            if (Game is { } old) old.OnUpgradeStatusChanged -= OnUpgradeStatusChanged;
            _data = null;
        }
        base.Refresh(game);
        if (game is not { IsClosed: false }) return;

        E.SetTextKey(_textStage, "stage_n", SelectedStage);
        E.SetToggle(_toggleStageDown, SelectedStage > 1);
        E.SetToggle(_toggleStageUp, SelectedStage < UnlockedStage);
        E.SetToggle(_toggleAutoPlay, UserData.Data.GetNumberStateValue(AutoPlayState) > 0);
        E.SetToggle(_toggleNoTicket, UserData.Data.GetChallengeTicket(Entry.Type) < 1);
        ShowDeck(game, out var hp, out var atk);
        E.SetText(_textPlayerHp, hp.Display());
        E.SetText(_textPlayerAtk, atk.Display());

        _data = UserData.Data;
        Listen(_data, OnChanged, isOn: true);
        _data.OnChallengeTicketChanged += OnTicketChanged;
        game.OnUpgradeStatusChanged += OnUpgradeStatusChanged;
    }

    private void OnChanged() => Refresh(Game);
    private void OnUpgradeStatusChanged(UpgradeStatus status, UpgradeStatus lasting) => Refresh(Game);

    private void OnTicketChanged(MasterChallengeModeType type)
    {
        if (type == Entry.Type) Refresh(Game);
    }
}
