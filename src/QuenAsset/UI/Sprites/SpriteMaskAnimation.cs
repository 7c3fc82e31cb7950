/*
 * Lets the base class play its frames on a SpriteMask, by reading and writing the mask's sprite
 * and switching it on or off.
 */
using Engine;

namespace QuenAsset;

/// <summary>Plays on a mask of the world.</summary>
public sealed class SpriteMaskAnimation : SpriteAnimationBase
{
    [Field] private SpriteMask _spriteMask = null!;

    public SpriteMask SpriteMask { get => _spriteMask; set => _spriteMask = value; }

    protected override Sprite? GetSprite() => _spriteMask.OrNull()?.Sprite;

    protected override void SetSprite(Sprite? sprite)
    {
        // Without a mask the frame is dropped.
        if (_spriteMask.Exists()) _spriteMask.Sprite = sprite;
    }

    protected override void SetEnabled(bool isEnabled) => E.SetEnabled(_spriteMask, isEnabled);
}
