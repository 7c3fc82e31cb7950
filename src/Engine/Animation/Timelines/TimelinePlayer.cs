namespace Engine;

/// <summary>What moves a timeline on: a clock, or its owner by hand.</summary>
public enum TimelineClock { Scaled, Unscaled, Manual }

/// <summary>
/// Plays a timeline. At the end the time stays at the duration, so that an owner can wait for it; the next play
/// begins at 0.
/// </summary>
public sealed class TimelinePlayer : Component
{
    private readonly Action _step;
    private readonly Dictionary<string, object?> _bindings = [];
    private Timeline? _timeline;
    private TrackMixer[]? _mixers;
    private float _time;
    private bool _isRegistered, _isUnderWay, _hasEnded;

    public TimelinePlayer() => _step = Step;

    public Timeline? Timeline
    {
        get => _timeline;
        set
        {
            if (_timeline == value) return;
            Stop();
            (_timeline, _mixers) = (value, null);
            Duration = value.Exists() ? value.Duration : 0f;
        }
    }

    public float Duration { get; private set; }

    /// <summary>Seconds into the timeline. Setting it shows nothing yet; see <see cref="Evaluate"/>.</summary>
    [NotField]
    public float Time
    {
        get => _time;
        set => (_time, _hasEnded) = (Math.Clamp(value, 0f, Duration), false);
    }

    /// <summary>1 is normal, 30 fast-forward.</summary>
    public float Speed { get; set; } = 1f;

    public TimelineClock Clock { get; set; }

    /// <summary>Starts by itself whenever it is switched on; the first time in the frame after its creation.</summary>
    public bool PlayOnAwake { get; set; } = true;

    public bool IsLooping { get; set; }
    public bool IsPlaying { get; private set; }

    /// <summary>Gives a track, by its name, something else to work on than what its target names.</summary>
    public void Bind(string track, object? target)
    {
        _bindings[track] = target;
        if (_mixers is null) return;
        for (var i = 0; i < _mixers.Length; i++)
            if (_timeline!.Tracks[i].Name == track) _mixers[i].Binding = target;
    }

    /// <summary>Starts at the current time, goes on after a pause, or begins anew after the end.</summary>
    public void Play()
    {
        if (!this.Exists() || !_timeline.Exists() || IsPlaying) return;
        if (_hasEnded) Time = 0f;
        IsPlaying = true;
        if (!_isUnderWay)
        {
            _isUnderWay = true;
            foreach (var mixer in Mixers()) mixer.OnPlay();
        }
        Refresh();
    }

    public void Pause()
    {
        IsPlaying = false;
        Refresh();
    }

    /// <summary>Ends the play and goes back to 0. What was shown last stays.</summary>
    public void Stop()
    {
        Pause();
        (_isUnderWay, Time) = (false, 0f);
    }

    /// <summary>Shows the current time once.</summary>
    public void Evaluate()
    {
        if (!_timeline.Exists()) return;
        foreach (var mixer in Mixers()) mixer.Process();
    }

    protected override void OnCreate()
    {
        if (!_timeline.Exists()) return;
        foreach (var mixer in Mixers()) mixer.Rest();
    }

    protected override void OnStart() => Begin();

    protected override void OnEnable()
    {
        if (IsStarted) Begin();
    }

    protected override void OnDisable() => Stop();

    private void Begin()
    {
        if (PlayOnAwake) Play();
        Refresh();
    }

    /// <summary>Takes part in the frame exactly while there is something to move.</summary>
    private void Refresh()
    {
        var mustRegister = IsPlaying && IsLive && Clock != TimelineClock.Manual;
        if (mustRegister == _isRegistered) return;
        _isRegistered = mustRegister;
        if (mustRegister) App.FrameCallbacks.Register(UpdatePhase.Update, _step);
        else App.FrameCallbacks.Unregister(UpdatePhase.Update, _step);
    }

    private void Step()
    {
        var time = _time + Speed * (Clock == TimelineClock.Unscaled ? App.Clock.UnscaledDelta : App.Clock.Delta);
        var isOver = time >= Duration;
        if (isOver && IsLooping && Duration > 0f)
        {
            time %= Duration;
            isOver = false;
        }
        Time = time;
        Evaluate();
        if (!isOver || !IsPlaying) return;
        (_isUnderWay, _hasEnded) = (false, true);
        Pause();
    }

    /// <summary>All mixers with the times of now.</summary>
    private TrackMixer[] Mixers()
    {
        _mixers ??= CreateMixers();
        foreach (var mixer in _mixers)
            foreach (var input in mixer.Inputs) input.Time = (_time - input.Clip.Start) * input.Clip.Speed;
        return _mixers;
    }

    private TrackMixer[] CreateMixers() => [.. _timeline!.Tracks.Select(track =>
    {
        var mixer = track.CreateMixer();
        mixer.Inputs = [.. track.Clips.Select(static clip => new ClipInput(clip))];
        if (_bindings.TryGetValue(track.Name, out var bound)) mixer.Binding = bound;
        else if ((track.Target.Length == 0 ? Object : Object.Find(track.Target)) is { } target) mixer.Binding = track.FindBinding(target);
        return mixer;
    })];
}
