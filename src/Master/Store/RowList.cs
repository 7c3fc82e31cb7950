using System.Collections;

namespace MasterData;

/// <summary>The rows of a table in the order of the file.</summary>
public readonly struct RowList<T> : IReadOnlyList<T> where T : struct, IRowHandle<T>
{
    private readonly RowTable? _table;

    internal RowList(RowTable table) => _table = table;

    /// <summary>None in a list that was never read, as "[]" gives one.</summary>
    public int Count => _table?.Positions.Length ?? 0;

    public T this[int index] => default(T).__assign(_table!.Positions[index], _table.Buffer);

    /// <summary>The first row that fits, or the empty handle.</summary>
    public T Find(Func<T, bool> predicate)
    {
        ArgumentNullException.ThrowIfNull(predicate);
        foreach (var row in this)
        {
            if (predicate(row)) return row;
        }
        return default;
    }

    public bool TryFind(Func<T, bool> predicate, out T row)
    {
        row = Find(predicate);
        return row.ByteBuffer is not null;
    }

    /// <summary>Adds all rows that fit to a list, or to a new one.</summary>
    public List<T> FindAll(Func<T, bool> predicate, List<T>? results = null)
    {
        ArgumentNullException.ThrowIfNull(predicate);
        results ??= [];
        foreach (var row in this)
        {
            if (predicate(row)) results.Add(row);
        }
        return results;
    }

    /// <summary>The highest value of all rows. There must be one. LINQ would compile a chain of its own for each table of a load.</summary>
    public int Max(Func<T, int> value)
    {
        var max = value(this[0]);
        for (var i = 1; i < Count; i++) max = Math.Max(max, value(this[i]));
        return max;
    }

    public int Min(Func<T, int> value)
    {
        var min = value(this[0]);
        for (var i = 1; i < Count; i++) min = Math.Min(min, value(this[i]));
        return min;
    }

    public Enumerator GetEnumerator() => new(this);
    IEnumerator<T> IEnumerable<T>.GetEnumerator() => GetEnumerator();
    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    public struct Enumerator(RowList<T> list) : IEnumerator<T>
    {
        private int _index = -1;

        public readonly T Current => list[_index];
        readonly object IEnumerator.Current => Current;

        public bool MoveNext() => ++_index < list.Count;
        public void Reset() => _index = -1;
        public readonly void Dispose() { }
    }
}
