using Engine;

namespace QuenAsset;

/// <summary>
/// The player takes an item to another place. The others make room for it, and at the end the owner is told, who reorders
/// the data. Only items with a <see cref="ScrollDragListener"/> can be taken.
/// </summary>
public sealed partial class ScrollPanel
{
    private readonly Dictionary<ScrollDragListener, ScrollComponent> _dragListenerMap = [];
    private ScrollComponent? _draggingComponent;

    /// <summary>Where the item was taken, and where the pointer is: in the content, so that the list can move below it.</summary>
    private float _dragStart, _dragStartPoint;
    private PointerEvent? _dragPointer;

    /// <summary>The item was dropped at the place of another one. The data at the first index belongs to the second.</summary>
    public event OnElementOrderChangedEvent? OnElementOrderChanged;

    public delegate void OnElementOrderChangedEvent(int indexBefore, int indexAfter);

    /// <summary>An item on its way: it has left one position and would land on another.</summary>
    private readonly record struct ItemDrag(int Index, int From, int To, float Room, float Travel)
    {
        public static readonly ItemDrag None = new(-1, -1, -1, 0f, 0f);

        /// <summary>How far an item stands from its usual place.</summary>
        public float ShiftOf(int position) =>
            position == From ? Travel
            : position > From && position <= To ? -Room
            : position < From && position >= To ? Room
            : 0f;
    }

    private float DragPoint => Sign * _dragPointer!.PositionIn(Content!)[Axis];

    private void ListenToDrag(ScrollComponent view)
    {
        if (view.GetBelow<ScrollDragListener>(includeInactive: true) is not { } listener) return;
        _dragListenerMap[listener] = view;
        listener.OnBeginDrag += OnBeginDragComponent;
        listener.OnDrag += OnDragComponent;
        listener.OnEndDrag += OnEndDragComponent;
    }

    private void OnBeginDragComponent(ScrollDragListener listener, PointerEvent pointer)
    {
        if (!_isInteractable || Controller is not { } controller || !_dragListenerMap.TryGetValue(listener, out var view) || view.Index < 0) return;
        StopMovement();
        (_draggingComponent, _dragPointer) = (view, pointer);
        (_dragStart, _dragStartPoint) = (Find(controller, view.Index).Start, DragPoint);
        MarkDirty();
    }

    private void OnDragComponent(ScrollDragListener listener, PointerEvent pointer)
    {
        if (_isInteractable) MarkDirty();
    }

    private void OnEndDragComponent(ScrollDragListener listener, PointerEvent pointer)
    {
        if (!_draggingComponent.Exists() || Controller is not { } controller) return;
        var drag = FindDrag(controller);
        _draggingComponent = null;
        MarkDirty();
        if (!_isInteractable || drag.From == drag.To) return;
        var after = IndexAt(controller, drag.To);
        // Their data is another now.
        for (var i = Math.Min(drag.Index, after); i <= Math.Max(drag.Index, after); i++)
            if (GetComponentAtIndex(i) is { } view) Release(view);
        if (OnElementOrderChanged is { } changed) new Action<int, int>(changed.Invoke).SafeInvoke(drag.Index, after);
    }

    private ItemDrag FindDrag(IScrollController controller)
    {
        if (_draggingComponent.OrNull()?.Index is not { } index || index < 0) return ItemDrag.None;
        var (start, size, _) = Find(controller, index);
        // The middle of the item says where it would land.
        var travel = _dragStart - start + DragPoint - _dragStartPoint;
        var target = FindAt(controller, start + size / 2f + travel);
        return new(index, IndexAt(controller, index), target.Position, size + Math.Max(_spacing, 0f), travel);
    }

    /// <summary>The index at a position from the start, and the other way round.</summary>
    private int IndexAt(IScrollController controller, int position) => _isReversed ? controller.GetDataCount() - 1 - position : position;
}
