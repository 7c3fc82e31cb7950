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
