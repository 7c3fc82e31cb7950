using Engine;

namespace QuenAsset;

/// <summary>A knob that moves, counted from its anchors.</summary>
public sealed class RectSlider : UIGauge
{
    [Field] private ToggleValue<MinMaxFloat> _xPosition, _yPosition;

    protected override void Refresh() =>
        rectTransform.AnchoredPosition = Along(_xPosition, _yPosition, ClampedRatio, rectTransform.AnchoredPosition);
}
