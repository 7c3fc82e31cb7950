using Engine;

namespace QuenAsset;

/// <summary>A toggle with a rectangle on the interface.</summary>
[Requires(typeof(RectTransform))]
public class UIToggleComponent : ToggleComponent, IUIComponent
{
    /// <summary>The object's rectangle.</summary>
    public RectTransform rectTransform => (RectTransform)Transform;
}
