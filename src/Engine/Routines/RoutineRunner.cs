using System.Collections;

namespace Engine;

/// <summary>Resumes every routine once per frame, or when what it yielded says so.</summary>
public sealed class RoutineRunner(Clock clock, Log log)
{
    private readonly List<Routine> _running = [];

    internal Log Log => log;

    /// <summary>
    /// Starts a routine on a component; its first step runs inside the call. It ends when the component's object
    /// becomes inactive or is destroyed, and goes on when only the component is switched off.
    /// </summary>
    public Routine Start(Component host, IEnumerator steps)
    {
        ArgumentNullException.ThrowIfNull(steps);
        var routine = new Routine(this, host, steps);
        if (!host.Exists() || !host.Object.IsActive)
        {
            routine.Stop();
            return routine;
        }
        (host.RunningRoutines ??= []).Add(routine);
        routine.StartFrame = clock.Frame;
        routine.Advance();
        if (!routine.IsFinished) _running.Add(routine);
        return routine;
    }

    /// <summary>Ends every routine of a component.</summary>
    public void StopAll(Component host)
    {
        if (host.RunningRoutines is not { Count: > 0 } routines) return;
        for (var i = routines.Count - 1; i >= 0; i--)
            if (i < routines.Count) routines[i].Stop();
    }

    internal void RunFrame() => Resume(static (runner, routine) => runner.IsDue(routine));

    internal void RunEndOfFrame() => Resume(static (_, routine) => routine.Waiting is WaitForEndOfFrame);


    /// <summary>Keeps what a routine yielded; false when there is nothing to wait for.</summary>
    internal bool MustWait(Routine routine, object? yielded)
    {
        routine.Waiting = yielded;
        switch (yielded)
        {
            case WaitForSeconds wait:
                routine.Due = (wait.IsUnscaled ? clock.UnscaledTime : clock.Time) + wait.Seconds;
                return true;
            case WaitObject wait:
                return IsWaiting(wait);
            default:
                return true;
        }
    }

    /// <summary>A routine that was started earlier in this frame has had its step.</summary>
    private bool IsDue(Routine routine) => routine.StartFrame != clock.Frame && !IsHeldUp(routine);

    private bool IsHeldUp(Routine routine) => routine.Waiting switch
    {
        WaitForSeconds wait => (wait.IsUnscaled ? clock.UnscaledTime : clock.Time) < routine.Due,
        WaitForEndOfFrame => true,
        WaitObject wait => IsWaiting(wait),
        _ => false,
    };

    private bool IsWaiting(WaitObject wait)
    {
        try { return wait.IsWaiting; }
        catch (Exception e)
        {
            log.Exception(e, wait.GetType().Name);
            return false;
        }
    }

    private void Resume(Func<RoutineRunner, Routine, bool> isDue)
    {
        // Routines started meanwhile have had their step for this frame.
        var count = _running.Count;
        for (var i = 0; i < count; i++)
        {
            var routine = _running[i];
            if (!routine.IsFinished && isDue(this, routine)) routine.Advance();
        }
        _running.RemoveAll(static routine => routine.IsFinished);
    }
}
