using System.Numerics;
using Engine;

namespace QuenAsset;

public static class RectTransformExtension
{
    /// <summary>The rectangle in its own space.</summary>
    public static Rect GetLocalRect(this RectTransform layout) => layout.Area;

    /// <summary>The rectangle in the world, from its lower left to its upper right corner.</summary>
    public static Rect GetWorldRect(this RectTransform layout)
    {
        Span<Vector3> corners = stackalloc Vector3[4];
        layout.GetWorldCorners(corners);
        return Rect.MinMax(corners[0].X, corners[0].Y, corners[2].X, corners[2].Y);
    }

    /// <summary>Whether any part of another rectangle lies inside this one; touching edges don't count.</summary>
    public static bool Contains(this RectTransform root, RectTransform child) => root.Area.Overlaps(child.BoundsIn(root));

    /// <summary>Stretches the rectangle over its parent but for margins, which are parts of the parent.</summary>
    public static void SetAnchor(this RectTransform layout, Padding padding)
    {
        layout.AnchorMin = new(padding.Left, padding.Bottom);
        layout.AnchorMax = new(1f - padding.Right, 1f - padding.Top);
        layout.OffsetMin = layout.OffsetMax = Vector2.Zero;
    }

    /// <summary>The smallest upright rectangle around this one in another's space.</summary>
    internal static Rect BoundsIn(this RectTransform layout, Transform space)
    {
        Span<Vector3> corners = stackalloc Vector3[4];
        layout.GetWorldCorners(corners);
        Vector3 min = new(float.MaxValue), max = new(float.MinValue);
        foreach (var corner in corners)
        {
            var point = space.FromWorld(corner);
            (min, max) = (Vector3.Min(min, point), Vector3.Max(max, point));
        }
        return Rect.MinMax(min.X, min.Y, max.X, max.Y);
    }
}
