namespace QuenAsset;

/// <summary>
/// Things that are used again and again. The pool marks none of them as busy: one that was handed out and not started
/// is handed out again.
/// </summary>
public abstract class PoolBase<T> where T : IPoolable
{
    private readonly List<T> _list = [];
    private int _index;

    public int Size => _list.Count;

    public T this[int index] => _list[index];

    /// <summary>Every element, busy or not, in the order in which they were made.</summary>
    public IReadOnlyList<T> List => _list;

    /// <summary>A free element: the first one behind that of last time, or a new one when all are busy.</summary>
    public T Next
    {
        get
        {
            var count = _list.Count;
            for (var i = 0; i < count; i++)
            {
                var element = _list[_index];
                _index = (_index + 1) % count;
                if (!element.IsUsing) return element;
            }
            if (count > 0) _index = (_index + 1) % count;
            return Add();
        }
    }

    /// <summary>Makes some more at once.</summary>
    public void Expand(int amount)
    {
        for (var i = 0; i < amount; i++) Add();
    }

    /// <summary>The busy elements. The pool must not grow meanwhile.</summary>
    public IEnumerable<T> ForEachUsingElements()
    {
        foreach (var element in _list)
            if (element.IsUsing) yield return element;
    }

    public virtual void Clear()
    {
        _list.Clear();
        _index = 0;
    }

    protected abstract T Make();

    private T Add()
    {
        var element = Make();
        _list.Add(element);
        return element;
    }
}

/// <summary>A pool of plain objects.</summary>
public sealed class ClassicPool<T> : PoolBase<T> where T : class, IPoolable, new()
{
    public ClassicPool(int size) => Expand(Math.Max(size, 1));

    protected override T Make() => new();
}
