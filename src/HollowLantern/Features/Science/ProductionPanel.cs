using Engine;

namespace HollowLantern;

/// <summary>Something that makes points by itself: how many in what time, and how far it is.</summary>
public abstract class ProductionPanel : GameContentsUI
{
    /// <summary>With shorter periods nobody sees a gauge run.</summary>
    private const double Fast = 1.0;

    [Field] private LocalizationText? _textProduce;
    [Field] private Gauge? _gaugeProduce;
    [Field] private ToggleComponent? _toggleFastProduction;

    private UserData? _save;
    private bool _isChanged;

    protected abstract MasterUpgradeType Points { get; }
    protected abstract double PeriodOf(Game game);

    /// <summary>Seconds of the running period.</summary>
    protected abstract double PassedOf(UserData.IReadOnlyGameData data);

    /// <summary>Puts the handlers on, or takes them off.</summary>
    protected abstract void Listen(UserData save, bool isOn);

    protected override void Refresh(Game? game)
    {
        if (_save is not null)
        {
            Listen(_save, false);
            Game!.OnUpgradeStatusChanged -= OnUpgradeStatusChanged;
        }
        _save = null;
        base.Refresh(game);
        if (GameData is null) return;
        _save = UserData.Data;
        Listen(_save, true);
        Game!.OnUpgradeStatusChanged += OnUpgradeStatusChanged;
        Show(Game);
    }

    protected override void OnUpdate()
    {
        if (GameData is null) return;
        if (_isChanged) Show(Game!);
        var period = PeriodOf(Game!);
        E.SetToggle(_toggleFastProduction, period <= Fast);
        if (period > Fast) E.SetGauge(_gaugeProduce, (float)PassedOf(GameData), 0f, (float)period);
        Run(PassedOf(GameData), period);
    }

    /// <summary>For what moves with the production.</summary>
    protected virtual void Run(double passed, double period) { }

    protected virtual void Show(Game game)
    {
        _isChanged = false;
        E.SetLocalizeFunction(_textProduce, () => Describe(game.UpgradeStatus.Get(Points, 0), PeriodOf(game)));
    }

    protected void MarkChanged(UserData.IReadOnlyGameData data) => _isChanged |= data == GameData;
    protected void MarkChanged() => _isChanged = true;

    /// <summary>"12.4K/1.43 s (8.68K / s)".</summary>
    private static string Describe(LargeNumber amount, double period)
    {
        var seconds = period.ToString(period switch { >= 10 => "0.0", >= 1 => "0.00", >= 0.1 => "0.000", >= 0.01 => "0.0000", >= 0.001 => "0.00000", _ => "0.000000" });
        return $"{amount.Display(true)}/{Localization.SafeFormat("seconds_str", seconds)} ({Localization.SafeFormat("per_second_str", (amount * (1.0 / period)).Display(true))})";
    }

    private void OnUpgradeStatusChanged(UpgradeStatus status, UpgradeStatus withoutTemporary) => MarkChanged();
}
