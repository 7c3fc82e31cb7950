using Engine;

namespace HollowLantern;

/// <summary>Shows the picture of an element.</summary>
public class IconLoader : Component
{
    [Field] private Image? _image;

    public void Load(ElementId elementId, Action<Sprite?>? onLoad = null) => Load(IconSizeType.Normal, elementId, onLoad);

    public void Load(IconSizeType sizeType, ElementId elementId, Action<Sprite?>? onLoad = null) => ResourceManager.Instance.LoadIcon(sizeType, elementId, sprite =>
    {
        if (_image.Exists()) (_image.Sprite, _image.Enabled) = (sprite, sprite.Exists());
        onLoad?.Invoke(sprite);
    });
}
