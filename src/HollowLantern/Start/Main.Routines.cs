using System.Collections;
using Engine;

namespace HollowLantern;

/// <summary>Work for later frames. A caller that is gone by then, or an action that is missing, does nothing.</summary>
public partial class Main
{
    /// <summary>Starts a stepwise routine that goes on whatever happens to the screen that wanted it.</summary>
    public static SafeCoroutine StartSafeCoroutine(IEnumerator routine) => new(Instance, routine);

    public static SafeCoroutine NextFrame(Action? action) => StartSafeCoroutine(Later(null, action));
    public static SafeCoroutine NextFrame(EngineObject caller, Action? action) => StartSafeCoroutine(Later(null, action, caller));

    /// <summary>After seconds of true time.</summary>
    public static SafeCoroutine DelayedCall(float delay, Action? action) => StartSafeCoroutine(Later(new(delay, isUnscaled: true), action));
    public static SafeCoroutine DelayedCall(EngineObject caller, float delay, Action? action) => StartSafeCoroutine(Later(new(delay, isUnscaled: true), action, caller));

    private static IEnumerator Later(WaitForSeconds? wait, Action? action, EngineObject? caller = null)
    {
        yield return wait;
        if (caller is null || caller.Exists()) action?.Invoke();
    }
}
