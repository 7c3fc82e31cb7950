using Engine;

namespace HollowLantern;

/// <summary>Something that makes points by itself: how many in what time, and how far it is.</summary>
public abstract class ProductionPanel : MachineUI
{
    /// <summary>With shorter periods nobody sees a gauge run.</summary>
    private const double Fast = 1.0;

    [Field] private LocalizationText? _textProduce;
    [Field] private Gauge? _gaugeProduce;
    [Field] private ToggleComponent? _toggleFastProduction;

    /// <summary>A period is over, and there are new points. It isn't told of those too short to be seen.</summary>
    [Field] private WiredEvent _onProduced;

    private double _passed;

    protected abstract MasterUpgradeType Points { get; }
    protected abstract double PeriodOf(Game game);

    /// <summary>Seconds of the running period.</summary>
    protected abstract double PassedOf(UserData.IReadOnlyGameData data);

    protected override void Draw(Game game, UserData.IReadOnlyGameData data) =>
        E.SetLocalizeFunction(_textProduce, () => Describe(game.UpgradeStatus.Get(Points), PeriodOf(game)));

    protected override void DrawProgress(Game game, UserData.IReadOnlyGameData data)
    {
        var (passed, period) = (PassedOf(data), PeriodOf(game));
        E.SetToggle(_toggleFastProduction, period <= Fast);
        if (period > Fast)
        {
            E.SetGauge(_gaugeProduce, (float)passed, 0f, (float)period);
            if (passed < _passed) _onProduced.Invoke();
        }
        _passed = passed;
        Run(passed, period);
    }

    /// <summary>For what moves with the production.</summary>
    protected virtual void Run(double passed, double period) { }

    /// <summary>"12.4K/1.43 s (8.68K / s)".</summary>
    private static string Describe(LargeNumber amount, double period)
    {
        var seconds = period.ToString(period switch { >= 10 => "0.0", >= 1 => "0.00", >= 0.1 => "0.000", >= 0.01 => "0.0000", >= 0.001 => "0.00000", _ => "0.000000" });
        return $"{amount.Display(true)}/{Localization.SafeFormat("seconds_str", seconds)} ({Localization.SafeFormat("per_second_str", (amount * (1.0 / period)).Display(true))})";
    }
}
