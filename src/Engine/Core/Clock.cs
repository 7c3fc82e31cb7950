namespace Engine;

/// <summary>The frame clocks: seconds of this frame and since the start, scaled by <see cref="TimeScale"/> and true.</summary>
public sealed class Clock
{
    private float _timeScale = 1f;

    /// <summary>Length of this frame, scaled. 0 while the game is paused.</summary>
    public float Delta { get; private set; }

    /// <summary>True length of this frame, also after a stall.</summary>
    public float UnscaledDelta { get; private set; }

    /// <summary>Scaled seconds since the start. Held as a double: a float loses milliseconds within hours.</summary>
    public double Time { get; private set; }

    public double UnscaledTime { get; private set; }

    public long Frame { get; private set; }

    /// <summary>0 pauses, 1 is normal speed.</summary>
    public float TimeScale
    {
        get => _timeScale;
        set => _timeScale = float.IsFinite(value) ? Math.Max(0f, value) : _timeScale;
    }

    /// <summary>Scaled time takes no longer frame than this: what was held up, or asleep, goes on where it stood.</summary>
    public double LongestFrame { get; set; } = double.MaxValue;

    internal void Advance(double seconds)
    {
        Frame++;
        UnscaledDelta = (float)seconds;
        UnscaledTime += seconds;
        var scaled = Math.Min(seconds, LongestFrame) * _timeScale;
        Delta = (float)scaled;
        Time += scaled;
    }
}
