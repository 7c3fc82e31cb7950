/*
 * Binds the sprite animation of the base class to a SpriteRenderer, through which sprites are
 * read, written and switched.
 */
using Engine;

namespace QuenAsset;

/// <summary>Plays on a sprite of the world.</summary>
public sealed class SpriteAnimation : SpriteAnimationBase
{
    [Field] private SpriteRenderer _spriteRenderer = null!;

    public SpriteRenderer SpriteRenderer { get => _spriteRenderer; set => _spriteRenderer = value; }

    /// <summary>
    /// OrNull is needed because ?. tests only the reference, which a destroyed renderer still has.
    /// </summary>
    protected override Sprite? GetSprite() => _spriteRenderer.OrNull()?.Sprite;

    protected override void SetSprite(Sprite? sprite)
    {
        if (_spriteRenderer.Exists()) _spriteRenderer.Sprite = sprite;
    }

    protected override void SetEnabled(bool isEnabled) => E.SetEnabled(_spriteRenderer, isEnabled);
}
