using Engine;

namespace HollowLantern;

/// <summary>A flying icon of an element.</summary>
public sealed class UIElementProjectile : UIProjectile
{
    [Field] private IconLoader? _icon;

    public ElementId ElementId { get; private set; }

    /// <summary>Paid while the player does something else: it gives way to popups.</summary>
    public bool IsFromBattle { get; set; }

    protected override bool IsLandingSeen => UIManager.Instance.LightCounter(ElementId.Type);

    public void Set(ElementId elementId)
    {
        ElementId = elementId;
        E.LoadIcon(_icon, elementId);
    }
}
