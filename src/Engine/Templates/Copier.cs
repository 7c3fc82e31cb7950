using System.Collections;

namespace Engine;

/// <summary>
/// Copies objects with everything below them: all fields as they are now, none of what else a component keeps. What
/// pointed into the source points into the copy.
/// </summary>
internal sealed class Copier(FieldTables tables, Log log)
{
    public FieldTables Tables => tables;

    /// <summary>Gives the copy and, of one part, what it became there. No hook has run: the copy lies on the shelf.</summary>
    public (SceneObject Copy, EngineObject Part) Copy(SceneObject source, EngineObject part)
    {
        var copy = CopyTree(source);
        copy.Shelve();
        Fill(source);
        var copiedPart = part.Copy!;
        Forget(source);
        return (copy, copiedPart);
    }

    /// <summary>A field's value for the copy.</summary>
    public object? CopyOf(object? value)
    {
        switch (value)
        {
            case null or string: return value;
            case EngineObject part: return part.Copy ?? part;
            case IWired wired: return wired.Calls.Length == 0 ? wired : wired.With(Array.ConvertAll(wired.Calls, CopyOf));
            case Array array: return CopyOf(array);
            case IList list when value.GetType().IsGenericType: return CopyOf(list);
        }
        var type = value.GetType();
        if (tables.IsPlain(type)) return value;
        var table = tables.Of(type);
        if (table.Fields.Length == 0) return value;
        var copy = table.Create();
        if (!type.IsValueType) table.Copy(value, copy, this);
        else foreach (var field in table.Fields) field.Set(copy, CopyOf(field.Get(value)));
        return copy;
    }

    private Array CopyOf(Array array)
    {
        var copy = (Array)array.Clone();
        if (tables.IsPlain(array.GetType().GetElementType()!)) return copy;
        for (var i = 0; i < copy.Length; i++) copy.SetValue(CopyOf(copy.GetValue(i)), i);
        return copy;
    }

    private IList CopyOf(IList list)
    {
        var copy = (IList)Activator.CreateInstance(list.GetType())!;
        foreach (var item in list) copy.Add(CopyOf(item));
        return copy;
    }

    private WiredCall CopyOf(WiredCall call) =>
        new(call.Target.Copy ?? call.Target, call.Method, call.Invoker, call.Constants is { } constants ? Array.ConvertAll(constants, CopyOf) : null);

    /// <summary>Objects with empty components, each source linked to its copy.</summary>
    private static SceneObject CopyTree(SceneObject source)
    {
        var copy = new SceneObject(source.Scene, source.Name, source.Rect is not null, source.IsActiveSelf) { Layer = source.Layer };
        source.Copy = copy;
        copy.Transform.Take(source.Transform);
        source.Transform.Copy = copy.Transform;
        foreach (var component in source.ComponentList)
            if (component is not Transform && !component.IsDestroyed) 
            {
                var copied = (Component)Activator.CreateInstance(component.GetType(), nonPublic: true)!;
                copy.Reserve(copied);
                component.Copy = copied;
            }
        foreach (var child in source.ChildList)
            if (!child.IsDestroyed) copy.Adopt(CopyTree(child));
        return copy;
    }

    private void Fill(SceneObject source)
    {
        foreach (var component in source.ComponentList)
        {
            if (component.Copy is not Component copy || copy is Transform) continue;
            try { tables.Of(component.GetType()).Copy(component, copy, this); }
            catch (Exception e) { log.Exception(e, $"Copying {component.GetType().Name} on {source.Path}"); }
            copy.Object = (SceneObject)source.Copy!;
        }
        foreach (var child in source.ChildList)
            if (child.Copy is not null) Fill(child);
    }

    private static void Forget(SceneObject source)
    {
        source.Copy = null;
        foreach (var component in source.ComponentList) component.Copy = null;
        foreach (var child in source.ChildList) Forget(child);
    }
}
