namespace QuenAsset;

/// <summary>The view of a page in a <see cref="SwipePanel"/>. Its <see cref="RecycledComponent.Index"/> is the page that it shows.</summary>
public class SwipeComponent : RecycledComponent
{
    /// <summary>Shows a page, maybe the same again.</summary>
    public void Refresh(int index)
    {
        var isNew = index != Index;
        Index = index;
        OnRefresh();
        if (isNew) OnIndexChanged();
    }

    public void Clear() => Index = -1;

    /// <summary>At every step of a move: what depends on the place.</summary>
    protected virtual void OnRefresh() { }

    /// <summary>It shows another page now.</summary>
    protected virtual void OnIndexChanged() { }
}
