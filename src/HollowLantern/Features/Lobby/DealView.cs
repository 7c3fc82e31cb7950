using Engine;

namespace HollowLantern;

/// <summary>One weapon's share of the damage. Its colour tells whether it does more or less than an even share.</summary>
public sealed class DealView : UIComponent
{
    /// <summary>From nothing over an even share, in its middle, to far more.</summary>
    [Field] private Gradient _gradient = new();
    [Field] private List<Graphic?> _graphic = [];
    [Field] private Gauge? _gaugeDeal;
    [Field] private AnimatingLabel? _textDeal;
    [Field] private ToggleComponent? _toggleEmpty;
    [Field] private IconLoader? _icon;

    /// <param name="count">How many weapons have done damage.</param>
    public void Set(int weapon, LargeNumber deal, LargeNumber totalDeal, int count)
    {
        var share = totalDeal > LargeNumber.Zero ? (deal / totalDeal).ToFloat() : 0f;
        var color = _gradient.Evaluate(ColorPosition(share, totalDeal > LargeNumber.Zero ? count : 0));
        foreach (var graphic in _graphic)
            if (graphic.Exists()) graphic.Color = color;
        E.SetGauge(_gaugeDeal, share);
        if (_textDeal.Exists()) _textDeal.Set(deal, false);
        E.LoadIcon(_icon, new ElementId { Type = MasterElementType.Weapon, Id = weapon });
        E.SetToggle(_toggleEmpty, false);
    }

    public void SetEmpty() => E.SetToggle(_toggleEmpty, true);

    /// <summary>0.5 is an even share; the more weapons there are, the more it takes to reach 1.</summary>
    public static float ColorPosition(float share, int count)
    {
        if (count < 2) return 0.5f;
        var fair = 1f / count;
        if (share < fair) return share / fair * 0.5f;
        var range = fair * MathF.Sqrt(2f * count) - fair;
        return range > 0f ? (share - fair) / range * 0.5f + 0.5f : 1f;
    }

    protected override void OnEnable()
    {
        if (_textDeal.Exists()) _textDeal.Set(LargeNumber.Zero, true);
    }
}
