using Engine;

namespace HollowLantern;

/// <summary>
/// The stall of a game: what a play costs, what the save remembers of the game, and the bonus for many plays. A game says how it is
/// played when a play was bought, decides and grants at once, and shows it by <see cref="FestivalPanel.Play"/>.
/// </summary>
public abstract class MiniGamePanel : FestivalPanel
{
    /// <summary>The festival that keeps its record.</summary>
    [Field] private string _eventId = null!;

    /// <summary>So many points of the game earn the bonus; 0 for none.</summary>
    [Field] private int _bonusRewardStack;
    [Field] private string _bonusRewardId = "";

    [Field] private ProductView _product = null!;
    [Field] private ToggleComponent? _toggleBonus;

    /// <summary>On while plays wait that were bought: the game's own keys stand in the place of the key that buys one.</summary>
    [Field] private ToggleComponent? _togglePlay;
    [Field] private ElementView? _bonusReward;
    [Field] private LocalizationText? _textBonusStack;
    [Field] private Gauge? _gaugeBonusStack;

    private bool _isInit;

    /// <summary>What buys a play.</summary>
    protected ProductView Product => _product;

    protected int BonusRewardStack => _bonusRewardStack;
    protected string BonusRewardId => _bonusRewardId;

    /// <summary>What the save keeps of the festival now. Ask each time: another save may have been loaded, or the festival has begun anew.</summary>
    protected UserEvent.MainEvent Festival => UserData.Data.Event.GetOrCreateMainEvent(_eventId);

    /// <summary>For the key: buys a play, without a question.</summary>
    public void OnClickPlay()
    {
        if (!IsPlaying) _product.BuyWithoutQuestion();
    }

    /// <summary>A play was paid.</summary>
    protected abstract void OnBought();

    /// <summary>Once, before anything else.</summary>
    protected virtual void OnInit() { }

    protected void RefreshBonus(int stack)
    {
        E.SetText(_textBonusStack, $"{stack}/{_bonusRewardStack}");
        E.SetGauge(_gaugeBonusStack, stack, new MinMaxFloat(0f, _bonusRewardStack));
    }

    /// <summary>Forced: a product that looks at its shop shows itself again.</summary>
    protected void RefreshPlays(int plays) => E.SetToggleForced(_togglePlay, plays > 0);

    protected override void OnEnable()
    {
        Init();
        MainManager.Instance.OnMainEventChanged += OnMainEventChanged;
        Refresh();
    }

    protected override void OnDisable() => MainManager.Instance.OnMainEventChanged -= OnMainEventChanged;

    private void Init()
    {
        if (_isInit) return;
        _isInit = true;
        _product.SkipRewardUI = true;
        _product.OnPurchaseSucceeded += (_, _) => OnBought();
        RewardData? bonus = null;
        var hasBonus = _bonusRewardStack > 0 && MonetizationManager.TryGetRewardData(_bonusRewardId, out bonus);
        E.SetToggle(_toggleBonus, hasBonus);
        if (hasBonus) E.SetInfo(_bonusReward, bonus!.Element);
        OnInit();
    }

    private void OnMainEventChanged()
    {
        if (!IsPlaying) Refresh();
    }
}
