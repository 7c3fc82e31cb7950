namespace Engine;

/// <summary>The names of the 32 layers that objects stand on; cameras and overlap queries choose by them.</summary>
public sealed class ObjectLayers
{
    private readonly List<string> _names = ["Default"];

    public IReadOnlyList<string> Names => _names;

    /// <summary>Sets all names; a layer's number is its place in the list.</summary>
    public void Set(params ReadOnlySpan<string> names)
    {
        if (names.Length > 32) throw new ArgumentException($"There are 32 layers, not {names.Length}.", nameof(names));
        _names.Clear();
        _names.AddRange(names);
    }

    /// <summary>The number for <see cref="SceneObject.Layer"/>; -1 for an unknown name.</summary>
    public int IndexOf(string name) => _names.IndexOf(name);

    /// <summary>The number for a name or a number in text.</summary>
    internal int Read(string text) =>
        IndexOf(text) is var named and >= 0 ? named
        : int.TryParse(text, out var number) && number is >= 0 and < 32 ? number
        : throw new FieldException($"there is no layer \"{text}\"{Engine.Names.Suggest(text, _names)}");

    /// <summary>One bit for each layer named; an unknown name is a mistake and throws.</summary>
    public uint MaskOf(params ReadOnlySpan<string> names)
    {
        var mask = 0u;
        foreach (var name in names)
            mask |= IndexOf(name) is var index and >= 0 ? 1u << index : throw new ArgumentException($"There is no layer \"{name}\", only {string.Join(", ", _names)}.", nameof(names));
        return mask;
    }
}
