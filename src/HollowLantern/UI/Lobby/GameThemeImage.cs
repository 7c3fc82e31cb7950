using Engine;

namespace HollowLantern;

/// <summary>Shows a picture of the running mode's theme.</summary>
public sealed class GameThemeImage : GameTheme
{
    [Field] private Image? _image;

    protected override void Refresh(Game? game)
    {
        base.Refresh(game);
        if (Asset is not { } theme) return;
        var sprite = Element switch
        {
            ElementType.TopBg => theme.SpriteTopBg,
            ElementType.MenuLeft => theme.SpriteMenuLeft,
            ElementType.MenuMiddleLeft => theme.SpriteMenuMiddleLeft,
            ElementType.MenuMiddleRight => theme.SpriteMenuMiddleRight,
            ElementType.MenuRight => theme.SpriteMenuRight,
            _ => null,
        };
        if (sprite is not null) E.SetSprite(_image, sprite);
    }
}
