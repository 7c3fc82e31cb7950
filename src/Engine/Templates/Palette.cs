using System.Collections.Frozen;

namespace Engine;

/// <summary>
/// The colours that templates call by name: "ink", or "cherry.lip" for one tone of a lacquer whose "mid" is the lacquer
/// itself. Read from the resource "Palette".
/// </summary>
public sealed class Palette : DataAsset
{
    [Field] private FrozenDictionary<string, Color> _colors = FrozenDictionary<string, Color>.Empty;

    /// <summary>The names that have a colour.</summary>
    public IEnumerable<string> Names => _colors.Keys;

    public bool TryGet(string name, out Color color) => _colors.TryGetValue(name, out color) || _colors.TryGetValue(name + ".mid", out color);

    /// <summary>Reads names and colours: attributes of the element itself, and of elements inside it that name a lacquer.</summary>
    internal static FrozenDictionary<string, Color> ReadColors(Given given)
    {
        var colors = new Dictionary<string, Color>();
        foreach (var (name, text, _) in given.Element?.Attributes ?? []) colors[name] = Color.Parse(text);
        foreach (var lacquer in given.Element?.Children ?? [])
            foreach (var (tone, text, _) in lacquer.Attributes) colors[$"{lacquer.Name}.{tone}"] = Color.Parse(text);
        return colors.ToFrozenDictionary();
    }
}
