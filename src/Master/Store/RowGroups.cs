namespace MasterData;

/// <summary>The rows of a table by something that several share, in the order of the file. To walk a group costs nothing.</summary>
public sealed class RowGroups<TKey, T> where TKey : notnull where T : struct, IRowHandle<T>
{
    private readonly Dictionary<TKey, T[]> _groups;

    /// <param name="key">Rows without one belong to no group.</param>
    public RowGroups(IEnumerable<T> rows, Func<T, TKey?> key) =>
        _groups = rows.Where(row => key(row) is not null).GroupBy(row => key(row)!).ToDictionary(group => group.Key, group => group.ToArray());

    /// <summary>Empty for a group that doesn't exist.</summary>
    public T[] this[TKey key] => _groups.TryGetValue(key, out var rows) ? rows : [];
}
