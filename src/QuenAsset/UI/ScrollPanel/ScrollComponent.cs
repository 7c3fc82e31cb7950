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

    /// <summary>The list hands in what stands at the view's place, at every move.</summary>
    /// <param name="isNews">The data may have changed, or what else the view shows.</param>
    internal virtual void Bind(object? raw, bool isNews) => SetData(raw);

    internal void SetUsing(bool isUsing) => _isUsing = isUsing;
}

/// <summary>
/// A view of one kind of data. Whatever else it is given counts as an empty one. Given equal data it doesn't draw again,
/// so everything that it shows belongs into its data: a record of what the row says, not an id to look things up by.
/// </summary>
public abstract class ScrollComponent<T> : ScrollComponent where T : struct
{
    private object? _drawn;
    private int _drawnIndex, _drawnWords;

    /// <summary>What it shows.</summary>
    public T Data { get; private set; }

    public override void SetData(object? raw)
    {
        Set(raw is T data ? data : default);
        (_drawn, _drawnIndex, _drawnWords) = (raw, Index, Surroundings.Words);
    }

    /// <summary>Shows it at once.</summary>
    public void Set(T data)
    {
        (Data, _drawn) = (data, null);
        Refresh();
    }

    /// <summary>Draws the data anew.</summary>
    public abstract void Refresh();

    internal override void Bind(object? raw, bool isNews)
    {
        var isSame = _drawn is not null && _drawnIndex == Index && _drawnWords == Surroundings.Words
            && ((!isNews && ReferenceEquals(raw, _drawn)) || SameData.Is(raw, _drawn));
        if (!isSame) SetData(raw);
    }
}
