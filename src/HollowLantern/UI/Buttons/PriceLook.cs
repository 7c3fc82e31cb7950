using Engine;

namespace HollowLantern;

/// <summary>
/// On while the player can pay. Off it greys the key and reddens the price on it; the key still takes taps, since those tell
/// what is missing.
/// </summary>
public sealed class PriceLook : ToggleComponent
{
    [Field] private ControlLook? _look;
    [Field] private Text? _price;
    [Field] private Color _dearColor;

    private (LetterStyle? Style, Color Color)? _plain;

    protected override void Refresh()
    {
        base.Refresh();
        if (_look.Exists()) _look.LooksOff = !IsOn;
        if (!_price.Exists()) return;
        _plain ??= (_price.Style, _price.Color);
        (_price.Style, _price.Color) = IsOn ? _plain.Value : (null, _dearColor);
    }
}
