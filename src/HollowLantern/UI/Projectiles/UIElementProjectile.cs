using Engine;

namespace HollowLantern;

/// <summary>A flying icon of an element.</summary>
public sealed class UIElementProjectile : UIProjectile
{
    [Field] private IconLoader? _icon;

    public ElementId ElementId { get; private set; }

    public void Set(ElementId elementId)
    {
        ElementId = elementId;
        E.LoadIcon(_icon, elementId);
    }
}
