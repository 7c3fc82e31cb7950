using System.Collections;

namespace Engine;

/// <summary>
/// A running stepwise routine. As a wait object it holds up a routine that yields it until it has ended, in
/// whatever way: at its end, by <see cref="Stop"/>, with its host, or by an exception.
/// </summary>
public sealed class Routine : WaitObject
{
    private readonly RoutineRunner _runner;
    private readonly Stack<IEnumerator> _outer = new();
    private IEnumerator _steps;

    internal Routine(RoutineRunner runner, Component host, IEnumerator steps) => (_runner, Host, _steps) = (runner, host, steps);

    public Component Host { get; }
    public bool IsFinished { get; private set; }
    public override bool IsWaiting => !IsFinished;

    /// <summary>What ended the routine, if it threw. It has been logged already.</summary>
    public Exception? Fault { get; private set; }

    internal object? Waiting;
    internal double Due;
    internal long StartFrame;

    /// <summary>Ends the routine; may be called at any time, also from inside it.</summary>
    public void Stop()
    {
        if (IsFinished) return;
        IsFinished = true;
        Waiting = null;
        Host.RunningRoutines?.Remove(this);
    }

    /// <summary>Runs to the next wait that isn't over yet, or to the end.</summary>
    internal void Advance()
    {
        // A loop over waits that are always over would never let go of the frame.
        for (var step = 0; step < 1000; step++)
        {
            object? yielded;
            try
            {
                if (!_steps.MoveNext())
                {
                    if (IsFinished) return;
                    if (_outer.Count == 0) { Stop(); return; }
                    _steps = _outer.Pop();
                    continue;
                }
                yielded = _steps.Current;
            }
            catch (Exception e)
            {
                Fault = e;
                Stop();
                _runner.Log.Exception(e, $"Routine on {Host.Object.Path}");
                return;
            }
            if (IsFinished) return;
            if (yielded is IEnumerator nested)
            {
                _outer.Push(_steps);
                _steps = nested;
                continue;
            }
            if (_runner.MustWait(this, yielded)) return;
        }
        Waiting = null;
    }
}
