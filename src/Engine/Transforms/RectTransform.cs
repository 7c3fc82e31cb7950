using System.Numerics;

namespace Engine;

/// <summary>
/// A rectangle of the interface, hung into its parent's rectangle: the anchors name a part of the parent (0 to 1),
/// the size is that part's size plus <see cref="SizeDelta"/>, and the pivot stands at <see cref="AnchoredPosition"/>
/// from the part's point at the pivot's fraction.
/// </summary>
public sealed class RectTransform : Transform
{
    private Vector2 _anchorMin = new(0.5f, 0.5f), _anchorMax = new(0.5f, 0.5f), _pivot = new(0.5f, 0.5f);
    private Vector2 _anchoredPosition, _sizeDelta = new(100f, 100f);
    private Vector2 _size, _reportedSize = new(float.NaN);
    private float _z;
    private bool _isSizeStale = true, _isReporting;

    // Kept for Layouts.
    internal bool IsLayoutMarked;
    internal Vector2 LaidOutSize = new(float.NaN);

    public Vector2 AnchorMin { get => _anchorMin; set => Set(ref _anchorMin, value, resizes: true); }
    public Vector2 AnchorMax { get => _anchorMax; set => Set(ref _anchorMax, value, resizes: true); }
    public Vector2 Pivot
    {
        get => _pivot;
        set
        {
            if (_pivot == value) return;
            Set(ref _pivot, value, resizes: true);
            // Pictures are built around the pivot.
            if (Object is null) return;
            foreach (var component in Object.ComponentList) (component as Drawable)?.MarkMesh();
        }
    }

    public Vector2 AnchoredPosition { get => _anchoredPosition; set => Set(ref _anchoredPosition, value, resizes: false); }
    public Vector2 SizeDelta { get => _sizeDelta; set => Set(ref _sizeDelta, value, resizes: true); }

    /// <summary>The lower left corner, measured from the lower left anchor.</summary>
    public Vector2 OffsetMin
    {
        get => _anchoredPosition - _sizeDelta * _pivot;
        set
        {
            var change = value - OffsetMin;
            SizeDelta -= change;
            AnchoredPosition += change * (Vector2.One - _pivot);
        }
    }

    /// <summary>The upper right corner, measured from the upper right anchor.</summary>
    public Vector2 OffsetMax
    {
        get => _anchoredPosition + _sizeDelta * (Vector2.One - _pivot);
        set
        {
            var change = value - OffsetMax;
            SizeDelta += change;
            AnchoredPosition += change * _pivot;
        }
    }

    public Vector2 Size
    {
        get
        {
            if (!_isSizeStale) return _size;
            _size = ParentSize * (_anchorMax - _anchorMin) + _sizeDelta;
            _isSizeStale = false;
            return _size;
        }
    }

    /// <summary>The rectangle in its own space, whose origin is the pivot.</summary>
    public Rect Area
    {
        get
        {
            var size = Size;
            return new(-size.X * _pivot.X, -size.Y * _pivot.Y, size.X, size.Y);
        }
    }

    /// <summary>Gives one axis (0 = x, 1 = y) a size, whatever the anchors are.</summary>
    public void SetSize(int axis, float size)
    {
        var part = (ParentSize * (_anchorMax - _anchorMin))[axis];
        SizeDelta = axis == 0 ? _sizeDelta with { X = size - part } : _sizeDelta with { Y = size - part };
    }

    public void SetSize(Vector2 size) => SizeDelta = size - ParentSize * (_anchorMax - _anchorMin);

    /// <summary>Lower left, upper left, upper right, lower right, in the object's own space.</summary>
    public void GetLocalCorners(Span<Vector3> corners)
    {
        var area = Area;
        corners[0] = new(area.XMin, area.YMin, 0f);
        corners[1] = new(area.XMin, area.YMax, 0f);
        corners[2] = new(area.XMax, area.YMax, 0f);
        corners[3] = new(area.XMax, area.YMin, 0f);
    }

    /// <summary>The same in the world.</summary>
    public void GetWorldCorners(Span<Vector3> corners)
    {
        GetLocalCorners(corners);
        for (var i = 0; i < 4; i++) corners[i] = Vector3.Transform(corners[i], World);
    }

    public override Vector3 LocalPosition
    {
        get
        {
            var place = AnchorPoint + _anchoredPosition;
            return new(place.X, place.Y, _z);
        }
        set
        {
            if (_z != value.Z)
            {
                _z = value.Z;
                MarkWorld();
            }
            AnchoredPosition = new Vector2(value.X, value.Y) - AnchorPoint;
        }
    }

    private RectTransform? ParentRect => Object?.Parent?.Transform as RectTransform;
    private Vector2 ParentSize => ParentRect?.Size ?? Vector2.Zero;

    /// <summary>The anchor span's point at the pivot's fraction, in the parent's space.</summary>
    private Vector2 AnchorPoint =>
        ParentRect is { } parent ? parent.Size * (_anchorMin + (_anchorMax - _anchorMin) * _pivot - parent._pivot) : Vector2.Zero;

    private void Set(ref Vector2 field, Vector2 value, bool resizes)
    {
        if (field == value) return;
        field = value;
        if (resizes) MarkSize();
        MarkWorld();
    }

    internal override void OnParentChanged()
    {
        MarkSize();
        MarkWorld();
    }

    internal override void OnPlaced()
    {
        base.OnPlaced();
        _isSizeStale = true;
        if (_isReporting) return;
        _isReporting = true;
        Scene.ResizedRects.Add(this);
    }

    internal override void Take(Transform other)
    {
        base.Take(other);
        if (other is not RectTransform rect) return;
        Hang(rect._anchorMin, rect._anchorMax, rect._pivot, rect._anchoredPosition, rect._sizeDelta);
        _z = rect._z;
    }

    /// <summary>Sets everything at once on a rectangle that is not in the scene yet.</summary>
    internal void Hang(Vector2 anchorMin, Vector2 anchorMax, Vector2 pivot, Vector2 anchoredPosition, Vector2 sizeDelta)
    {
        (_anchorMin, _anchorMax, _pivot) = (anchorMin, anchorMax, pivot);
        (_anchoredPosition, _sizeDelta) = (anchoredPosition, sizeDelta);
        _isSizeStale = true;
    }

    /// <summary>Children hang on size and pivot, so their size and place are worked out anew too.</summary>
    private void MarkSize()
    {
        if (Object is null) return;
        _isSizeStale = true;
        MarkReport();
        foreach (var child in Object.ChildList)
        {
            if (child.Transform is not RectTransform rect) continue;
            if (rect._anchorMin != rect._anchorMax) rect.MarkSize();
            rect.MarkWorld();
        }
    }

    /// <summary>Has the size compared with what the components know, when the frame's sizes are reported.</summary>
    internal void MarkReport()
    {
        if (_isReporting) return;
        _isReporting = true;
        Scene.ResizedRects.Add(this);
    }

    /// <summary>Tells each live component when the size differs from what it was last told; true when the size is a new one.</summary>
    internal bool ReportSize()
    {
        _isReporting = false;
        if (IsDestroyed) return false;
        var size = Size;
        var components = Object.ComponentList;
        for (var i = 0; i < components.Count; i++)
        {
            if (components[i] is not { IsLive: true } component || (component.Hooks & Hooks.RectChange) == 0 || component.KnownSize == size) continue;
            component.KnownSize = size;
            Scene.Run(component, static c => c.CallRectChange());
        }
        if (size == _reportedSize) return false;
        _reportedSize = size;
        return true;
    }
}
