using Engine;

namespace QuenAsset;

// A gauge may run to a new value instead of jumping there.
public abstract partial class Gauge
{
    /// <summary>Seconds on the way to a new value while it is in sight; 0 shows it at once. Not for rows that are used again.</summary>
    [Field] private float _glide;

    private Action? _step;
    private bool _isGliding;
    private float _from, _passed;
    private long _firstFrame;

    /// <summary>What is to be drawn: the ratio, or a step on the way to it.</summary>
    protected float ShownRatio => _isGliding ? _from + (Ratio - _from) * (1f - MathF.Pow(1f - _passed / _glide, 3f)) : Ratio;

    /// <summary>The same as a value.</summary>
    protected float ShownValue => _isGliding ? _range.Value(ShownRatio) : _value;

    protected override void OnEnable() => _firstFrame = App.Clock.Frame;
    protected override void OnDisable() => EndGlide();

    private void Glide(float from)
    {
        // What a screen shows first is simply there.
        if (!IsLive || _glide <= 0f || from == Ratio || App.Clock.Frame == _firstFrame) return;
        (_from, _passed) = (from, 0f);
        if (_isGliding) return;
        _isGliding = true;
        App.FrameCallbacks.Register(UpdatePhase.Update, _step ??= Step);
    }

    private void Step()
    {
        _passed += App.Clock.UnscaledDelta;
        if (_passed >= _glide) EndGlide();
        else Refresh();
    }

    private void EndGlide()
    {
        if (!_isGliding) return;
        _isGliding = false;
        App.FrameCallbacks.Unregister(UpdatePhase.Update, _step!);
        Refresh();
    }
}
