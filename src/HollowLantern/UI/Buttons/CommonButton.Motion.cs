using System.Numerics;
using Engine;

namespace HollowLantern;

/// <summary>The motion of a press. Its routines run on the host: a click may well hide the button.</summary>
public sealed partial class CommonButton
{
    private Transform _scaled = null!;
    private Vector3 _restScale;
    private SafeCoroutine? _motion;

    private bool UsesTweens => _tweenSetting.UseTween;

    protected override void OnCreate()
    {
        _scaled = _pivot.OrNull() ?? Transform;
        _restScale = _defaultScale.IsEnabled ? _defaultScale.Value : _scaled.LocalScale;
    }

    protected override void OnEnable()
    {
        if (UsesTweens)
        {
            Rest(_tweenSetting.TweenDown);
            Rest(_tweenSetting.TweenClick);
        }
        else _scaled.LocalScale = _restScale;
        E.SetToggle(_toggleDown, false);
    }

    protected override void OnDisable()
    {
        LetGo();
        E.SetToggle(_toggleDown, false);
        if (_scaled != Transform) return;
        _motion?.Stop();
        _motion = null;
    }

    private void Scale(FromToCurve? curve, CurveDirection direction = CurveDirection.Forward)
    {
        _motion?.Stop();
        if (curve is not { } way) return;
        _motion = Surroundings.Host.StartSafeCoroutine(way.UnscaledRoutine(direction, size =>
        {
            if (this.Exists() && _scaled.Exists()) _scaled.LocalScale = _restScale * size;
        }));
    }

    private void MoveDownTween(bool isDown)
    {
        if (_tweenSetting.TweenDown.OrNull() is { } down)
        {
            down.IsPaused = false;
            down.Set(isDown, isImmediately: false);
        }
        if (_tweenSetting.TweenClick.Exists()) _tweenSetting.TweenClick.HideImmediately();
    }

    private void PlayClickTween()
    {
        if (_tweenSetting.TweenDown.Exists()) _tweenSetting.TweenDown.HideImmediately();
        if (_tweenSetting.TweenClick.Exists()) _tweenSetting.TweenClick.Show();
    }

    /// <summary>The button alone says where its tweens begin.</summary>
    private static void Rest(TweenController? tween)
    {
        if (!tween.Exists()) return;
        tween.InitialState = default;
        tween.HideImmediately();
    }
}
