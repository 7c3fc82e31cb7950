using Engine;

namespace HollowLantern;

/// <summary>A flying icon of an element.</summary>
public sealed class UIElementProjectile : UIProjectile
{
    [Field] private Image? _icon;

    public ElementId ElementId { get; private set; }

    public void Set(ElementId elementId)
    {
        ElementId = elementId;
        ResourceManager.Instance.LoadIcon(elementId, sprite =>
        {
            if (_icon.Exists() && ElementId == elementId) _icon.Sprite = sprite;
        });
    }
}
