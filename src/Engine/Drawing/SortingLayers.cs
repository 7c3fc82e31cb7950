namespace Engine;

/// <summary>The named layers that everything drawn is sorted by first: later in the list is in front.</summary>
public sealed class SortingLayers
{
    private readonly List<string> _names = ["Default"];

    public IReadOnlyList<string> Names => _names;

    /// <summary>Sets all layers, from back to front.</summary>
    public void Set(IEnumerable<string> names)
    {
        _names.Clear();
        _names.AddRange(names);
    }

    /// <summary>The layer's place in the order, from 0 at the back; the place of "Default" for an unknown name.</summary>
    public int ValueOf(string name) => _names.IndexOf(name) is var at and >= 0 ? at : Math.Max(0, _names.IndexOf("Default"));
}
