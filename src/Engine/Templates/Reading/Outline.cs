namespace Engine;

/// <summary>
/// An element on its way to becoming an object. While its tag names a piece, the piece's root takes the tag's place:
/// what the user wrote goes over what the piece says.
/// </summary>
internal sealed class Outline
{
    private readonly TemplateReader _reader;

    public Outline(TemplateReader reader, Written written)
    {
        _reader = reader;
        Tag = written.Element.Name;
        Name = written.Element["id"] ?? Tag;
        (Line, File) = (written.Element.Line, written.Scope.File);
        Attributes = Read(written.Element, written.Scope);
        Children = [.. written.Element.Children.Select(child => written with { Element = child })];
        var file = File;
        while (reader.FindPiece(Tag, file) is { } piece)
        {
            if (written.Scope.Depth + Insides.Count > 40) throw new FieldException($"\"{Tag}\" contains itself");
            Enter(piece, written.Scope);
            file = piece.Path;
        }
    }

    /// <summary>In the end a component class, or "Group" for a plain object.</summary>
    public string Tag { get; private set; }

    public string Name { get; }
    public int Line { get; }
    public string File { get; }
    public List<(string Name, Given Value)> Attributes { get; private set; }
    public List<Written> Children { get; private set; }

    /// <summary>The ids that the object has, each where it is known by it.</summary>
    public List<(Scope Scope, string Id)> Ids { get; } = [];

    /// <summary>The pieces it was made of, from the outside in.</summary>
    public List<Scope> Insides { get; } = [];

    /// <summary>Takes an attribute out, so that it isn't read as a field.</summary>
    public string? Take(string name)
    {
        var at = Attributes.FindIndex(attribute => attribute.Name == name);
        if (at < 0) return null;
        var text = Attributes[at].Value.Text;
        Attributes.RemoveAt(at);
        return text;
    }

    private void Enter(Template piece, Scope user)
    {
        var root = piece.Element!;
        var inside = new Scope(piece.Path)
        {
            Depth = user.Depth + Insides.Count + 1,
            Slot = [.. Children.Where(child => child.Element.IsThing || child.Element.Name == TemplateReader.Slot)],
        };
        _reader.ReadTaken(inside, root);

        var outer = new List<(string Name, Given Value)>();
        foreach (var (name, value) in Attributes)
        {
            if (inside.Parameters.ContainsKey(name)) inside.Parameters[name] = value;
            else if (name.IndexOf('.') is var dot and > 0 && char.IsLower(name[0]) && piece.HasPart(name[..dot])) inside.Changes.Add((name[..dot], name[(dot + 1)..], value));
            else outer.Add((name, value));
        }
        Attributes = [.. Read(root, inside).Where(own => !outer.Exists(other => Replaces(other.Name, own.Name))), .. outer];
        Children =
        [
            .. root.Children.Where(child => child.Name != TemplateReader.Takes).Select(child => new Written(child, inside)),
            .. Children.Where(child => !inside.Slot.Contains(child)),
        ];
        foreach (var (scope, id) in Ids) if (scope != inside) scope.Pieces.TryAdd(id, inside);
        if (Insides.Count > 0) Insides[^1].Base = inside;
        Insides.Add(inside);
        Tag = root.Name;
    }

    private static bool Replaces(string outer, string own) =>
        (outer == own && own != "with") || (outer is "at" or "margin" && own is "at" or "margin");

    private List<(string Name, Given Value)> Read(TemplateElement element, Scope scope)
    {
        var attributes = new List<(string Name, Given Value)>();
        foreach (var (name, text, line) in element.Attributes)
        {
            if (name == "id") Ids.Add((scope, text));
            else attributes.Add((name, _reader.Give(scope, text, line)));
        }
        if (element["id"] is { } own)
            foreach (var (part, field, value) in scope.Changes)
                if (part == own)
                {
                    attributes.RemoveAll(attribute => Replaces(field, attribute.Name));
                    attributes.Add((field, value));
                }
        return attributes;
    }
}
