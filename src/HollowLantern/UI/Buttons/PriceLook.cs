using Engine;

namespace HollowLantern;

/// <summary>
/// Greys a key while it is on, and reddens the price on it: the player can't pay. The key still takes taps, since those
/// tell what is missing.
/// </summary>
public sealed class PriceLook : ToggleComponent
{
    [Field] private ControlLook? _look;
    [Field] private Text? _price;
    [Field] private Color _dearColor;

    /// <summary>On means that the player can pay.</summary>
    [Field] private bool _isReversed;

    private (LetterStyle? Style, Color Color)? _plain;

    protected override void Refresh()
    {
        base.Refresh();
        var isDear = IsOn != _isReversed;
        if (_look.Exists()) _look.LooksOff = isDear;
        if (!_price.Exists()) return;
        _plain ??= (_price.Style, _price.Color);
        (_price.Style, _price.Color) = isDear ? (null, _dearColor) : _plain.Value;
    }
}
