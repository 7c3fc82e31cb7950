namespace Engine;

internal sealed partial class TemplateReader
{
    /// <summary>
    /// A field that refers to a part, and that the file doesn't set, takes the part of its own name below its object; a list
    /// takes those with its name and a number: "slots1", "slots2".
    /// </summary>
    private void FillByName(Part part)
    {
        foreach (var component in part.Object.ComponentList)
            foreach (var field in types.Fields.Of(component.GetType()).Fields)
            {
                if (field.PartType is not { } item) continue;
                if (part.Fields.Exists(given => given.Component == component && given.Path == field.Name)) continue;
                var isList = item != field.Type;
                var first = isList ? field.Name + 1 : field.Name;
                if (ScopeOf(part, first) is not { } scope) continue;
                if (scope.Parts[first] == part.Object && item.IsInstanceOfType(component)) continue; // Nothing is a part of itself.
                var names = isList ? Enumerable.Range(1, int.MaxValue).Select(n => field.Name + n).TakeWhile(scope.Parts.ContainsKey) : [field.Name];
                Set(part, component, field.Name, new Given(this, scope, part.Outline.Line, string.Join(", ", names.Select(name => "#" + name))));
            }
    }

    /// <summary>Where a part below an object is known by an id: in the file, or in the piece that the object is.</summary>
    private Scope? ScopeOf(Part part, string id)
    {
        foreach (var scope in part.Outline.Insides.Append(part.Scope))
            if (scope.Parts.TryGetValue(id, out var found) && IsBelow(part.Object, found)) return scope;
        return null;
    }

    private bool IsBelow(SceneObject top, EngineObject part)
    {
        var at = part as SceneObject ?? _parts.Find(other => other.Object.ComponentList.Contains((Component)part))?.Object;
        while (at is not null && at != top) at = at.Parent;
        return at is not null;
    }
}
