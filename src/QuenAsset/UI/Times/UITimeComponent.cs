using Engine;

namespace QuenAsset;

/// <summary>A time component of the interface.</summary>
[Requires(typeof(RectTransform))]
public abstract class UITimeComponent : TimeComponent, IUIComponent
{
    /// <summary>The object's rectangle.</summary>
    public RectTransform rectTransform => (RectTransform)Transform;
}
