using Engine;

namespace QuenAsset;

/// <summary>A gauge of the interface.</summary>
[Requires(typeof(RectTransform))]
public abstract class UIGauge : Gauge, IUIComponent
{
    /// <summary>The object's rectangle.</summary>
    public RectTransform rectTransform => (RectTransform)Transform;
}
