using Engine;

namespace QuenAsset;

/// <summary>
/// Walks over the places of a list's views, from its start to its end. Distances are counted from the start edge of the
/// content. A view that shows several pieces of data has one place.
/// </summary>
internal struct ScrollEntries(ScrollPanel list, IScrollController controller)
{
    private readonly int _count = controller.GetDataCount();
    private readonly float _spacing = Math.Max(list.Spacing, 0f);
    private float _templateSize;
    private int _next;

    /// <summary>The first index that the view shows.</summary>
    public int Index { get; private set; } = -1;

    /// <summary>Its rank from the start edge, counted in pieces of data.</summary>
    public int Position { get; private set; }

    /// <summary>How many pieces of data it shows.</summary>
    public int ItemCount { get; private set; } = 1;

    public ScrollComponent? Template { get; private set; }
    public float Start { get; private set; }
    public float Size { get; private set; }

    /// <summary>Where the last place ends.</summary>
    public float End { get; private set; } = list.LeadingRoom;

    public bool MoveNext()
    {
        for (; _next < _count; _next++)
        {
            var index = list.IsReversed ? _count - 1 - _next : _next;
            var template = controller.GetTemplate(index);
            if (template is null || (template != Template && !Take(template))) continue;
            var own = controller.GetSize(index);
            Size = own > 0f ? own : _templateSize;
            Start = Index < 0 ? End : End + _spacing;
            End = Start + Size;
            (Index, Position) = (index, _next);
            _next += ItemCount;
            return true;
        }
        return false;
    }

    private bool Take(ScrollComponent template)
    {
        if (!template.Exists()) return false;
        (Template, _templateSize) = (template, template.rectTransform.Size[list.Axis]);
        ItemCount = CountItems(controller, template);
        return true;
    }

    private static int CountItems(IScrollController controller, ScrollComponent template)
    {
        var count = controller.GetItemCount(template);
        return count > 0 ? count : template is IScrollMultiItem row ? Math.Max(row.GetItemCount(), 1) : 1;
    }
}
