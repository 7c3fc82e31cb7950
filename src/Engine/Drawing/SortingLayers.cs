namespace Engine;

/// <summary>The named layers that everything drawn is sorted by first: later in the list is in front. A layer's place is its number.</summary>
public sealed class SortingLayers
{
    /// <summary>The layer of everything that names no other.</summary>
    public const string Default = "Default";

    private readonly List<string> _names = [Default];

    /// <summary>From back to front.</summary>
    public IReadOnlyList<string> Names => _names;

    internal event Action? Changed;

    /// <summary>Sets all layers, from back to front.</summary>
    public void Set(IEnumerable<string> names)
    {
        var all = names.Distinct().ToArray();
        _names.Clear();
        _names.AddRange(all);
        if (_names.Count == 0) _names.Add(Default);
        Changed?.Invoke();
    }

    /// <summary>Whether there is a layer of this name.</summary>
    public bool Has(string name) => _names.Contains(name);

    /// <summary>The layer's place in the order, from 0 at the back; the place of "Default" for an unknown name.</summary>
    public int ValueOf(string name) => _names.IndexOf(name) is var at and >= 0 ? at : Math.Max(0, _names.IndexOf(Default));

    /// <summary>The layer at a place; "Default" when there is none.</summary>
    public string NameOf(int value) => value >= 0 && value < _names.Count ? _names[value] : Default;
}
