namespace Engine;

/// <summary>A component that places or sizes rectangles. It works once in a frame in which something changed.</summary>
[Requires(typeof(RectTransform))]
public abstract class LayoutPart : Component
{
    /// <summary>Places everything below at once, inner groups included, for code that measures the result.</summary>
    public void RefreshLayout() => App.Layouts.Rebuild(Object);

    protected void Set<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        Mark();
    }

    protected void Mark()
    {
        if (Object is not null) App.Layouts.Mark(Object);
    }

    protected override void OnEnable() => Mark();

    // What lay in this group keeps its place, but groups above may lay it out differently now.
    protected override void OnDisable() => Mark();
}
