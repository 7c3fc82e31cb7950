using System.Numerics;
using Engine;

namespace QuenAsset;

/// <summary>Shows a value within a range. A kind of gauge only says how the value is drawn.</summary>
public abstract partial class Gauge : Component
{
    [Field] private MinMaxFloat _range = new(0f, 1f);
    [Field] private float _value;

    /// <summary>Draws as soon as it is there, not only when it is first set.</summary>
    [Field] private bool _refreshOnAwake = true;

    /// <summary>May lie outside the range. Setting what it is already draws nothing.</summary>
    public float Value { get => _value; set => Set(value, _range); }

    public MinMaxFloat Range { get => _range; set => Set(_value, value); }

    /// <summary>Where the value lies in the range, not clamped; 1 in a range of one number.</summary>
    public float Ratio { get => _range.Ratio(_value); set => Value = _range.Value(value); }

    /// <summary>Draws in any case.</summary>
    public void SetValue(float value) => Set(value, _range, isRefreshAlways: true);

    /// <summary>Draws in any case.</summary>
    public void SetRange(MinMaxFloat range) => Set(_value, range, isRefreshAlways: true);

    /// <summary>Draws when something differs, or always.</summary>
    public void Set(float value, MinMaxFloat range, bool isRefreshAlways = false)
    {
        if (value == _value && range == _range && !isRefreshAlways) return;
        var shown = ShownRatio;
        (_value, _range) = (value, range);
        Glide(shown);
        Refresh();
    }

    /// <summary>Draws in any case. The ends may stand the other way round, for a gauge that empties.</summary>
    public void Set(float value, float min, float max) => Set(value, new MinMaxFloat { Min = min, Max = max }, isRefreshAlways: true);

    /// <summary>Draws <see cref="ShownRatio"/>.</summary>
    protected abstract void Refresh();

    protected override void OnCreate()
    {
        if (_refreshOnAwake) Refresh();
    }

    /// <summary>The ratio for what can't be more than full or less than empty.</summary>
    protected float ClampedRatio => Math.Clamp(ShownRatio, 0f, 1f);

    /// <summary>Takes each axis that is on to a ratio of its range; the others stay where they are.</summary>
    protected static Vector2 Along(ToggleValue<MinMaxFloat> x, ToggleValue<MinMaxFloat> y, float ratio, Vector2 current) =>
        new(x.IsEnabled ? x.Value.Value(ratio) : current.X, y.IsEnabled ? y.Value.Value(ratio) : current.Y);
}
