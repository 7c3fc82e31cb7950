using Engine;

namespace QuenAsset;

/// <summary>Anything with a rectangle on the interface.</summary>
public interface IUIComponent
{
    RectTransform rectTransform { get; }
}

/// <summary>The base of every widget.</summary>
[Requires(typeof(RectTransform))]
public abstract class UIComponent : Component, IUIComponent
{
    /// <summary>The object's rectangle.</summary>
    public virtual RectTransform rectTransform => (RectTransform)Transform;
}
