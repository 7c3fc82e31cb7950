using System.Numerics;
using Engine;

namespace QuenAsset;

/// <summary>
/// A list of any length that has views only for what can be seen. They are copies of templates, which lie anywhere but in
/// the content, and are filled anew as they come in at the other side. For one kind of row <see cref="Show"/> is all that its
/// owner calls. Else it sets a <see cref="Controller"/>, and calls <see cref="MarkDataUpdated"/> whenever its data has changed.
/// </summary>
public sealed partial class ScrollPanel : ScrollView
{
    [Field] private bool _isInteractable = true;
    [Field] private DirectionType _direction = DirectionType.Vertical;
    [Field] private bool _isReversed;
    [Field] private Padding _padding;
    [Field] private float _spacing;
    [Field] private HierarchySortingType _hierarchySorting;

    private readonly Dictionary<ScrollComponent, Pool<ScrollComponent>> _componentPoolMap = [];
    private bool _isInit;
    private int _words;

    public enum DirectionType { Horizontal = 0, Vertical = 1 }

    /// <summary>Which views lie over their neighbours.</summary>
    public enum HierarchySortingType { None = 0, UpIsFront = 1, DownIsFront = 2 }

    /// <summary>A view was made. Here its owner listens to the view's buttons.</summary>
    public event Action<ScrollComponent>? OnInitComponent;

    /// <summary>The wheel was turned on at an end, or in a list that fits: true for the start. Wheels can't pull a list past its end as a hand does.</summary>
    public event Action<bool>? OnWheelPastEnd;

    /// <summary>Whether the player can move the list and its items.</summary>
    public bool IsInteractable { get => _isInteractable; set => _isInteractable = value; }

    /// <summary>The last item stands at the start.</summary>
    public bool IsReversed { get => _isReversed; set => _isReversed = value; }

    /// <summary>Room before the first and after the last item.</summary>
    public Padding Padding { get => _padding; set => _padding = value; }

    /// <summary>Room between items.</summary>
    public float Spacing { get => _spacing; set => _spacing = value; }

    public HierarchySortingType HierarchySorting { get => _hierarchySorting; set => _hierarchySorting = value; }

    public IScrollController? Controller { get; set; }

    /// <summary>The views in place, by each index that they show.</summary>
    public IReadOnlyDictionary<int, ScrollComponent> Components => _components;

    /// <summary>The normalized position on the list's own axis.</summary>
    public float DirectedNormalizedPosition
    {
        get => IsColumn ? VerticalPosition : HorizontalPosition;
        set => NormalizedPosition = IsColumn ? NormalizedPosition with { Y = value } : NormalizedPosition with { X = value };
    }

    internal int Axis => IsColumn ? 1 : 0;
    internal float LeadingRoom => Math.Max(IsColumn ? _padding.Top : _padding.Left, 0f);

    private bool IsColumn => _direction == DirectionType.Vertical;
    private float TrailingRoom => Math.Max(IsColumn ? _padding.Bottom : _padding.Right, 0f);

    /// <summary>Distances from the start edge are coordinates to the right or downwards.</summary>
    private float Sign => IsColumn ? -1f : 1f;

    /// <summary>The data has changed: fills all views again in this frame.</summary>
    public void MarkDataUpdated()
    {
        _isDataUpdated = _isNews = true;
        MarkDirty();
    }

    /// <summary>Lays the list out anew in this frame, as when a row has got room for more.</summary>
    public void MarkDirty() => _prevPosition = Nowhere;

    /// <summary>Moves and lays out at once.</summary>
    public void ForceUpdate() => OnAfterUpdate();

    /// <summary>Frees all views, and with the cache destroys them.</summary>
    public void Clear(bool includeComponentCache)
    {
        foreach (var pool in _componentPoolMap.Values)
            for (var i = 0; i < pool.Size; i++) Free(pool[i]);
        _components.Clear();
        _places.Clear();
        if (includeComponentCache)
        {
            Content.DestroyAllChildren();
            _componentPoolMap.Clear();
            _dragListenerMap.Clear();
        }
        _draggingComponent = null;
        MarkDirty();
    }

    /// <summary>Frees the view of an index.</summary>
    public void Clear(int index)
    {
        if (GetComponentAtIndex(index) is not { } view) return;
        if (view == _draggingComponent) _draggingComponent = null;
        Release(view);
        MarkDirty();
    }

    /// <summary>The views in place; one that shows several indices comes once for each. Nothing may move meanwhile.</summary>
    public IEnumerable<ScrollComponent> ForEachComponent(bool includeInactive)
    {
        foreach (var view in _components.Values)
            if (includeInactive || view.IsUsing) yield return view;
    }

    /// <summary>The same in a list, behind what it holds.</summary>
    public List<ScrollComponent> CopyAllComponents(bool includeInactive, List<ScrollComponent>? list = null)
    {
        list ??= [];
        foreach (var view in _components.Values)
            if (includeInactive || view.IsUsing) list.Add(view);
        return list;
    }

    public IReadOnlyCollection<ScrollComponent> GetAllComponents() => _components.Values;

    /// <summary>The view of an index, or null when it is out of sight.</summary>
    public ScrollComponent? GetComponentAtIndex(int index) => _components.GetValueOrDefault(index);

    public override bool IsDragWanted(PointerEvent pointer) => _isInteractable && base.IsDragWanted(pointer);
    public override bool IsWheelWanted(PointerEvent pointer) => _isInteractable && (OnWheelPastEnd is not null || base.IsWheelWanted(pointer));

    public override void OnDragBegin(PointerEvent pointer)
    {
        if (_isInteractable) base.OnDragBegin(pointer);
    }

    public override void OnDrag(PointerEvent pointer)
    {
        if (_isInteractable) base.OnDrag(pointer);
    }

    public override void OnWheel(PointerEvent pointer)
    {
        if (!_isInteractable) return;
        if (OnWheelPastEnd is not null && pointer.Wheel.Y != 0f)
        {
            var isToStart = pointer.Wheel.Y > 0f;
            var room = Content!.Size[Axis] - ViewLength;
            if (room <= 0f || (isToStart ? Offset <= 1f : Offset >= room - 1f)) OnWheelPastEnd.SafeInvoke(isToStart);
        }
        base.OnWheel(pointer);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        Init();
    }

    protected override void OnRectChange()
    {
        base.OnRectChange();
        MarkDirty();
    }

    protected override void OnAfterUpdate()
    {
        base.OnAfterUpdate();
        Init();
        if (_words != Surroundings.Words) Refresh();
        _words = Surroundings.Words;
        LayOut();
    }

    /// <summary>The content begins empty, and hangs at the start of the window.</summary>
    private void Init()
    {
        if (_isInit || !Content.Exists()) return;
        (_isInit, _words) = (true, Surroundings.Words);
        Content.DestroyAllChildren();
        (IsHorizontal, IsVertical) = (!IsColumn, IsColumn);
        if (IsHorizontal) WheelSensitivity = -MathF.Abs(WheelSensitivity);
        Hang(Content, IsColumn ? 1f : 0f);
    }

    /// <summary>Hangs a rectangle at one point of its parent on the list's axis. It keeps its size.</summary>
    private void Hang(RectTransform rect, float point)
    {
        var size = rect.Size[Axis];
        rect.AnchorMin = OnAxis(rect.AnchorMin, point);
        rect.AnchorMax = OnAxis(rect.AnchorMax, point);
        rect.Pivot = OnAxis(rect.Pivot, point);
        rect.SetSize(Axis, size);
    }

    private Vector2 OnAxis(Vector2 value, float changed) => IsColumn ? value with { Y = changed } : value with { X = changed };
}
