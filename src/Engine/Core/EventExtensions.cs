namespace Engine;

/// <summary>Raises events so that a handler that throws is logged and the others still run.</summary>
internal static class EventExtensions
{
    public static void Raise(this Action? handlers, Log log)
    {
        foreach (var handler in Delegate.EnumerateInvocationList(handlers))
        {
            try { handler(); }
            catch (Exception e) { log.Exception(e, handler.Method.Name); }
        }
    }

    public static void Raise<T>(this Action<T>? handlers, T value, Log log)
    {
        foreach (var handler in Delegate.EnumerateInvocationList(handlers))
        {
            try { handler(value); }
            catch (Exception e) { log.Exception(e, handler.Method.Name); }
        }
    }
}
