using Engine;

namespace HollowLantern;

/// <summary>
/// A gauge for a way that takes days. As long as little of it is done, it is measured against a tenth of the way, a hundredth
/// and so on, so that it is always seen to grow. Each time it is full it is poured into the next larger glass.
/// </summary>
public sealed class MagnifyingGauge : UIComponent
{
    [Field] private Gauge? _gauge;

    /// <summary>"/10%": what a full gauge stands for.</summary>
    [Field] private LocalizationText? _textScale;

    /// <summary>The amount and its share of the target, and the share alone.</summary>
    [Field] private LocalizationText? _textProgress, _textPercent;

    /// <summary>How often it may be magnified tenfold.</summary>
    [Field] private int _zooms = 6;

    /// <summary>It has been poured over.</summary>
    [Field] private WiredEvent _onScaleChange;

    private LargeNumber _current = -1.0, _target = -1.0;
    private decimal _full = -1m;

    /// <summary>What a gauge shows of a share from 0 to 1, and how many percent it stands for when it is full.</summary>
    public static (double Shown, decimal Full) Magnify(double part, int zooms)
    {
        var (factor, full) = (1.0, 100m);
        for (; zooms > 0 && part * factor < 0.1; zooms--) (factor, full) = (factor * 10.0, full / 10m);
        return (part * factor, full);
    }

    public void Set(LargeNumber current, LargeNumber target)
    {
        if (current == _current && target == _target) return;
        var isSame = target == _target;
        (_current, _target) = (current, target);
        var part = target <= LargeNumber.Zero ? 1.0 : Math.Min((current / target).ToDouble(), 1.0);
        var (shown, full) = Magnify(part, _zooms);
        E.SetGauge(_gauge, (float)shown, 0f, 1f);
        E.SetText(_textProgress, $"{Whole(current)} ({part * 100.0:F6}%)");
        E.SetText(_textPercent, $"{part * 100.0:F6}%");
        if (full == _full) return;
        E.SetText(_textScale, $"/{full:0.######}%");
        if (isSame && full > _full) _onScaleChange.Invoke();
        _full = full;
    }

    private static string Whole(LargeNumber amount) => amount < 1e15 ? $"{Math.Floor(amount.ToDouble()):N0}" : amount.Display();
}
