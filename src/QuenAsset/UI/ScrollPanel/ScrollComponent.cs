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

    /// <summary>The list hands in again what stands at the view's place.</summary>
    /// <param name="isNews">The data may have changed; else the list has only moved.</param>
    internal virtual void Bind(object? raw, bool isNews) => SetData(raw);

    internal void SetUsing(bool isUsing) => _isUsing = isUsing;
}

/// <summary>
/// A view of one kind of data. Whatever else it is given counts as an empty one. Given equal data it doesn't draw again,
/// so everything that it shows belongs into its data: a record of what the row says, not an id to look things up by.
/// </summary>
public abstract class ScrollComponent<T> : ScrollComponent where T : struct
{
    private object? _given;

    /// <summary>It shows what it was told directly, until the list has news.</summary>
    private bool _isTold;

    /// <summary>What it shows.</summary>
    public T Data { get; private set; }

    public override void SetData(object? raw)
    {
        Set(raw is T data ? data : default);
        (_given, _isTold) = (raw, false);
    }

    /// <summary>Shows it at once.</summary>
    public void Set(T data)
    {
        (Data, _isTold) = (data, true);
        Refresh();
    }

    /// <summary>Draws the data anew.</summary>
    public abstract void Refresh();

    internal override void Bind(object? raw, bool isNews)
    {
        if (isNews ? _isTold || !SameData.Is(raw, _given) : !ReferenceEquals(raw, _given)) SetData(raw);
    }
}
