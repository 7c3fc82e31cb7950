using Engine;

namespace HollowLantern;

/// <summary>
/// Shows an amount on its way to one that may be many times a thousand larger: it fills once for each thousand, and a
/// sign tells how many are still to come.
/// </summary>
public sealed class LevelingGauge : UIComponent
{
    [Field] private Gauge? _gauge;
    [Field] private Graphic? _graphic;
    [Field] private LevelingColorData? _colorData;
    [Field] private LocalizationText? _textLevel;

    private LargeNumber _value, _target;
    private int _level = int.MinValue;

    [NotField]
    public LargeNumber Value
    {
        get => _value;
        set
        {
            if (value != _value) Set(value, _target);
        }
    }

    [NotField]
    public LargeNumber Target
    {
        get => _target;
        set
        {
            if (value != _target) Set(_value, value);
        }
    }

    public void Set(LargeNumber current, LargeNumber target)
    {
        (_value, _target) = (current, target);
        var unit = new LargeNumber(1.0, _value.Magnitude + 1);
        var level = _target.Magnitude - unit.Magnitude + (_target.Coefficient == 1.0 ? 0 : 1);
        if (level <= 0) (unit, level) = (_target, 0);
        if (_gauge.Exists()) _gauge.Value = unit.IsZero ? 1f : Math.Min(1f, (_value / unit).ToFloat());

        if (level == _level) return;
        _level = level;
        if (_graphic.Exists() && _colorData is { Colors: { Length: > 0 } colors }) _graphic.Color = colors[level % colors.Length];
        if (_textLevel.Exists()) _textLevel.SetText(C.UseScientificNotation ? $"+^{3 * level}" : $"+{level}");
    }
}
