/*
 * Shows how many science points are made in what time, with a gauge for the running period and a
 * product to watch for more. Refresh moves the event handlers to the new game and draws once.
 * After that the events only set _isChanged, and OnUpdate draws the text and the product at most
 * once a frame, however many events came. The gauge is fed straight from GameData in OnUpdate.
 */
using Engine;

namespace HollowLantern;

/// <summary>The still that makes science points: how much in what time, how far it is, and a play that pays for some time at once.</summary>
public sealed class ProductionPanel : GameContentsUI
{
    /// <summary>With shorter periods nobody sees a gauge run.</summary>
    private const double Fast = 1.0;

    [Field] private LocalizationText? _textProduce;
    [Field] private Gauge? _gaugeProduce;
    /// <summary>
    /// On for periods of one second or less; the gauge gets no new values meanwhile.
    /// </summary>
    [Field] private ToggleComponent? _toggleFastProduction;
    [Field] private ProductView? _adsProduct;

    private UserData? _save;
    private bool _isChanged;

    protected override void Refresh(Game? game)
    {
        // Detaches before base.Refresh replaces Game. OnPurchased belongs to the class and not to
        // the save, so a handler left there would outlive the change of game.
        if (_save is not null)
        {
            _save.OnScienceRankChanged -= OnChanged;
            _save.OnSciencePointProductionLevelChanged -= OnChanged;
            MonetizationManager.OnPurchased -= OnPurchased;
            Game!.OnUpgradeStatusChanged -= OnUpgradeStatusChanged;
        }
        _save = null;
        base.Refresh(game);
        if (GameData is null) return;
        _save = UserData.Data;
        _save.OnScienceRankChanged += OnChanged;
        _save.OnSciencePointProductionLevelChanged += OnChanged;
        MonetizationManager.OnPurchased += OnPurchased;
        Game!.OnUpgradeStatusChanged += OnUpgradeStatusChanged;
        Show();
    }

    protected override void OnUpdate()
    {
        if (GameData is null) return;
        if (_isChanged) Show();
        var period = PeriodOf(Game!);
        E.SetToggle(_toggleFastProduction, period <= Fast);
        // The progress is in seconds, on a scale from 0 to the period: 0.6 of 2.4 seconds fills a
        // quarter.
        if (period > Fast) E.SetGauge(_gaugeProduce, (float)GameData.SciencePointProduction, 0f, (float)period);
    }

    /// <summary>
    /// Reckoned from the science rank with bonuses, so a change of the upgrade status can alter the
    /// period without a rank-up.
    /// </summary>
    private static double PeriodOf(Game game)
    {
        Expression.SciencePointProductionDuration(game.GameData.GetScienceRank(game.UpgradeStatus), out var seconds);
        return seconds;
    }

    private void Show()
    {
        // Cleared first, so that a change reported while drawing is kept for the next frame.
        _isChanged = false;
        var game = Game!;
        // Amount and period are read inside the function, so each time the text is made it has the
        // current values.
        E.SetLocalizeFunction(_textProduce, () => Describe(game.UpgradeStatus.Get(MasterUpgradeType.SciencePoint, 0), PeriodOf(game)));
        // What it pays is reckoned by today's production.
        UserData.Data.Shop.SetSciencePointCustomProduct(game);
        if (_adsProduct.Exists()) _adsProduct.Set(M.ShopId_Science, 0, UserData.Data.Shop.GetCustomProduct(M.ShopId_Science, 0));
    }

    /// <summary>"12.4K/1.43 s (8.68K / s)".</summary>
    private static string Describe(LargeNumber amount, double period)
    {
        // Keeps three digits that count down to 0.001: 12.34 becomes 12.3, 1.428 becomes 1.43 and
        // 0.01234 becomes 0.0123.
        var seconds = period.ToString(period >= 10 ? "0.0" : period >= 1 ? "0.00" : period >= 0.1 ? "0.000" : period >= 0.01 ? "0.0000" : "0.00000");
        return $"{amount.Display(true)}/{Localization.SafeFormat("seconds_str", seconds)} ({Localization.SafeFormat("per_second_str", (amount * (1.0 / period)).Display(true))})";
    }

    /// <summary>
    /// With |= an event for other game data can't wipe out a change that still waits to be drawn.
    /// </summary>
    private void OnChanged(UserData.IReadOnlyGameData data) => _isChanged |= data == GameData;
    private void OnPurchased() => _isChanged = true;
    private void OnUpgradeStatusChanged(UpgradeStatus status, UpgradeStatus withoutTemporary) => _isChanged = true;
}
