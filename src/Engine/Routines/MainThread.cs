using System.Collections.Concurrent;

namespace Engine;

/// <summary>
/// Brings continuations of tasks and calls from other threads back to the main thread, where they run once per
/// frame; and holds calls that are due later.
/// </summary>
public sealed class MainThread(Clock clock, Log log) : SynchronizationContext
{
    private readonly ConcurrentQueue<(SendOrPostCallback Call, object? State)> _posted = new();
    private readonly PriorityQueue<Action, (double Due, long Order)> _delayed = new();
    private readonly int _thread = Environment.CurrentManagedThreadId;
    private long _order;

    public override void Post(SendOrPostCallback call, object? state) => _posted.Enqueue((call, state));

    public override void Send(SendOrPostCallback call, object? state)
    {
        if (Environment.CurrentManagedThreadId == _thread) { call(state); return; }
        using var done = new ManualResetEventSlim();
        Post(s => { try { call(s); } finally { done.Set(); } }, state);
        done.Wait();
    }

    /// <summary>Runs a call on the main thread, in this frame or the next.</summary>
    public void Post(Action call) => Post(static c => ((Action)c!)(), call);

    /// <summary>Calls back after unscaled seconds; in the next frame when they aren't positive.</summary>
    public void After(float seconds, Action call) =>
        _delayed.Enqueue(call, (Math.Max(clock.UnscaledTime + seconds, Math.BitIncrement(clock.UnscaledTime)), _order++));

    /// <summary>Goes on in the next frame.</summary>
    public Task NextFrame()
    {
        var source = new TaskCompletionSource();
        After(0f, source.SetResult);
        return source.Task;
    }

    internal void Run()
    {
        while (_delayed.TryPeek(out var call, out var at) && at.Due <= clock.UnscaledTime)
        {
            _delayed.Dequeue();
            Try(static c => ((Action)c!)(), call);
        }
        for (var left = _posted.Count; left > 0 && _posted.TryDequeue(out var posted); left--) Try(posted.Call, posted.State);
    }

    private void Try(SendOrPostCallback call, object? state)
    {
        try { call(state); }
        catch (Exception e) { log.Exception(e, "Call on the main thread"); }
    }
}
