namespace Engine;

internal sealed partial class TemplateReader
{
    private SceneObject? _current;

    /// <summary>Fills a record or an asset from the attributes and elements that its element holds.</summary>
    public void ReadFields(object owner, FieldTable table, Given given)
    {
        foreach (var (name, text, line) in given.Element!.Attributes) Set(owner, table, name, Give(given.Scope, text, line));
        foreach (var child in given.Element.Children) Set(owner, table, child.Name, new Given(this, given.Scope, child));
        CheckRequired(owner, table, given.Scope.File, given.Line);
    }

    private void CheckRequired(object owner, FieldTable table, string file, int line)
    {
        foreach (var field in table.Fields)
            if (field.IsMissing(field.Get(owner)))
                Note(file, line, $"{table.Type.Name}.{field.Name} is required: {(field.PartType is not null ? $"a part below with the id \"{field.Name}\", or " : "")}{field.Name}=\"…\". A field that may be missing is declared with a ?");
    }

    /// <summary>An attribute's value with "{name}" replaced by what the piece was given.</summary>
    public Given Give(Scope scope, string text, int line)
    {
        if (scope.Parameters.Count == 0 || !text.Contains('{')) return new Given(this, scope, line, text);
        // Taken over as a whole, a value still means what it meant where it was written.
        if (text[0] == '{' && text[^1] == '}' && scope.Parameters.TryGetValue(text[1..^1], out var whole)) return whole;
        foreach (var (name, value) in scope.Parameters)
            if (text.Contains($"{{{name}}}")) text = text.Replace($"{{{name}}}", value.Text);
        if (text.IndexOf('{') is var start and >= 0 && start + 1 < text.Length && char.IsLower(text[start + 1]))
            Note(scope.File, line, $"\"{text}\": this piece takes {string.Join(", ", scope.Parameters.Keys)}");
        return new Given(this, scope, line, text);
    }

    /// <summary>Finds what a field refers to: "#part" of the same file, else an asset or another template by its path.</summary>
    public object? FindObject(Given given, Type type)
    {
        var text = given.Text;
        if (text.Length == 0) return null;
        if (text[0] == '#') return As(FindPart(given, text), type, text);
        if (!FieldTables.IsAsset(type))
            return As(templates.Resources.Load<Template>(text, log: false)?.Root ?? throw new FieldException($"there is no template \"{text}\"; a part of this file is written \"#{text}\""), type, text);
        return templates.Resources.Load(type, text) ?? throw new FieldException($"there is no {type.Name} \"{text}\"");
    }

    /// <summary>The part of a name like "#close" or "#frame/close"; without a name the file's root.</summary>
    public EngineObject FindPart(Given given, string? name)
    {
        if (name is null) return given.Scope.Root ?? throw new FieldException("only objects can be called");
        if (name == "#this" && _current is not null) return _current;
        return given.Scope.Find(name[1..]) ?? throw new FieldException($"there is no part \"{name}\"{Names.Suggest(name, given.Scope.Parts.Keys.Select(id => "#" + id))}");
    }

    /// <summary>What can be called on a part: its components, then the object itself.</summary>
    public static IEnumerable<EngineObject> TargetsIn(EngineObject part) =>
        part is SceneObject made ? [.. made.ComponentList.Skip(1), made, made.Transform] : [part];

    private static EngineObject As(EngineObject part, Type type, string text)
    {
        if (type.IsInstanceOfType(part)) return part;
        // Who takes any component means what the object is, not where it is.
        var found = part is SceneObject made ? made.ComponentList.Find(component => type.IsInstanceOfType(component) && (component is not Transform || type != typeof(Component))) : null;
        return found ?? throw new FieldException($"\"{text}\" has no {type.Name}");
    }

    /// <summary>Refuses a text that names nothing, as <see cref="FieldAttribute.Names"/> asks.</summary>
    internal void CheckNames(string kind, object? value) => templates.CheckNames(kind, value);

    private void Set(Part part, Component component, string path, Given value)
    {
        _current = part.Object;
        var table = types.Fields.Of(component.GetType());
        if (Set(component, table, path, value) || component is not Drawable) return;
        // Without its sprite an image would be a white box.
        if (table.Find(path) is { } field && FieldTables.IsAsset(field.Type)) component.Enabled = false;
    }

    private bool Set(object owner, FieldTable table, string path, Given value) =>
        TryRead(value.Scope, value.Line, () =>
        {
            try { SetField(owner, table, path, value); }
            catch (FieldException e) { throw new FieldException($"{table.Type.Name}.{path}: {e.Message}"); }
            return null;
        }, out _);

    private void SetField(object owner, FieldTable table, string path, Given value)
    {
        var dot = path.IndexOf('.');
        var name = dot < 0 ? path : path[..dot];
        var field = table.Find(name) ?? throw new FieldException($"there is no such field{Names.Suggest(name, table.Fields.Select(field => field.Name))}");
        if (dot < 0)
        {
            var read = Values.Read(value, field.Type, value.IsText(out _) ? null : field.Get(owner));
            // A name may be wrapped in a type of its own, as one that can be switched off is.
            if (field.Names is { } kind) templates.CheckNames(kind, read is not (null or string or IEnumerable<string>) && value.IsText(out var written) ? written : read);
            field.Set(owner, read);
            return;
        }
        var record = field.Get(owner) ?? types.Fields.Of(field.Type).Create();
        SetField(record, types.Fields.Of(record.GetType()), path[(dot + 1)..], value);
        field.Set(owner, record);
    }
}
