namespace Engine;

/// <summary>Plays one sound at a time. Everything that starts, stops or jumps does so without a click.</summary>
public sealed class AudioSource : Component
{
    private Voice? _voice;
    private int _turn, _start;
    private bool _isPaused;

    /// <summary>What plays. While something plays, a new clip is heard from the next <see cref="Play"/> on.</summary>
    public AudioClip? Clip { get; set; }

    /// <summary>0 to 1; may change while it plays.</summary>
    public float Volume
    {
        get;
        set
        {
            if (!float.IsFinite(value)) return;
            field = Math.Clamp(value, 0f, 1f);
            if (Current is { } voice) voice.Volume = field;
        }
    } = 1f;

    /// <summary>Begins again at the end, without a gap.</summary>
    public bool Loop
    {
        get;
        set
        {
            field = value;
            if (Current is { } voice) voice.IsLooping = value;
        }
    }

    /// <summary>Goes on sounding while everything else is held, from the next <see cref="Play"/> on.</summary>
    public bool IgnoresPause { get; set; }

    /// <summary>Starts by itself whenever it is switched on; the first time in the frame after its creation.</summary>
    public bool PlayOnAwake { get; set; } = true;

    /// <summary>It sounds, or waits for its delay to pass. False while paused.</summary>
    public bool IsPlaying => Current is not null && !_isPaused;

    /// <summary>Seconds from the start of the clip. Set while nothing plays, it is where the next play begins.</summary>
    [NotField]
    public float Time
    {
        get => (float)(Current?.Position ?? _start) / AudioClip.Rate;
        set
        {
            _start = float.IsFinite(value) ? (int)Math.Clamp(value * AudioClip.Rate, 0f, int.MaxValue / 2) : 0;
            if (Current is not null) Begin(0f, _isPaused);
        }
    }

    /// <summary>Plays the clip, from the start unless a <see cref="Time"/> was set.</summary>
    public void Play() => PlayDelayed(0f);

    /// <summary>The same after a while in true seconds.</summary>
    public void PlayDelayed(float seconds) => Begin(seconds, isPaused: false);

    /// <summary>Holds it where it is.</summary>
    public void Pause() => SetPaused(true);

    /// <summary>Goes on after a pause.</summary>
    public void Resume() => SetPaused(false);

    /// <summary>Ends it. The next play begins at the start.</summary>
    public void Stop()
    {
        Current?.Stop();
        (_voice, _start, _isPaused) = (null, 0, false);
    }

    protected override void OnStart() => Awake();

    protected override void OnEnable()
    {
        if (IsStarted) Awake();
    }

    protected override void OnDisable() => Stop();

    /// <summary>The voice that still plays for this source. The mixer gives it to others once it is over.</summary>
    private Voice? Current
    {
        get
        {
            if (_voice is { } voice && (voice.IsOver || voice.Turn != _turn)) (_voice, _isPaused) = (null, false);
            return _voice;
        }
    }

    private void Awake()
    {
        if (PlayOnAwake && Current is null) Play();
    }

    private void Begin(float delay, bool isPaused)
    {
        var start = _start;
        Stop();
        if (!IsLive || !Clip.Exists() || Clip.Frames == 0) return;
        _voice = App.Audio.TakeVoice();
        _voice.Prepare(Clip, start % Clip.Frames, (int)Math.Clamp(delay * AudioClip.Rate, 0f, int.MaxValue / 2), Volume, Loop, isPaused, IgnoresPause);
        (_turn, _isPaused) = (_voice.Turn, isPaused);
        App.Audio.Start(_voice);
    }

    private void SetPaused(bool isPaused)
    {
        if (Current is not { } voice) return;
        voice.IsPaused = _isPaused = isPaused;
    }
}
