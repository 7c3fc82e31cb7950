namespace QuenAsset;

/// <summary>A queue that several threads may push to and pull from. Pulling never waits.</summary>
public sealed class BlockingQueue<T>
{
    private readonly Lock _gate = new();
    private readonly Queue<T> _elements = new();

    public int Count
    {
        get { lock (_gate) return _elements.Count; }
    }

    /// <summary>A copy of what waits now, oldest first.</summary>
    public IReadOnlyCollection<T> Elements
    {
        get { lock (_gate) return _elements.ToArray(); }
    }

    public void Push(T element)
    {
        lock (_gate) _elements.Enqueue(element);
    }

    /// <summary>The oldest element, or at once the default of an empty queue.</summary>
    public T? Pull()
    {
        lock (_gate) return _elements.TryDequeue(out var element) ? element : default;
    }

    public void Clear()
    {
        lock (_gate) _elements.Clear();
    }
}
