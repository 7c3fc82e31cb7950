using System.Numerics;
using Engine;

namespace QuenAsset;

/// <summary>A bar measured by another rectangle, which may stretch with the screen. It goes by the bare value, not by the range.</summary>
public sealed class RectTargetGauge : UIGauge
{
    [Field] private RectTransform _target = null!;

    /// <summary>These take the size of the target, as the picture inside a clip that grows.</summary>
    [Field] private List<RectTransform> _targetFollowers = [];

    /// <summary>Parts of the target's size for the values 0 and 1.</summary>
    [Field] private ToggleValue<MinMaxFloat> _width, _height;

    private bool _isDrawn;
    private SizeTeller? _teller;

    protected override void Refresh()
    {
        _isDrawn = true;
        if (!_target.Exists()) return;
        Vector2 full = _target.Size, size = rectTransform.Size;
        foreach (var follower in _targetFollowers)
            if (follower.Exists()) follower.SetSize(full);
        if (_width.IsEnabled) size.X = full.X * _width.Value.Value(ShownValue);
        if (_height.IsEnabled) size.Y = full.Y * _height.Value.Value(ShownValue);
        rectTransform.SetSize(size);
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        App.Screen.Resized += Refresh;
        if (_target.Exists())
        {
            _teller = _target.Object.GetOrAdd<SizeTeller>();
            _teller.Changed += Refresh;
        }
        // The window may have changed while the gauge was away.
        if (_isDrawn) Refresh();
    }

    protected override void OnDisable()
    {
        App.Screen.Resized -= Refresh;
        if (_teller is not null) _teller.Changed -= Refresh;
        base.OnDisable();
    }
}

/// <summary>Tells others that its object has another size, as when a row has given it its place.</summary>
internal sealed class SizeTeller : Component
{
    public event Action? Changed;

    protected override void OnRectChange() => Changed?.Invoke();
}
