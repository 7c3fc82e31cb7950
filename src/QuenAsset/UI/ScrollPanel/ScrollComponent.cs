namespace QuenAsset;

/// <summary>
/// The view of an item in a <see cref="ScrollPanel"/>. It is filled again whenever the list moves, so that should cost
/// little. One that shows several items has the first one's index.
/// </summary>
public abstract class ScrollComponent : RecycledComponent, IPoolable
{
    private bool _isUsing;

    public virtual bool IsUsing => _isUsing;

    /// <summary>Of what it is a copy.</summary>
    internal ScrollComponent? Template { get; set; }

    /// <summary>Shows a piece of data, or nothing when it is null or empty.</summary>
    public abstract void SetData(object? raw);

    public void SetIndex(int index) => Index = index;

    internal void SetUsing(bool isUsing) => _isUsing = isUsing;
}

/// <summary>A view of one kind of data. Whatever else it is given counts as an empty one.</summary>
public abstract class ScrollComponent<T> : ScrollComponent where T : struct
{
    /// <summary>What it shows.</summary>
    public T Data { get; private set; }

    public override void SetData(object? raw) => Set(raw is T data ? data : default);

    /// <summary>Shows it at once.</summary>
    public void Set(T data)
    {
        Data = data;
        Refresh();
    }

    /// <summary>Draws the data anew.</summary>
    public abstract void Refresh();
}
