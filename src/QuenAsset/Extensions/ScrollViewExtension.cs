using System.Numerics;
using Engine;

namespace QuenAsset;

/// <summary>Scrolls just far enough that an item, with some room around it, is seen. Content that fits stays put.</summary>
public static class ScrollViewExtension
{
    public static void SnapContent(this ScrollView scroll, RectTransform item, Vector2 offset = default)
    {
        if (Fits(scroll, 0) && Fits(scroll, 1)) return;
        scroll.NormalizedPosition = new(Find(scroll, item, offset, 0, true), Find(scroll, item, offset, 1, true));
        scroll.StopMovement();
    }

    public static void SnapContentX(this ScrollView scroll, RectTransform item, Vector2 offset = default)
    {
        if (Fits(scroll, 0)) return;
        scroll.HorizontalPosition = Find(scroll, item, offset, 0, true);
        scroll.StopMovement();
    }

    public static void SnapContentY(this ScrollView scroll, RectTransform item, Vector2 offset = default)
    {
        if (Fits(scroll, 1)) return;
        scroll.VerticalPosition = Find(scroll, item, offset, 1, false);
        scroll.StopMovement();
    }

    private static bool Fits(ScrollView scroll, int axis) => scroll.View.Size[axis] >= scroll.Content!.Size[axis];

    /// <summary>The position to scroll to. An item larger than the view shows the end that counts first.</summary>
    private static float Find(ScrollView scroll, RectTransform item, Vector2 offset, int axis, bool isFarEndFirst)
    {
        var content = scroll.Content!;
        var position = Math.Clamp(scroll.NormalizedPosition[axis], 0f, 1f);
        if (Fits(scroll, axis)) return position;

        // All in the content's space, measured from its right or upper end.
        var view = scroll.View.Size[axis];
        var hidden = content.Size[axis] - view;
        var end = content.Area.Position[axis] + content.Size[axis];
        var bounds = item.BoundsIn(content);
        var itemNear = bounds.Position[axis] - offset[axis] - end;
        var itemFar = bounds.Position[axis] + bounds.Size[axis] + offset[axis] - end;
        var far = hidden * (position - 1f);

        var (isPastFar, isPastNear) = (itemFar > far, itemNear < far - view);
        if (isPastFar && (isFarEndFirst || !isPastNear)) position = 1f + itemFar / hidden;
        else if (isPastNear) position = 1f + (itemNear + view) / hidden;
        return Math.Clamp(position, 0f, 1f);
    }
}
