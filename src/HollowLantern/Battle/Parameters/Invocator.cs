namespace HollowLantern;

/// <summary>
/// Tells when to act: once, at a pace, or a number of times spread over a while. Ask it every frame; whoever comes late is
/// told one due time after the other.
/// </summary>
public sealed partial class Invocator
{
    public enum ModeType { Once, PerSecond, Period, Count }

    private const float InvokePerSecondMax = 60f;

    public ModeType Mode;

    /// <summary>Times a second, seconds from one to the next, or how many times, as the mode says.</summary>
    public ParameterValue Value = new();

    /// <summary>Seconds before the first.</summary>
    public ParameterValue Delay = new();

    /// <summary>At most so often.</summary>
    public ToggleParameter LimitCount = new("0");

    /// <summary>Whole seconds after which it ends, when that is before the time it was made ready for.</summary>
    public ToggleParameter LimitDuration = new("0");

    private float _value, _delay, _limitDuration;
    private int _intValue, _limitCount;

    /// <summary>When the next falls due.</summary>
    public float Time { get; private set; }
    public int InvocationCount { get; private set; }

    /// <summary>When the latest fell due, which may be before the frame that asked.</summary>
    public float LastInvokedTime { get; private set; }

    public bool IsFinished => Mode switch
    {
        ModeType.Once => InvocationCount > 0,
        ModeType.PerSecond or ModeType.Period => InvocationCount > 0 && (IsCountReached || Time >= _limitDuration),
        // All of them may fall on the end, or beyond it, when the delay takes all the time: then only their number ends them.
        ModeType.Count => InvocationCount > 0 && (IsCountReached || Time > _limitDuration || InvocationCount >= _intValue),
        _ => Time >= _delay,
    };

    private bool IsCountReached => _limitCount > 0 && InvocationCount >= _limitCount;

    /// <summary>Begins anew, with the parameters as they stand now, for so many seconds.</summary>
    public void Ready(float duration)
    {
        Reset();
        var value = Finite(Value);
        _value = Mode switch
        {
            ModeType.Once => Math.Max(value, 0f),
            ModeType.PerSecond => Math.Clamp(value, 0f, InvokePerSecondMax),
            ModeType.Period => Math.Max(value, 1f / InvokePerSecondMax),
            ModeType.Count => Math.Max(value, 1f),
            _ => value,
        };
        _delay = Finite(Delay);
        _intValue = (int)MathF.Round(_value, MidpointRounding.ToEven);
        _limitCount = LimitCount.Get()?.IntValue ?? 0;
        var limit = LimitDuration.Get()?.IntValue ?? 0;
        _limitDuration = limit > 0 && limit < duration ? limit : duration;
    }

    /// <summary>What is written may read as no number at all, and a due time of that kind would never be over.</summary>
    private static float Finite(ParameterValue? value) => value?.Get().FloatValue is { } number && float.IsFinite(number) ? number : 0f;

    /// <summary>Whether to act now, given the seconds since the start. Once a call at most.</summary>
    public bool Check(float time)
    {
        if (IsFinished || time < _delay) return false;
        switch (Mode)
        {
            case ModeType.Once:
                (LastInvokedTime, InvocationCount) = (_delay, 1);
                return true;
            case ModeType.PerSecond: return Invoke(time, _delay + (InvocationCount + 1) / _value);
            case ModeType.Period: return Invoke(time, _delay + (InvocationCount + 1) / (1f / _value));
            case ModeType.Count: return (_intValue >= 2 || InvocationCount == 0) && Invoke(time, SpreadTime(InvocationCount + 1));
            default: return false;
        }
    }

    /// <summary>Counts from the start again; the parameters stay as they were read.</summary>
    public void Reset() => (Time, InvocationCount, LastInvokedTime) = (0f, 0, 0f);

    /// <summary>The last one falls exactly on the end: a rounding error beyond it would lose it.</summary>
    private float SpreadTime(int index) => _intValue < 2 || index == _intValue - 1
        ? _limitDuration
        : _delay + (float)index / (_intValue - 1) * (_limitDuration - _delay);

    private bool Invoke(float time, float next)
    {
        if (time < Time) return false;
        InvocationCount++;
        LastInvokedTime = Math.Max(Time, _delay);
        Time = next;
        return true;
    }
}
