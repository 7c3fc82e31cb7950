namespace Engine;

/// <summary>Sprites that belong together, by exact name. They lie below the atlas in the resource store.</summary>
public sealed class SpriteAtlas(ResourceStore store, string path) : EngineObject
{
    /// <summary>The sprite of this name, or null.</summary>
    public Sprite? GetSprite(string name) => store.Load<Sprite>($"{path}/{name}", log: false);
}
