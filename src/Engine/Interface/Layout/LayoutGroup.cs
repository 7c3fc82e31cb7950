using System.Numerics;

namespace Engine;

/// <summary>Places its active children. Those whose <see cref="LayoutElement"/> is ignored stay where they are.</summary>
public abstract class LayoutGroup : LayoutPart, ILayoutSize
{
    private Insets _padding;
    private TextAnchor _childAlignment;
    private LayoutSize _width, _height;

    public Insets Padding { get => _padding; set => Set(ref _padding, value); }

    /// <summary>Where the children gather in the room that they leave.</summary>
    public TextAnchor ChildAlignment { get => _childAlignment; set => Set(ref _childAlignment, value); }

    /// <summary>The children that take part, in order.</summary>
    private protected List<RectTransform> Items { get; } = [];

    /// <summary>As last measured; never less than the padding.</summary>
    public LayoutSize GetLayoutSize(int axis) => axis == 0 ? _width : _height;

    internal void Measure(int axis)
    {
        Collect();
        var size = MeasureItems(axis);
        if (axis == 0) _width = size;
        else _height = size;
    }

    internal abstract void Arrange(int axis);

    private protected abstract LayoutSize MeasureItems(int axis);

    private protected float PaddingOn(int axis) => axis == 0 ? _padding.Width : _padding.Height;

    /// <summary>Where the content begins, from the left or from the top.</summary>
    private protected float StartOf(int axis) => axis == 0 ? _padding.Left : _padding.Top;

    /// <summary>The alignment as a fraction from the left or from the top.</summary>
    private protected float AlignmentOn(int axis)
    {
        var fraction = _childAlignment.ToFraction();
        return axis == 0 ? fraction.X : 1f - fraction.Y;
    }

    /// <summary>Puts a child's edge at a distance from the group's left or upper edge.</summary>
    private protected static void Place(RectTransform item, int axis, float distance, float size)
    {
        Pin(item);
        Layouts.SetSize(item, axis, size);
        var place = item.AnchoredPosition;
        item.AnchoredPosition = axis == 0
            ? place with { X = distance + size * item.Pivot.X }
            : place with { Y = -distance - size * (1f - item.Pivot.Y) };
    }

    /// <summary>Hangs a child on the upper left corner without changing its size.</summary>
    private static void Pin(RectTransform item)
    {
        var corner = new Vector2(0f, 1f);
        if (item.AnchorMin == corner && item.AnchorMax == corner) return;
        var size = item.Size;
        item.AnchorMin = item.AnchorMax = corner;
        item.SetSize(size);
    }

    private void Collect()
    {
        Items.Clear();
        foreach (var child in Object.ChildList)
            if (child.IsActiveSelf && child.Rect is { } rect && child.Get<LayoutElement>() is not { Enabled: true, IsIgnored: true })
                Items.Add(rect);
    }
}
