namespace Engine;

/// <summary>One use of a template file: what "#name" and "{name}" mean there.</summary>
internal sealed class Scope(string file)
{
    public string File => file;

    /// <summary>The object that the file's root element became.</summary>
    public SceneObject? Root { get; set; }

    /// <summary>By id: objects, and components that have an id of their own.</summary>
    public Dictionary<string, EngineObject> Parts { get; } = new(StringComparer.Ordinal);

    /// <summary>The insides of parts that are pieces, by the id of the part.</summary>
    public Dictionary<string, Scope> Pieces { get; } = new(StringComparer.Ordinal);

    /// <summary>When this file's root is a piece itself, that piece.</summary>
    public Scope? Base { get; set; }

    /// <summary>What a piece takes, with what its user gave.</summary>
    public Dictionary<string, Given> Parameters { get; } = new(StringComparer.Ordinal);

    /// <summary>Fields of parts of this piece that its user changed from outside.</summary>
    public List<(string Part, string Field, Given Value)> Changes { get; } = [];

    /// <summary>The things that the user of this piece wrote inside it.</summary>
    public List<Written> Slot { get; init; } = [];

    public bool IsSlotUsed { get; set; }

    /// <summary>How many pieces deep this use is, to notice one that contains itself.</summary>
    public int Depth { get; init; }

    /// <summary>"close", or "frame/close" for a part inside a part that is a piece.</summary>
    public EngineObject? Find(string path)
    {
        var cut = path.IndexOf('/');
        for (var scope = this; scope is not null; scope = scope.Base)
        {
            if (cut < 0 && scope.Parts.TryGetValue(path, out var part)) return part;
            if (cut >= 0 && scope.Pieces.TryGetValue(path[..cut], out var piece)) return piece.Find(path[(cut + 1)..]);
        }
        return null;
    }
}

/// <summary>An element and the use of the file that it stands in.</summary>
internal readonly record struct Written(TemplateElement Element, Scope Scope);
