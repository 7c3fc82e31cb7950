using Engine;

namespace HollowLantern;

/// <summary>
/// A gauge for what takes very long: it shows a small part of the way at first, and a larger one whenever that is full.
/// What was gathered is poured into a glass ten times as large.
/// </summary>
public sealed class GrowingGauge : UIComponent
{
    private static readonly string[] Scales = ["/0.0001%", "/0.001%", "/0.01%", "/0.1%", "/1%", "/10%", "/100%"];

    [Field] private LocalizationText? _textProgress, _textProgressShort, _textTargetPercent;
    [Field] private Gauge? _gaugeProgress, _gaugeProgressShort;

    /// <summary>A larger glass has come.</summary>
    [Field] private WiredEvent _onPoured;

    private (double Current, double Target) _shown = (-1.0, -1.0);
    private int _scale = -1;

    public void Set(double current, double target)
    {
        if (_shown == (current, target)) return;
        var isNew = _shown.Target != target;
        _shown = (current, target);
        var (ratio, scale, value) = Measure(current, target);
        E.SetText(_textProgress, $"{(long)current:N0} ({ratio * 100.0:F6}%)");
        E.SetText(_textProgressShort, $"{ratio * 100.0:F6}%");
        E.SetGauge(_gaugeProgress, value);
        E.SetGauge(_gaugeProgressShort, value);
        if (scale == _scale) return;
        E.SetText(_textTargetPercent, Scales[scale]);
        if (scale > _scale && _scale >= 0 && !isNew) _onPoured.Invoke();
        _scale = scale;
    }

    /// <summary>Where it stands, on which of the scales, and how full that one is.</summary>
    public static (double Ratio, int Scale, float Value) Measure(double current, double target)
    {
        var ratio = target > 0.0 ? Math.Min(current / target, 1.0) : 1.0;
        var (scale, factor, limit) = (0, 1_000_000.0, 0.000001);
        while (scale < Scales.Length - 1 && ratio >= limit) (scale, factor, limit) = (scale + 1, factor / 10.0, Limits[scale + 1]);
        return (ratio, scale, (float)(ratio * factor));
    }

    private static readonly double[] Limits = [0.000001, 0.00001, 0.0001, 0.001, 0.01, 0.1, 1.0];
}
