using Engine;

namespace HollowLantern;

/// <summary>A part of the lobby's frame that wears the colours of the running mode.</summary>
public abstract class GameTheme : GameContentsUI
{
    public enum ElementType
    {
        None = 0,
        TopBg = 1,
        MenuLeft = 10,
        MenuMiddleLeft = 11,
        MenuMiddleRight = 12,
        MenuRight = 13,
    }

    [Field] private ElementType _elementType;

    /// <summary>That of the main game while none runs.</summary>
    public GameThemeAsset? Asset { get; private set; }

    protected ElementType Element => _elementType;

    protected override void Refresh(Game? game)
    {
        base.Refresh(game);
        Asset = ResourceManager.Instance.LoadGameThemeAsset(GameMode == MasterGameModeType.None ? MasterGameModeType.Main : GameMode);
    }
}
