using Backend.Local;
using Engine;

namespace HollowLantern;

/// <summary>
/// Gives the service's answers to the game: in a later frame than the call, in the order of the calls. In a driven run, whose frames
/// pass faster than a disk answers, a frame waits for the calls of those before it, so that equal runs stay equal.
/// </summary>
internal sealed class ServiceCalls : ICallKeeper, IDisposable
{
    /// <summary>A driven run goes on rather than stand still for ever.</summary>
    private static readonly TimeSpan LongestWait = TimeSpan.FromSeconds(10);

    private readonly Application _app;
    /// <summary>The end of the game waits so long for calls that are under way, since the service may have given something out by then.</summary>
    private static readonly TimeSpan LongestEnd = TimeSpan.FromSeconds(0.3);

    private readonly Queue<Call> _calls = [];
    private readonly TaskCompletionSource _allAnswered = new();
    private volatile bool _isEnding;

    public ServiceCalls(Application app)
    {
        _app = app;
        app.FrameCallbacks.Register(UpdatePhase.Update, Run);
        app.Lifetime.Quitting += OnQuit;
    }

    /// <summary>Its clock goes on with the frames.</summary>
    public bool IsDriven => _app.Options.Time is SteppedTime;

    /// <summary>In seconds.</summary>
    public double Delay { get; set; }

    private sealed class Call
    {
        public required long Frame, Due;
        public Action? Answer;
    }

    public Action<Action> Begin()
    {
        var time = _app.Options.Time;
        var call = new Call { Frame = _app.Clock.Frame, Due = time.GetTimestamp() + (long)(Delay * time.TimestampFrequency) };
        lock (_calls) _calls.Enqueue(call);
        return answer =>
        {
            lock (_calls)
            {
                call.Answer = answer;
                Monitor.PulseAll(_calls);
            }
            if (_isEnding) _app.MainThread.Post(Run);
        };
    }

    public void Dispose()
    {
        _app.FrameCallbacks.Unregister(UpdatePhase.Update, Run);
        _app.Lifetime.Quitting -= OnQuit;
    }

    /// <summary>Frames stand still from now on.</summary>
    private void OnQuit()
    {
        _isEnding = true;
        _app.MainThread.Post(Run);
        lock (_calls)
        {
            if (_calls.Count > 0) _app.Lifetime.Await(IsDriven ? _allAnswered.Task : Task.WhenAny(_allAnswered.Task, Task.Delay(LongestEnd)));
        }
    }

    private void Run()
    {
        while (Take() is { } answer) answer();
        if (_isEnding && _calls.Count == 0) _allAnswered.TrySetResult();
    }

    private Action? Take()
    {
        lock (_calls)
        {
            if (!_calls.TryPeek(out var call) || !IsDue(call)) return null;
            if (call.Answer is null && IsDriven && !_isEnding) Monitor.Wait(_calls, LongestWait);
            if (call.Answer is null) return null;
            _calls.Dequeue();
            return call.Answer;
        }
    }

    private bool IsDue(Call call)
    {
        if (call.Due <= _app.Options.Time.GetTimestamp()) return _isEnding || call.Frame < _app.Clock.Frame;
        if (!_isEnding) return false;
        if (IsDriven) return true; // Its clock stands still by now.
        _app.MainThread.Post(Run); // Looks again.
        return false;
    }
}
