using Engine;

namespace HollowLantern;

/// <summary>How a duel ended and what it has brought. It begins again by itself while the player wants that and has tickets.</summary>
public abstract class UIDuelGameResult : UIPopup
{
    private const float AutoPlayDelay = 5f;

    [Field] private ToggleComponent? _toggleCleared, _toggleAutoPlay, _toggleNoTicket;
    [Field] private LocalizationText? _textStage, _textFailedReason;
    [Field] private ElementPanel? _rewards;
    [Field] private Gauge? _gaugeAutoPlay;

    /// <summary>On when nothing was found.</summary>
    [Field] private ToggleComponent? _toggleEmpty;

    /// <summary>Who has fought, on the stage: one of the two.</summary>
    [Field] private List<BeastPicture> _beasts = [];
    [Field] private List<IconLoader> _weapons = [];

    private float _autoPlayTimer;
    private long _ticketCount;

    protected abstract long AutoPlayState { get; }
    protected abstract ChallengeEntry Entry { get; }

    protected void Show(int stage, DuelGame.ResultType result, List<ElementInfo> loot)
    {
        E.SetToggle(_toggleCleared, result == DuelGame.ResultType.Cleared);
        E.SetTextKey(_textStage, "stage_n", stage);
        if (result != DuelGame.ResultType.Cleared) E.SetTextKey(_textFailedReason, $"challenge_chaos_{result.ToString().ToLowerInvariant()}");
        for (var i = 0; i < _beasts.Count; i++) _beasts[i].Show(Deck.DivineBeasts.Places._SafeGet(i));
        for (var i = 0; i < _weapons.Count; i++) _weapons[i].Load(Deck.Weapons.Places._SafeGet(i) is > 0 and var weapon ? Deck.Weapons.InfoOf(weapon).ToElementId() : default);
        E.SetToggle(_toggleEmpty, loot.Count == 0);
        UIDuelGame.ShowLoot(_rewards, loot);
        _autoPlayTimer = UserData.Data.GetNumberStateValue(AutoPlayState) >= 1 ? AutoPlayDelay : 0f;
        _ticketCount = UserData.Data.GetChallengeTicket(Entry.Type);
        E.SetToggle(_toggleAutoPlay, _autoPlayTimer > 0f);
        E.SetToggle(_toggleNoTicket, _ticketCount == 0);
        E.SetGauge(_gaugeAutoPlay, 1f);
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (IsTransitioning || _autoPlayTimer <= 0f || _ticketCount < 1) return;
        _autoPlayTimer -= App.Clock.DeltaOf(TimeMode.Unscaled);
        E.SetGauge(_gaugeAutoPlay, Math.Max(_autoPlayTimer, 0f) / AutoPlayDelay);
        if (_autoPlayTimer > 0f) return;
        Entry.Repeat();
        Close();
    }
}
