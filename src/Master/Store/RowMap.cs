using System.Collections;
using System.Diagnostics.CodeAnalysis;

namespace MasterData;

/// <summary>The rows of a table by their keys. Texts match in their exact case.</summary>
public readonly struct RowMap<TKey, T> : IReadOnlyDictionary<TKey, T>, IRowMap
    where TKey : notnull
    where T : struct, IRowHandle<T>
{
    private readonly KeyedRowTable<TKey> _table;

    internal RowMap(KeyedRowTable<TKey> table) => _table = table;

    public int Count => _table.Places.Count;

    public T this[TKey key] => Row(_table.Places[key]);

    /// <summary>The row with a key, or the empty handle.</summary>
    public T Find(TKey? key) => TryGetValue(key, out var row) ? row : default;

    object? IRowMap.Find(object key) => key is TKey own && TryGetValue(own, out var row) ? row : null;

    /// <summary>Finds a row. No key finds none.</summary>
    public bool TryGetValue([AllowNull] TKey key, out T row)
    {
        var position = 0;
        var found = key is not null && _table.Places.TryGetValue(key, out position);
        row = found ? Row(position) : default;
        return found;
    }

    public bool ContainsKey(TKey key) => _table.Places.ContainsKey(key);

    public IEnumerable<TKey> Keys => _table.Places.Keys;
    public IEnumerable<T> Values => new RowList<T>(_table);

    public IEnumerator<KeyValuePair<TKey, T>> GetEnumerator()
    {
        foreach (var (key, position) in _table.Places) yield return new(key, Row(position));
    }

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    private T Row(int position) => default(T).__assign(position, _table.Buffer);
}
