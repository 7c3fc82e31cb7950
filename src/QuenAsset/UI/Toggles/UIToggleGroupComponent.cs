using Engine;

namespace QuenAsset;

/// <summary>A toggle group with a rectangle on the interface.</summary>
[Requires(typeof(RectTransform))]
public class UIToggleGroupComponent : ToggleGroupComponent, IUIComponent
{
    /// <summary>The object's rectangle.</summary>
    public RectTransform rectTransform => (RectTransform)Transform;
}
