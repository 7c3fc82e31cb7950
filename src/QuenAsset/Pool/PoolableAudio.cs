using Engine;

namespace QuenAsset;

/// <summary>Plays a sound.</summary>
public sealed class PoolableAudio : PoolablePlayer
{
    [NullError] private readonly AudioSource? _audioSource;
    private float _time, _end;
    private bool _isPaused;
    private Action? _onFinish;
    private SafeCoroutine? _fadeRoutine;

    public AudioSource? AudioSource => _audioSource;

    /// <summary>What it plays; null when it was stopped.</summary>
    public AudioClip? Clip { get; private set; }

    /// <summary>0 to 1.</summary>
    public float Volume
    {
        get => _audioSource.Exists() ? _audioSource.Volume : 0f;
        set { if (_audioSource.Exists()) _audioSource.Volume = value; }
    }

    /// <summary>A looping sound plays until it is stopped.</summary>
    /// <param name="time">Where to go on in the clip, for a player that is playing already; else it begins at the start.</param>
    /// <param name="delay">Seconds until it begins.</param>
    public void Play(StopActionType stopAction, AudioClip? clip, float volume, float time, float delay, bool loop, Action? onFinish)
    {
        if (!clip.Exists() || !_audioSource.Exists())
        {
            onFinish?.Invoke();
            return;
        }
        delay = Math.Max(delay, 0f);
        (Clip, _onFinish, _isPaused) = (clip, onFinish, false);
        (_time, _end) = (0f, delay + clip.Length);

        var start = _audioSource.IsPlaying ? time : 0f;
        _audioSource.Stop();
        (_audioSource.Clip, _audioSource.Volume, _audioSource.Loop, _audioSource.Time) = (clip, volume, loop, start);
        Enabled = !loop;
        Begin(stopAction);
        _audioSource.PlayDelayed(delay);
    }

    /// <summary>Holds the sound, and the time until the player is free.</summary>
    public void Pause()
    {
        if (!_audioSource.Exists()) return;
        _audioSource.Pause();
        _isPaused = true;
    }

    public void Resume()
    {
        if (!_audioSource.Exists()) return;
        _audioSource.Resume();
        _isPaused = false;
    }

    public void Stop()
    {
        _fadeRoutine?.Stop(); // It would go on in the next sound.
        Clip = null;
        if (_audioSource.Exists())
        {
            _audioSource.Stop();
            (_audioSource.Clip, _audioSource.Loop) = (null, false);
        }
        PutAway(this);
        var onFinish = _onFinish;
        _onFinish = null;
        Free();
        onFinish?.Invoke();
    }

    /// <summary>Moves the volume along a curve in true time, in place of the fade that was under way. The sound goes on after it.</summary>
    public void Fade(FromToCurve curve, Action<PoolableAudio>? onEnd)
    {
        _fadeRoutine?.Stop();
        _fadeRoutine = new SafeCoroutine(Surroundings.Host, curve.UnscaledRoutine(value => Volume = value, () =>
        {
            _fadeRoutine = null;
            onEnd?.Invoke(this);
        }));
    }

    protected override void OnUpdate()
    {
        if (_isPaused || !IsUsing) return;
        _time += App.Clock.UnscaledDelta; // A fast game doesn't play its sounds faster.
        if (_time >= _end) Stop();
    }
}
