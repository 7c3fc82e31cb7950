using System.Collections;
using Engine;

namespace QuenAsset;

/// <summary>
/// A routine on a host that may be missing or hidden: then it never runs and counts as finished. Yield it to wait for
/// its end, in whatever way it comes: by itself, by <see cref="Stop"/>, by an exception, or with its host.
/// </summary>
public sealed class SafeCoroutine : WaitObject
{
    private readonly Routine? _run;

    public SafeCoroutine(Component? host, IEnumerator routine)
    {
        ArgumentNullException.ThrowIfNull(routine);
        if (!host.Exists() || !host.Object.IsActive) return;
        IsExecuted = true;
        _run = host.StartRoutine(routine);
    }

    /// <summary>Whether the host could start it.</summary>
    public bool IsExecuted { get; }

    public override bool IsWaiting => _run is { IsFinished: false };

    /// <summary>What ended the routine, if it threw. A routine that waits for this one ends with it too.</summary>
    public override Exception? Fault => _run?.Fault;

    /// <summary>Ends it now; may be called at any time, also from inside the routine.</summary>
    public void Stop() => _run?.Stop();
}
