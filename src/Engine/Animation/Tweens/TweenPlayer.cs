namespace Engine;

/// <summary>
/// Moves properties together over a time. It plays by itself while it is switched on, from the first frame after its
/// creation; an owner that wants to lead switches it off and samples it.
/// </summary>
public sealed class TweenPlayer : Component
{
    private readonly Action _step;
    private Tween[] _tweens = [];
    private Tween[]? _ordered;
    private UpdatePhase _phase, _registeredPhase;
    private bool _isRegistered;
    private float _time;

    public TweenPlayer() => _step = Step;

    public Tween[] Tweens
    {
        get => _tweens;
        set => (_tweens, _ordered) = (value, null);
    }

    /// <summary>Seconds from one end to the other.</summary>
    public float Duration { get; set; } = 1f;

    public TimeMode TimeMode { get; set; }
    public WrapMode WrapMode { get; set; }

    /// <summary>The ends at which the player switches itself off.</summary>
    public ArrivalStops ArrivalStops { get; set; } = ArrivalStops.Both;

    public PlayDirection Direction { get; set; }

    /// <summary>The part of the frame in which it moves.</summary>
    public UpdatePhase Phase
    {
        get => _phase;
        set
        {
            _phase = value;
            if (!_isRegistered) return;
            Unregister();
            Register();
        }
    }

    /// <summary>Takes the pose of its time when it is created, before it plays.</summary>
    public bool SampleOnAwake { get; set; } = true;

    /// <summary>Raised when it reaches the end, going forward; on a loop at the end of each round.</summary>
    public event Action? ForwardArrived;

    /// <summary>Raised when it is back at the start.</summary>
    public event Action? BackArrived;

    /// <summary>Where it stands between its ends, from 0 to 1. Setting it takes the pose at once.</summary>
    [NotField]
    public float NormalizedTime
    {
        get => Duration > 0f ? _time / Duration : 1f;
        set
        {
            value = Math.Clamp(value, 0f, 1f);
            _time = value * Math.Max(0f, Duration);
            Sample(value);
        }
    }

    /// <summary>Plays from the start, or from the end back.</summary>
    public void Play(PlayDirection direction = PlayDirection.Forward)
    {
        Direction = direction;
        NormalizedTime = direction == PlayDirection.Forward ? 0f : 1f;
        Enabled = true;
    }

    /// <summary>Poses everything for a moment between 0 and 1, whatever the player's own time is.</summary>
    public void Sample(float normalizedTime)
    {
        if (!this.Exists()) return;
        foreach (var tween in _ordered ?? Order()) tween.Sample(normalizedTime);
    }

    protected override void OnCreate()
    {
        if (SampleOnAwake) Sample(NormalizedTime);
    }

    protected override void OnStart() => Register();

    protected override void OnEnable()
    {
        if (IsStarted) Register();
    }

    protected override void OnDisable() => Unregister();

    private void Register()
    {
        if (_isRegistered) return;
        _isRegistered = true;
        _registeredPhase = _phase;
        App.FrameCallbacks.Register(_phase, _step);
    }

    private void Unregister()
    {
        if (!_isRegistered) return;
        _isRegistered = false;
        App.FrameCallbacks.Unregister(_registeredPhase, _step);
    }

    private void Step()
    {
        var isForward = Direction == PlayDirection.Forward;
        var (before, end) = (_time, isForward ? Math.Max(0f, Duration) : 0f);
        var step = App.Clock.DeltaOf(TimeMode);
        _time = isForward ? _time + step : _time - step;
        var hasArrived = isForward ? _time >= end : _time <= end;
        if (hasArrived) Arrive(isForward);
        Sample(NormalizedTime);
        // One that was told not to stop stays at the end in silence.
        if (!hasArrived || (before == end && Enabled)) return;
        if (isForward) ForwardArrived.Raise(App.Log);
        else BackArrived.Raise(App.Log);
    }

    private void Arrive(bool isForward)
    {
        var beyond = isForward ? _time - Duration : -_time;
        _time = isForward ? Math.Max(0f, Duration) : 0f;
        if ((ArrivalStops & (isForward ? ArrivalStops.Forward : ArrivalStops.Back)) != 0)
        {
            Enabled = false;
            return;
        }
        if (WrapMode == WrapMode.Clamp || Duration <= 0f) return;
        // A stall longer than a round drops whole rounds.
        beyond %= Duration;
        if (WrapMode == WrapMode.PingPong) Direction = isForward ? PlayDirection.Back : PlayDirection.Forward;
        _time = isForward == (WrapMode == WrapMode.Loop) ? beyond : Duration - beyond;
    }

    /// <summary>Sorts the tweens by their start, so that a later one takes over from an earlier one of the same thing.</summary>
    private Tween[] Order()
    {
        foreach (var tween in _tweens) tween.Bind(Object);
        _ordered = [.. _tweens.OrderBy(static tween => tween.Start)];
        for (var i = 0; i < _ordered.Length; i++)
        {
            _ordered[i].IsLater = false;
            for (var earlier = 0; earlier < i; earlier++) _ordered[i].IsLater |= _ordered[i].MovesSameAs(_ordered[earlier]);
        }
        return _ordered;
    }
}
