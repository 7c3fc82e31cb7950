using Engine;
using HollowLantern;

namespace Gallery;

/// <summary>Loads the three pictures of an element through the game's own ways.</summary>
public sealed class ElementTile : Component
{
    [Field] private Image _background = null!, _icon = null!, _frame = null!;
    [Field] private IconSizeType _iconSize;

    public ElementId Element { get; private set; }

    public void Show(ElementId element)
    {
        Element = element;
        var resources = ResourceManager.Instance;
        resources.LoadIconBackground(_iconSize, element, sprite => Set(_background, element, sprite));
        resources.LoadIcon(_iconSize, element, sprite => Set(_icon, element, sprite));
        resources.LoadIconFrame(_iconSize, element, sprite => Set(_frame, element, sprite));
        resources.Load<ElementViewPaddingAsset>("Element/padding")?.Apply(_icon.Rect, element.Type);
        resources.Load<ElementViewGradeFxAsset>("Element/grade_fx")?.Apply(new ElementView.GradeFxInfo { Image = _background }, element);
    }

    /// <summary>A picture may come when the tile has long shown something else.</summary>
    private void Set(Image image, ElementId element, Sprite? sprite)
    {
        if (!image.Exists() || element != Element) return;
        (image.Sprite, image.Enabled) = (sprite, sprite is not null);
    }
}
