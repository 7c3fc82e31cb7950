using Engine;

namespace QuenAsset;

/// <summary>
/// Raises callbacks that may be missing. An exception is logged and goes no further; it ends that raise, so the
/// handlers after it are skipped this time.
/// </summary>
public static class EventExtension
{
    public static void SafeInvoke(this Action? callback)
    {
        try { callback?.Invoke(); }
        catch (Exception e) { Surroundings.Log.Exception(e); }
    }

    public static void SafeInvoke<T>(this Action<T>? callback, T arg)
    {
        try { callback?.Invoke(arg); }
        catch (Exception e) { Surroundings.Log.Exception(e); }
    }

    public static void SafeInvoke<T1, T2>(this Action<T1, T2>? callback, T1 arg1, T2 arg2)
    {
        try { callback?.Invoke(arg1, arg2); }
        catch (Exception e) { Surroundings.Log.Exception(e); }
    }

    public static void SafeInvoke<T1, T2, T3>(this Action<T1, T2, T3>? callback, T1 arg1, T2 arg2, T3 arg3)
    {
        try { callback?.Invoke(arg1, arg2, arg3); }
        catch (Exception e) { Surroundings.Log.Exception(e); }
    }

    public static void SafeInvoke<T1, T2, T3, T4>(this Action<T1, T2, T3, T4>? callback, T1 arg1, T2 arg2, T3 arg3, T4 arg4)
    {
        try { callback?.Invoke(arg1, arg2, arg3, arg4); }
        catch (Exception e) { Surroundings.Log.Exception(e); }
    }

    /// <summary>Calls that a template wired log their exceptions themselves, each on its own.</summary>
    public static void SafeInvoke(this WiredEvent wired) => wired.Invoke();

    public static void SafeInvoke<T>(this WiredEvent<T> wired, T arg) => wired.Invoke(arg);

    public static void SafeInvoke<T1, T2>(this WiredEvent<T1, T2> wired, T1 arg1, T2 arg2) => wired.Invoke(arg1, arg2);
}
