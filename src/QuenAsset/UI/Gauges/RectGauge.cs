using Engine;

namespace QuenAsset;

/// <summary>A bar that grows, in units of the canvas.</summary>
public sealed class RectGauge : UIGauge
{
    [Field] private ToggleValue<MinMaxFloat> _width, _height;

    protected override void Refresh() => rectTransform.SetSize(Along(_width, _height, ClampedRatio, rectTransform.Size));
}
