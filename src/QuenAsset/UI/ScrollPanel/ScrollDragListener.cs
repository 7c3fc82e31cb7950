using Engine;

namespace QuenAsset;

/// <summary>Lets the player drag the item of a list that it stands on or in: its handle.</summary>
public sealed class ScrollDragListener : Component, IDragBegin, IDrag, IDragEnd
{
    private PointerEvent? _lastEventData;
    private bool _isDragging;

    public event Action<ScrollDragListener, PointerEvent>? OnBeginDrag;
    public event Action<ScrollDragListener, PointerEvent>? OnDrag;
    public event Action<ScrollDragListener, PointerEvent>? OnEndDrag;

    /// <summary>Ends a drag that is under way, as a release does.</summary>
    public void EndDrag()
    {
        if (!_isDragging) return;
        _isDragging = false;
        OnEndDrag?.Invoke(this, _lastEventData!);
        _lastEventData = null;
    }

    void IDragBegin.OnDragBegin(PointerEvent pointer)
    {
        (_lastEventData, _isDragging) = (pointer, true);
        OnBeginDrag?.Invoke(this, pointer);
    }

    void IDrag.OnDrag(PointerEvent pointer)
    {
        _lastEventData = pointer;
        OnDrag?.Invoke(this, pointer);
    }

    void IDragEnd.OnDragEnd(PointerEvent pointer)
    {
        _lastEventData = pointer;
        EndDrag();
    }

    protected override void OnDisable() => EndDrag();
}
