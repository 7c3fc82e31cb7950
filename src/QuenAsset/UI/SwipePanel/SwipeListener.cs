using Engine;

namespace QuenAsset;

/// <summary>
/// Hands drags on to the pager from inside a page, where a list or another taker of drags would keep them for itself: it
/// stands beside the taker.
/// </summary>
public sealed class SwipeListener : Component, IDragPrepare, IDragBegin, IDrag, IDragEnd
{
    /// <summary>A list on another object that scrolls by these drags too.</summary>
    [Field] private ScrollView? _optionalScrollRect;

    public event Action<PointerEvent>? OnBeginDrag;
    public event Action<PointerEvent>? OnDrag;
    public event Action<PointerEvent>? OnEndDrag;

    void IDragPrepare.OnDragPrepare(PointerEvent pointer) => _optionalScrollRect.OrNull()?.OnDragPrepare(pointer);

    void IDragBegin.OnDragBegin(PointerEvent pointer)
    {
        _optionalScrollRect.OrNull()?.OnDragBegin(pointer);
        OnBeginDrag?.Invoke(pointer);
    }

    void IDrag.OnDrag(PointerEvent pointer)
    {
        _optionalScrollRect.OrNull()?.OnDrag(pointer);
        OnDrag?.Invoke(pointer);
    }

    void IDragEnd.OnDragEnd(PointerEvent pointer)
    {
        _optionalScrollRect.OrNull()?.OnDragEnd(pointer);
        OnEndDrag?.Invoke(pointer);
    }
}
