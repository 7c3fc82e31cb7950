namespace Engine;

/// <summary>A value on a track from left to right, set by pressing or dragging.</summary>
public class Slider : Selectable, IDrag
{
    [Field] private float _min, _max = 1f, _value;
    [Field] private RectTransform? _fill, _handle;
    private float _grab;
    [Field(Name = "change")] private WiredEvent<float> _wiredChange;

    /// <summary>Grows from the left of its parent up to the value.</summary>
    public RectTransform? Fill { get => _fill; set { _fill = value; Show(); } }

    /// <summary>Moves along the width of its parent, which is the track.</summary>
    public RectTransform? Handle { get => _handle; set { _handle = value; Show(); } }

    public float Min { get => _min; set { _min = value; Limit(); } }
    public float Max { get => _max; set { _max = value; Limit(); } }

    /// <summary>Always between <see cref="Min"/> and <see cref="Max"/>.</summary>
    public float Value
    {
        get => _value;
        set
        {
            if (float.IsNaN(value)) return;
            value = Math.Clamp(value, _min, Math.Max(_min, _max));
            if (_value == value) return;
            _value = value;
            Show();
            _wiredChange.Invoke(value);
            if (Changed is not null) Changed.Raise(value, App.Log);
        }
    }

    /// <summary>Raised with the new value, whoever changed it.</summary>
    public event Action<float>? Changed;

    public override void OnPointerDown(PointerEvent pointer)
    {
        base.OnPointerDown(pointer);
        if (!IsPressed) return;
        // Pressed on the handle, it stays where it is under the pointer; anywhere else it jumps there.
        var onHandle = _handle.OrNull() is { } handle && handle.Area.Contains(pointer.PositionIn(handle));
        _grab = onHandle ? FractionAt(pointer) - Fraction : 0f;
        Follow(pointer);
    }

    public virtual void OnDrag(PointerEvent pointer)
    {
        if (IsPressed) Follow(pointer);
    }

    protected override void OnCreate() => Limit();

    private float Fraction => _max > _min ? (_value - _min) / (_max - _min) : 0f;

    private void Follow(PointerEvent pointer) => Value = _min + (_max - _min) * Math.Clamp(FractionAt(pointer) - _grab, 0f, 1f);

    private float FractionAt(PointerEvent pointer)
    {
        var track = _handle.OrNull()?.Parent as RectTransform ?? Rect!;
        var area = track.Area;
        return area.Width > 0f ? (pointer.PositionIn(track).X - area.XMin) / area.Width : 0f;
    }

    private void Limit()
    {
        Value = _value;
        Show();
    }

    private void Show()
    {
        if (_fill.OrNull() is { } fill) fill.AnchorMax = fill.AnchorMax with { X = Fraction };
        if (_handle.OrNull() is not { } handle) return;
        handle.AnchorMin = handle.AnchorMin with { X = Fraction };
        handle.AnchorMax = handle.AnchorMax with { X = Fraction };
    }
}
