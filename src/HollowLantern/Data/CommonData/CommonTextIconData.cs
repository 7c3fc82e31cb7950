using System.Numerics;
using Engine;

namespace HollowLantern;

/// <summary>The pictures that may stand in a text, by name.</summary>
public sealed class CommonTextIconData : DataAsset
{
    public record struct IconData(string Name, Sprite? Sprite, Vector2 Offset, Vector2 Scale);

    [Field] public IconData[] Icons = [];

    private Dictionary<string, IconData>? _byName;

    /// <summary>An empty entry before <see cref="Init"/> and for an unknown name.</summary>
    public IconData this[string name] => _byName.SafeGet(name);

    public bool Contains(string name) => _byName is not null && _byName.ContainsKey(name);

    /// <summary>Makes the names known, once. The later one of two alike counts.</summary>
    public void Init()
    {
        if (_byName is not null) return;
        _byName = [];
        foreach (var icon in Icons) _byName[icon.Name] = icon;
    }

    protected override void OnLoad() => Init();
}
