using Engine;

namespace QuenAsset;

/// <summary>A number of the interface.</summary>
[Requires(typeof(RectTransform))]
public sealed class ImageNumberText : NumberTextBase<Image>, IUIComponent
{
    /// <summary>Makes the own rectangle as wide as the number.</summary>
    [Field] private bool _autoSizing;

    /// <summary>The object's rectangle.</summary>
    public RectTransform rectTransform => (RectTransform)Transform;

    protected override void SetSprite(Image element, Sprite? sprite)
    {
        element.Sprite = sprite;
        element.SetNativeSize();
    }

    protected override void OnRefresh(float width)
    {
        if (!_autoSizing) return;
        rectTransform.SetSize(0, width);
        App.Layouts.Mark(Object);
    }
}

/// <summary>A number of the interface whose glyphs are raw images.</summary>
[Requires(typeof(RectTransform))]
public sealed class RawImageNumberText : NumberTextBase<RawImage>, IUIComponent
{
    /// <summary>The object's rectangle.</summary>
    public RectTransform rectTransform => (RectTransform)Transform;

    protected override void SetSprite(RawImage element, Sprite? sprite)
    {
        element.Texture = sprite?.Texture;
        if (sprite is null) return;
        var (area, page) = (sprite.Area, sprite.Texture);
        element.UvArea = new(area.X / page.Width, 1f - area.YMax / page.Height, area.Width / page.Width, area.Height / page.Height);
        element.Rect!.SetSize(sprite.Size);
    }
}

/// <summary>A number in the world.</summary>
public sealed class SpriteNumberText : NumberTextBase<SpriteRenderer>
{
    protected override void SetSprite(SpriteRenderer element, Sprite? sprite) => element.Sprite = sprite;
}
