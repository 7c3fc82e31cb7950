/*
 * Shows the frames that the base class picks on an Image, reading its sprite directly and writing
 * through the helpers of E.
 */
using Engine;

namespace QuenAsset;

/// <summary>Plays on an image, whose size stays.</summary>
[Requires(typeof(RectTransform))]
public sealed class UISpriteAnimation : SpriteAnimationBase, IUIComponent
{
    [Field] private Image _image = null!;

    public Image Image { get => _image; set => _image = value; }

    /// <summary>The object's rectangle.</summary>
    public RectTransform rectTransform => (RectTransform)Transform;

    /// <summary>
    /// Null without an image, which the base then keeps as the sprite to restore.
    /// </summary>
    protected override Sprite? GetSprite() => _image.OrNull()?.Sprite;
    protected override void SetSprite(Sprite? sprite) => E.SetSprite(_image, sprite);
    protected override void SetEnabled(bool isEnabled) => E.SetEnabled(_image, isEnabled);
}
