using Engine;

namespace HollowLantern;

/// <summary>What the screen around the battle looks like in a game mode.</summary>
public sealed class GameThemeAsset : DataAsset
{
    [Field] public Sprite? SpriteTopBg;
    [Field] public Sprite? SpriteMenuLeft;
    [Field] public Sprite? SpriteMenuMiddleLeft;
    [Field] public Sprite? SpriteMenuMiddleRight;
    [Field] public Sprite? SpriteMenuRight;
}
