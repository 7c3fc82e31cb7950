using System.Numerics;
using Engine;

namespace HollowLantern;

/// <summary>
/// Flies from one place of the interface to another along a bent path, and follows an end that moves. By true time, also
/// while the game is paused.
/// </summary>
public partial class UIProjectile : UIComponent, IPoolable
{
    /// <summary>Which side the path bends to.</summary>
    public enum SideType { None = 0, Left = 1, Right = 2 }

    /// <summary>What is there until it has arrived.</summary>
    [Field] private SceneObject?[] _body = [];

    [Field] private FxData _fxFire = new(), _fxHit = new();

    /// <summary>The part of the straight way over time; it says how long the flight takes.</summary>
    [Field] private FromToCurve _mainCurve = FromToCurve.Default;

    /// <summary>Further ways along the direction of the start, and across it.</summary>
    [Field] private CurveData _forwardCurve = new(), _sideCurve = new();

    [Field] private SideType _fixedSide;
    [Field] private float _delay;

    /// <summary>Seconds that it stays after its arrival, for the effects of that.</summary>
    [Field] private float _deadTime;

    [Field] private bool _stopIfTargetHidden = true;

    /// <summary>Its object is switched by somebody else.</summary>
    [Field] private bool _maintainActiveState;

    private TargetInfo _start, _end;
    private bool _isTransformTarget, _isSideLeft, _isDead;
    private int _flight;
    private float _distance, _lerpFactor, _currentDuration, _currentDelay, _time;
    private Vector2 _forward;

    // For whoever launched it.
    public int? Id { get; set; }
    public int Value { get; set; }
    public LargeNumber LargeValue { get; set; }

    public bool IsUsing { get; private set; }

    /// <summary>Whether its arrival may be seen. It is heard in any case.</summary>
    protected virtual bool IsLandingSeen => true;

    /// <summary>Once for each flight: at its end, or when it was stopped before.</summary>
    public event Action<UIProjectile>? OnHit;

    /// <summary>Once for each flight, when it is free again.</summary>
    public event Action<UIProjectile>? OnEnd;

    public void Play(TargetInfo start, TargetInfo end, OptionData options = default)
    {
        (_start, _end, _isTransformTarget) = (start, end, end.Transform.Exists());
        var way = _end.Follow() - _start.Follow();
        _distance = way.Length();
        _forward = options.Forward ?? (_distance > 0.00001f ? new Vector2(way.X, way.Y) / _distance : Vector2.Zero);
        _lerpFactor = App.Random.Value;
        _isSideLeft = _fixedSide == SideType.Left || (_fixedSide == SideType.None && App.Random.Value < 0.5f);
        _currentDuration = options.Duration ?? _mainCurve.Duration;
        _currentDelay = options.Delay ?? _delay;
        (_time, _isDead) = (0f, false);
        _flight++;

        var isDelayed = _currentDelay > 0f;
        E.SetActive(_body, !isDelayed);
        _fxFire.Clear();
        _fxHit.Clear();
        Transform.Position = _start.Position;
        (Enabled, IsUsing) = (true, true);
        if (!_maintainActiveState) Object.SetActive(true);
        if (!isDelayed) _fxFire.Play();
    }

    public void Stop()
    {
        var flight = _flight;
        RaiseOnce(ref OnHit);
        if (flight != _flight) return; // Launched anew by who heard of it.
        if (!_maintainActiveState) E.Deactivate(this);
        (Enabled, IsUsing) = (false, false);
        RaiseOnce(ref OnEnd);
    }

    protected override void OnAfterUpdate()
    {
        if (!IsUsing) return;
        var step = App.Clock.UnscaledDelta;
        if (_currentDelay > 0f)
        {
            _currentDelay -= step;
            if (_currentDelay > 0f) return;
            E.SetActive(_body, true);
            _fxFire.Play();
        }
        if (_isDead)
        {
            if (_time >= _deadTime) Stop();
        }
        else if (_stopIfTargetHidden && _isTransformTarget && !(_end.Transform.Exists() && _end.Transform.Object.IsActive)) Stop();
        else if (_time >= _currentDuration) Arrive();
        else Move();
        _time += step;
    }

    private void Arrive()
    {
        E.SetActive(_body, false);
        Transform.Position = _end.Follow();
        _fxHit.Play(IsLandingSeen);
        (_time, _isDead) = (0f, true);
        RaiseOnce(ref OnHit);
    }

    private void Move()
    {
        var (start, end) = (_start.Follow(), _end.Follow());
        var part = _currentDuration > 0f ? _time / _currentDuration : 1f;
        var ahead = _forwardCurve.Evaluate(part, _lerpFactor, _distance);
        var aside = _sideCurve.Evaluate(part, _lerpFactor, _distance) * (_isSideLeft ? 1f : -1f);
        var place = start + (end - start) * _mainCurve.Evaluate(_time);
        Transform.Position = place + new Vector3(ahead * _forward + aside * new Vector2(_forward.Y, -_forward.X), 0f);
    }

    private void RaiseOnce(ref Action<UIProjectile>? raised)
    {
        var handlers = raised;
        raised = null;
        handlers.SafeInvoke(this);
    }
}
