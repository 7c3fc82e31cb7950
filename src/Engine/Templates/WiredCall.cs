using System.Reflection;

namespace Engine;

/// <summary>One call of a wired event: an operation on a part, with the constants that the template gives.</summary>
internal sealed class WiredCall(EngineObject target, MethodInfo method, MethodInvoker invoker, object?[]? constants)
{
    public EngineObject Target => target;
    public MethodInfo Method => method;
    public MethodInvoker Invoker => invoker;

    /// <summary>Null when the operation is handed what the event carries.</summary>
    public object?[]? Constants => constants;

    public static void RunAll(WiredCall[]? calls, object?[] carried)
    {
        if (calls is null) return;
        foreach (var call in calls) call.Run(carried);
    }

    private void Run(object?[] carried)
    {
        if (!target.Exists()) return;
        try { invoker.Invoke(target, (constants ?? carried).AsSpan(0, method.GetParameters().Length)); }
        catch (Exception e) { Scene.App.Log.Exception(e.InnerException ?? e, $"{method.DeclaringType!.Name}.{method.Name} on {Path}"); }
    }

    private Scene Scene => target is Component component ? component.Scene : ((SceneObject)target).Scene;
    private string Path => target is Component component ? component.Object.Path : ((SceneObject)target).Path;
}
