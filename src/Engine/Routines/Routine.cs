using System.Collections;

namespace Engine;

/// <summary>
/// A running stepwise routine. As a wait object it holds up a routine that yields it until it has ended, in
/// whatever way: at its end, by <see cref="Stop"/>, with its host, or by an exception. That one also ends whoever waits.
/// However it ends, the <c>finally</c> parts of its steps run.
/// </summary>
public sealed class Routine : WaitObject
{
    private readonly RoutineRunner _runner;
    private readonly Stack<IEnumerator> _outer = new();
    private IEnumerator _steps;
    private Exception? _fault;
    private bool _isAdvancing;

    internal Routine(RoutineRunner runner, Component host, IEnumerator steps) => (_runner, Host, _steps) = (runner, host, steps);

    public Component Host { get; }
    public bool IsFinished { get; private set; }
    public override bool IsWaiting => !IsFinished;

    /// <summary>What ended the routine: thrown by itself or by what it waited for.</summary>
    public override Exception? Fault => _fault;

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
        if (!_isAdvancing) Release();
    }

    /// <summary>Runs to the next wait that isn't over yet, or to the end.</summary>
    internal void Advance()
    {
        _isAdvancing = true;
        RunSteps();
        _isAdvancing = false;
        if (IsFinished) Release();
    }

    private void RunSteps()
    {
        // A loop over waits that are always over would never let go of the frame.
        for (var step = 0; step < 1000; step++)
        {
            if (Waiting is WaitObject { Fault: { } lost })
            {
                _fault = lost;
                Stop();
                return;
            }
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
                _fault = e;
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

    /// <summary>Lets steps that will never go on put back what they took.</summary>
    private void Release()
    {
        for (IEnumerator? steps = _steps; steps is not null; _outer.TryPop(out steps))
        {
            try { (steps as IDisposable)?.Dispose(); }
            catch (Exception e) { _runner.Log.Exception(e, $"End of a routine on {Host.Object.Path}"); }
        }
    }
}
