using Engine;

namespace QuenAsset;

/// <summary>Waits for several routines. Missing ones don't count.</summary>
public sealed class SafeCoroutineSet(params IReadOnlyList<SafeCoroutine?> safeCoroutines) : WaitObject
{
    public override bool IsWaiting
    {
        get
        {
            for (var i = 0; i < safeCoroutines.Count; i++)
                if (safeCoroutines[i] is { IsWaiting: true }) return true;
            return false;
        }
    }

    /// <summary>What the first of them threw that did; the others have ended by then.</summary>
    public override Exception? Fault
    {
        get
        {
            for (var i = 0; i < safeCoroutines.Count; i++)
                if (safeCoroutines[i]?.Fault is { } fault) return fault;
            return null;
        }
    }
}

/// <summary>Waits for a task, however it ends.</summary>
public sealed class WaitForTask(Task task) : WaitObject
{
    public override bool IsWaiting => !task.IsCompleted;
}

/// <summary>Waits that are shared, so that routines make no garbage. They keep no state: many may wait by one.</summary>
public static class YieldInstructionCache
{
    private static readonly Dictionary<float, WaitForSeconds> Seconds = [];

    public static readonly WaitForEndOfFrame WaitForEndOfFrame = new();
    public static readonly WaitForFixedUpdate WaitForFixedUpdate = new();

    public static WaitForSeconds WaitForSeconds(float seconds)
    {
        if (!Seconds.TryGetValue(seconds, out var wait)) Seconds[seconds] = wait = new(seconds);
        return wait;
    }
}
