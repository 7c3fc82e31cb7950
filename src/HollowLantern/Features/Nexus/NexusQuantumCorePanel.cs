using Engine;

namespace HollowLantern;

/// <summary>The core makes quantum points. A spark runs around it once in each period, and the core beats when it arrives.</summary>
public sealed class NexusQuantumCorePanel : ProductionPanel
{
    /// <summary>So many laps a second are the most that an eye follows.</summary>
    private const double FastestLap = 1.6;

    [Field] private Image _way = null!;
    [Field] private RectTransform _spark = null!;
    [Field] private float _radius = 146f;
    [Field] private FxPlayer? _fxBeat;

    private double _lap;

    protected override MasterUpgradeType Points => MasterUpgradeType.QuantumPoint;

    protected override double PeriodOf(Game game)
    {
        Expression.QuantumPointProductionDuration(game.GameData.GetQuantumRank(game.UpgradeStatus), game.UpgradeStatus, out var seconds);
        return seconds;
    }

    protected override double PassedOf(UserData.IReadOnlyGameData data) => data.QuantumPointProduction;

    protected override void Listen(UserData save, Game game, bool isOn)
    {
        base.Listen(save, game, isOn);
        save.OnQuantumRankChanged -= MarkChanged;
        save.OnQuantumRankProductionLevelChanged -= MarkChanged;
        if (!isOn) return;
        save.OnQuantumRankChanged += MarkChanged;
        save.OnQuantumRankProductionLevelChanged += MarkChanged;
    }

    protected override void Run(double passed, double period)
    {
        var isFast = period * FastestLap < 1.0;
        var before = _lap;
        _lap = isFast ? (_lap + App.Clock.UnscaledDelta * FastestLap) % 1.0 : Math.Clamp(passed / period, 0.0, 1.0);
        _way.FillAmount = (float)_lap;
        var (sine, cosine) = Math.SinCos(_lap * Math.Tau);
        _spark.AnchoredPosition = new((float)sine * _radius, (float)cosine * _radius);
        if (_lap < before && _fxBeat.Exists()) _fxBeat.Play();
    }
}

/// <summary>Quantum points and science points each raise the production in their own way.</summary>
public sealed class QuantumLineView : ProductionLineView
{
    protected override Line LineOf(Game game, MasterElementType money)
    {
        var (data, s) = (game.GameData, M.Data.NexusSetting);
        return money == MasterElementType.SciencePoint
            ? new(data.QuantumPointProductionScienceLevel, s.PointUpgradeScience, Expression.QuantumPointProductionScienceUpgradeCost, game.QuantumPointProductionScienceUpgrade)
            : new(data.QuantumPointProductionQuantumLevel, s.PointUpgrade, Expression.QuantumPointProductionQuantumUpgradeCost, game.QuantumPointProductionQuantumUpgrade);
    }
}
