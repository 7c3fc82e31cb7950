using System.Diagnostics.CodeAnalysis;
using Engine;

namespace QuenAsset;

/// <summary>Sprites that belong together, by place and by name. No two have the same name.</summary>
public sealed class SpriteContainer : DataAsset
{
    [Field] private readonly Sprite[] _sprites = [];
    private Dictionary<string, Sprite>? _map;

    /// <summary>The sprite at a place.</summary>
    public bool TryGet(int index, [NotNullWhen(true)] out Sprite? sprite) => _sprites.TryGet(index, out sprite) && sprite.Exists();

    /// <summary>The sprite of a name.</summary>
    public bool TryGet(string name, [NotNullWhen(true)] out Sprite? sprite)
    {
        _map ??= _sprites.ToDictionary(listed => listed.Name);
        return _map.TryGetValue(name, out sprite);
    }
}
