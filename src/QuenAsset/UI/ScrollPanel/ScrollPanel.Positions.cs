using System.Numerics;
using Engine;

namespace QuenAsset;

/// <summary>
/// Where items are, and how the list gets there. A position is the content's coordinate on the list's axis: a column moves
/// up to positive ones, a row of items left to negative ones.
/// </summary>
public sealed partial class ScrollPanel
{
    /// <summary>What the window shows, in the items' coordinates: those of a column go down to negative ones.</summary>
    public MinMaxFloat GetViewRange() => Content.Exists() ? GetViewRange(Content.AnchoredPosition) : default;

    /// <summary>What it would show with the content at another place.</summary>
    public MinMaxFloat GetViewRange(Vector2 position) => new(-position[Axis], -position[Axis] + Sign * ViewLength);

    /// <summary>The view at one of the items' coordinates, or null when there is none in place. The room before an item belongs to it.</summary>
    public ScrollComponent? GetComponentAtPosition(float position) =>
        Content.Exists() && Controller is { } controller ? GetComponentAtIndex(FindAt(controller, Sign * position).Index) : null;

    /// <summary>The position that brings the start of an item to the start of the window.</summary>
    public float GetPosition(int index) => GetPosition(index, out _);

    public float GetPosition(int index, out float size)
    {
        size = 0f;
        if (!Content.Exists() || Controller is not { } controller) return 0f;
        (var start, size, _) = Find(controller, index);
        return -Sign * start;
    }

    /// <summary>The position that shows an item, with the shortest way there.</summary>
    /// <param name="center">Brings the item's start to the middle of the window instead.</param>
    /// <param name="frontOffset">Room to keep behind the item.</param>
    /// <param name="backOffset">Room to keep before it.</param>
    public float GetPositionTo(int index, bool center, float frontOffset, float backOffset)
    {
        if (!Content.Exists() || Controller is not { } controller) return 0f;
        var (start, size, length) = Find(controller, index);
        var (offset, view) = (Offset, ViewLength);
        if (center) offset = start - view / 2f;
        else if (start + size + frontOffset > offset + view) offset = start + size + frontOffset - view;
        else if (start - backOffset < offset) offset = start - backOffset;
        return -Sign * Math.Clamp(offset, 0f, Math.Max(length - view, 0f));
    }

    public float GetPositionTo(int index, bool center) => GetPositionTo(index, center, 0f, 0f);
    public float GetPositionTo(int index, float frontOffset, float backOffset) => GetPositionTo(index, false, frontOffset, backOffset);

    /// <summary>Goes at once to where an item is seen.</summary>
    public void MoveTo(int index, bool center, float frontOffset, float backOffset)
    {
        if (!Content.Exists() || Controller is not { } controller) return;
        // The window and the data may be newer than the layout.
        App.Layouts.RebuildMarked();
        Content.SetSize(Axis, Find(controller, index).Length);
        MoveTo(GetPositionTo(index, center, frontOffset, backOffset));
    }

    public void MoveTo(int index, bool center) => MoveTo(index, center, 0f, 0f);
    public void MoveTo(int index, float frontOffset, float backOffset) => MoveTo(index, false, frontOffset, backOffset);

    public void MoveTo(float position)
    {
        if (Content.Exists() && Controller is not null) Put(OnAxis(Content.AnchoredPosition, position));
    }

    /// <summary>Goes a part of the way between two positions.</summary>
    public void MoveToLerp(float prevPosition, float nextPosition, float lerp) => MoveTo(nextPosition * lerp + (1f - lerp) * prevPosition);

    public void MoveToLerp(int prevIndex, int nextIndex, float lerp, bool center, float frontOffset, float backOffset) =>
        MoveToLerp(GetPositionTo(prevIndex, center, frontOffset, backOffset), GetPositionTo(nextIndex, center, frontOffset, backOffset), lerp);

    public void MoveToLerp(int prevIndex, int nextIndex, float lerp, bool center = false) => MoveToLerp(prevIndex, nextIndex, lerp, center, 0f, 0f);
    public void MoveToLerp(int prevIndex, int nextIndex, float lerp, float frontOffset, float backOffset) => MoveToLerp(prevIndex, nextIndex, lerp, false, frontOffset, backOffset);

    /// <summary>The place of an item, and how long the content is. One without a view stands, without a size, where the next one does.</summary>
    private (float Start, float Size, float Length) Find(IScrollController controller, int index)
    {
        var last = controller.GetDataCount() - 1;
        var position = Math.Min(_isReversed ? last - index : index, last);
        var entries = new ScrollEntries(this, controller);
        (float Start, float Size)? found = null;
        while (entries.MoveNext())
        {
            if (found is null && position < entries.Position + entries.ItemCount)
                found = (entries.Start, position >= entries.Position ? entries.Size : 0f);
        }
        var (start, size) = found ?? (entries.End, 0f);
        return (start, size, entries.End + TrailingRoom);
    }

    /// <summary>The item at a distance from the start edge. What lies beyond the ends belongs to the first and the last one.</summary>
    private (int Index, int Position) FindAt(IScrollController controller, float offset)
    {
        var entries = new ScrollEntries(this, controller);
        while (entries.MoveNext())
            if (offset <= entries.Start + entries.Size) break;
        return (entries.Index, entries.Position);
    }
}
