namespace Engine;

/// <summary>A clock that goes on only when it is told to, with the time zone that it was given. Timers made from it follow it.</summary>
public sealed class SteppedTime(DateTimeOffset start, TimeZoneInfo zone) : TimeProvider
{
    private readonly Lock _gate = new();
    private readonly PriorityQueue<Timer, long> _timers = new();
    private double _seconds;
    private long _ticks;

    /// <summary>Another one is a journey.</summary>
    public TimeZoneInfo Zone { get; set; } = zone;

    public override TimeZoneInfo LocalTimeZone => Zone;
    public override long TimestampFrequency => TimeSpan.TicksPerSecond;

    public override DateTimeOffset GetUtcNow() => start.ToUniversalTime().AddTicks(GetTimestamp());

    public override long GetTimestamp() => Interlocked.Read(ref _ticks);

    /// <summary>Goes on by some seconds; timers that fall due on the way run now, each at its own moment.</summary>
    public void Advance(double seconds)
    {
        // Whole ticks would lose a second within days of sixtieths.
        _seconds += seconds;
        var end = (long)Math.Round(_seconds * TimeSpan.TicksPerSecond);
        while (TakeDue(end) is { } timer) timer.Ring();
        Interlocked.Exchange(ref _ticks, end);
    }

    public override ITimer CreateTimer(TimerCallback callback, object? state, TimeSpan dueTime, TimeSpan period)
    {
        var timer = new Timer(this, callback, state);
        timer.Change(dueTime, period);
        return timer;
    }

    private Timer? TakeDue(long end)
    {
        lock (_gate)
        {
            while (_timers.TryPeek(out var timer, out var due) && due <= end)
            {
                _timers.Dequeue();
                if (timer.Due != due) continue; // Changed or stopped since.
                Interlocked.Exchange(ref _ticks, due);
                return timer;
            }
            return null;
        }
    }

    private sealed class Timer(SteppedTime time, TimerCallback callback, object? state) : ITimer
    {
        private TimeSpan _period;

        /// <summary>The moment of the next ring, or −1.</summary>
        public long Due { get; private set; } = -1;

        public bool Change(TimeSpan dueTime, TimeSpan period)
        {
            lock (time._gate)
            {
                _period = period;
                Due = dueTime < TimeSpan.Zero ? -1 : time.GetTimestamp() + dueTime.Ticks;
                if (Due >= 0) time._timers.Enqueue(this, Due);
            }
            return true;
        }

        public void Ring()
        {
            Change(_period > TimeSpan.Zero ? _period : Timeout.InfiniteTimeSpan, _period);
            callback(state);
        }

        public void Dispose() => Change(Timeout.InfiniteTimeSpan, Timeout.InfiniteTimeSpan);

        public ValueTask DisposeAsync()
        {
            Dispose();
            return default;
        }
    }
}
