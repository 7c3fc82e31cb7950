using Engine;

namespace QuenAsset;

/// <summary>A widget that can be faded.</summary>
public interface IUIAlphaComponent : IUIComponent
{
    float Alpha { get; set; }
    CanvasGroup CanvasGroup { get; }
}

/// <summary>A widget that can be faded with all that it holds.</summary>
[Requires(typeof(CanvasGroup))]
public abstract class UIAlphaComponent : UIComponent, IUIAlphaComponent
{
    private CanvasGroup? _canvasGroup;

    /// <summary>From 0, invisible, to 1.</summary>
    public virtual float Alpha { get => CanvasGroup.Alpha; set => CanvasGroup.Alpha = value; }

    /// <summary>The group that carries the alpha.</summary>
    public virtual CanvasGroup CanvasGroup => _canvasGroup.Exists() ? _canvasGroup : _canvasGroup = Object.GetOrAdd<CanvasGroup>();
}
