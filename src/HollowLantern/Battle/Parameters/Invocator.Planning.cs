namespace HollowLantern;

// What will be, asked of one that isn't running: each question starts it and sets it back.
public sealed partial class Invocator
{
    /// <summary>The number, from 0, of the latest that is due by then; -1 before the first.</summary>
    public int GetIndex(float duration, float time) => CountUntil(duration, time) - 1;

    public int GetAllTimingCount(float duration) => CountUntil(duration, duration);

    /// <summary>All due times.</summary>
    public IEnumerable<float> ForEachAllTiming(float duration)
    {
        Ready(duration);
        while (Check(duration)) yield return LastInvokedTime;
        Reset();
    }

    public Invocator Copy()
    {
        var copy = new Invocator();
        copy.CopyFrom(this);
        return copy;
    }

    public void CopyFrom(Invocator? other)
    {
        if (other is null) return;
        Mode = other.Mode;
        (Value ??= new()).CopyFrom(other.Value);
        (Delay ??= new()).CopyFrom(other.Delay);
        (LimitCount, LimitDuration) = (other.LimitCount.Copy(), other.LimitDuration.Copy());
        (Time, InvocationCount, LastInvokedTime) = (other.Time, other.InvocationCount, other.LastInvokedTime);
        (_value, _delay, _limitDuration, _intValue, _limitCount) =
            (other._value, other._delay, other._limitDuration, other._intValue, other._limitCount);
    }

    private int CountUntil(float duration, float time)
    {
        Ready(duration);
        var count = 0;
        while (Check(time)) count++;
        Reset();
        return count;
    }
}
