using System.Diagnostics;

namespace Engine;

/// <summary>
/// Start and end of a run, and its breaks: a minimised window is a pause, which stops nothing. Losing the focus is none.
/// </summary>
public sealed class Lifetime
{
    private static readonly TimeSpan LongestWait = TimeSpan.FromSeconds(5);

    private readonly MainThread _mainThread;
    private readonly Log _log;
    private readonly List<Task> _work = [];
    private bool _hasEnded;

    internal Lifetime(MainThread mainThread, Log log) => (_mainThread, _log) = (mainThread, log);

    /// <summary>Raised with true when the window is minimised or hidden, with false when it is back.</summary>
    public event Action<bool>? PauseChanged;

    /// <summary>Raised once, at the end of a run, while everything still stands.</summary>
    public event Action? Quitting;

    /// <summary>Raised last, when nothing is left of the scene.</summary>
    public event Action? Ended;

    /// <summary>An address called the running game, as a link on a page does.</summary>
    public event Action<string>? AddressOpened;

    /// <summary>The address that the game was started with.</summary>
    public string? FirstAddress { get; set; }

    public bool IsPaused { get; private set; }

    /// <summary>The run ends after this frame.</summary>
    public bool IsQuitting { get; private set; }

    public void OpenAddress(string address) => AddressOpened.Raise(address, _log);

    /// <summary>Ends the run, as closing the window does.</summary>
    public void Quit() => IsQuitting = true;

    /// <summary>The end of the run waits for this work, such as a save that is being written; a few seconds at most.</summary>
    public void Await(Task work)
    {
        lock (_work)
        {
            _work.RemoveAll(static done => done.IsCompleted);
            _work.Add(work);
        }
    }

    internal void Follow(Window? window)
    {
        if (window is null) return;
        if (window.IsClosing) Quit();
        if (window.IsMinimized == IsPaused) return;
        IsPaused = window.IsMinimized;
        PauseChanged.Raise(IsPaused, _log);
    }

    internal void End()
    {
        if (_hasEnded) return;
        _hasEnded = IsQuitting = true;
        var outer = SynchronizationContext.Current;
        SynchronizationContext.SetSynchronizationContext(_mainThread);
        Quitting.Raise(_log);
        var start = Stopwatch.GetTimestamp();
        while (IsWorking && Stopwatch.GetElapsedTime(start) < LongestWait)
        {
            _mainThread.Run(); // The work may go on there.
            Thread.Sleep(1);
        }
        SynchronizationContext.SetSynchronizationContext(outer);
        if (IsWorking) _log.Error($"What was still being written after {LongestWait.TotalSeconds} s is cut off.");
    }

    internal void Leave()
    {
        Ended.Raise(_log);
        Ended = null;
    }

    private bool IsWorking
    {
        get
        {
            lock (_work) return _work.Exists(static work => !work.IsCompleted);
        }
    }
}
