namespace HollowLantern;

/// <summary>The clock of a game. It goes as long as nobody paused it and its scale is above 0.</summary>
public sealed class GameTime
{
    private float _scale = 1f;
    private bool _isPaused;

    public event Action<float>? OnScaleChanged;
    public event Action<bool>? OnPauseStateChanged;

    /// <summary>Steps that took time.</summary>
    public int Frame { get; private set; }

    /// <summary>Seconds. As doubles, since a battle may go on for months.</summary>
    public double Time { get; private set; }
    public double UnscaledTime { get; private set; }

    /// <summary>Length of the last step, 0 while the clock stands.</summary>
    public float DeltaTime { get; private set; }
    public float UnscaledDeltaTime { get; private set; }

    public float Scale
    {
        get => _scale;
        set
        {
            var wasPaused = IsPaused;
            value = Math.Max(value, 0f);
            if (value == _scale) return;
            _scale = value;
            OnScaleChanged.SafeInvoke(value);
            if (IsPaused != wasPaused) OnPauseStateChanged.SafeInvoke(IsPaused);
        }
    }

    public bool IsPaused
    {
        get => _isPaused || _scale <= 0f;
        set
        {
            if (value == _isPaused) return;
            _isPaused = value;
            OnPauseStateChanged.SafeInvoke(value);
        }
    }

    public void Process(float deltaTime)
    {
        if (IsPaused)
        {
            DeltaTime = UnscaledDeltaTime = 0f;
            return;
        }
        Frame++;
        Time += DeltaTime = _scale * deltaTime;
        UnscaledTime += UnscaledDeltaTime = deltaTime;
    }

    public void Reset()
    {
        Frame = 0;
        (Time, UnscaledTime, DeltaTime, UnscaledDeltaTime) = (0, 0, 0f, 0f);
        Scale = 1f;
        IsPaused = false;
    }
}
