using Engine;

namespace QuenAsset;

/// <summary>A slider with two ends. Its value changes at once, and the knob follows.</summary>
public sealed class Switch : UIComponent
{
    [Field] private RectTransform? _handle;

    /// <summary>Parts of the track: one is seen as far as it is on, the other for the rest.</summary>
    [Field] private RectTransform? _onElement, _offElement;

    [Field] private DeltaTimeType _deltaTime;

    /// <summary>Where the knob stands, from off to on.</summary>
    [Field] private FromToCurve _curve = FromToCurve.Default;

    [Field] private bool _isOn;
    private float _transitionTime;

    public enum DeltaTimeType { Scaled = 0, Unscaled = 1 }

    /// <summary>Raised whenever the value is set, also to what it was.</summary>
    public event Action<bool>? OnValueChanged;

    public bool IsOn { get => _isOn; set => Set(value, false); }

    public void Set(bool isOn, bool isImmediately)
    {
        _isOn = isOn;
        OnValueChanged?.Invoke(isOn);
        if (isImmediately) Arrive();
    }

    public void Toggle() => Set(!_isOn, false);

    public void ToggleImmediately()
    {
        Toggle();
        Arrive();
    }

    protected override void OnCreate() => Refresh();

    protected override void OnUpdate()
    {
        if (_transitionTime == (_isOn ? _curve.Duration : 0f)) return;
        var seconds = _deltaTime == DeltaTimeType.Scaled ? App.Clock.Delta : App.Clock.UnscaledDelta;
        _transitionTime = _isOn ? Math.Min(_transitionTime + seconds, _curve.Duration) : Math.Max(_transitionTime - seconds, 0f);
        Refresh();
    }

    private void Arrive()
    {
        _transitionTime = _isOn ? _curve.Duration : 0f;
        Refresh();
    }

    private void Refresh()
    {
        if (_handle.Exists()) _handle.AnchoredPosition = _handle.AnchoredPosition with { X = _curve.Evaluate(_transitionTime) };
        var (share, track) = (_curve.Duration > 0f ? _transitionTime / _curve.Duration : 1f, rectTransform.SizeDelta);
        if (_onElement.Exists()) _onElement.SizeDelta = track with { X = share * track.X };
        if (_offElement.Exists()) _offElement.SizeDelta = track with { X = (1f - share) * track.X };
    }
}
