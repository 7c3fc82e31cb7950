using Engine;

namespace HollowLantern;

/// <summary>One of the lights of <see cref="PresetPreview"/>.</summary>
public sealed class PresetPreviewCell : UIComponent
{
    [Field] private Image? _image;

    public void Set(Color color) => E.SetColor(_image, color);
}
