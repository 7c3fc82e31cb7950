using System.Numerics;
using Engine;

namespace HollowLantern;

/// <summary>What drifts across the sky: a stretch of the way after another, each along curves of its own.</summary>
public sealed class TakePhotoObject : ShotTarget
{
    /// <summary>Below this it is gone.</summary>
    private const float Ground = -1000f;

    [Field] private Easing _easingX = new(new Interpolation(InterpolationKind.Linear)), _easingY = new(new Interpolation(InterpolationKind.Linear));

    /// <summary>What the curves are worth, to either side and upwards.</summary>
    [Field] private MinMaxFloat _easingValueX, _easingValueY;
    [Field] private MinMaxFloat _easingDuration, _easingScale;

    /// <summary>Added upwards in each second.</summary>
    [Field] private MinMaxFloat _downSpeed;

    private bool _isEasing;
    private float _time, _duration, _valueX, _valueY, _down;
    private Vector2 _start;

    protected override void OnUpdate()
    {
        if (!_isEasing) Begin();
        _time += App.Clock.Delta;
        var part = _duration > 0f ? Math.Min(_time / _duration, 1f) : 1f;
        var place = _start + new Vector2(_easingX.Eval(part) * _valueX, _easingY.Eval(part) * _valueY + _down * _time);
        rectTransform.AnchoredPosition = place;
        _isEasing = _time < _duration;
        if (place.Y < Ground) Object.SetActive(false);
    }

    private void Begin()
    {
        var random = UserData.Rand;
        var scale = _easingScale.Rand(random);
        (_isEasing, _time, _start) = (true, 0f, rectTransform.AnchoredPosition);
        _duration = scale * _easingDuration.Rand(random);
        _valueX = scale * _easingValueX.Rand(random);
        _valueY = scale * _easingValueY.Rand(random);
        _down = scale * _downSpeed.Rand(random);
        if (random.NextDouble() < 0.5) _valueX = -_valueX;
    }
}
