using System.Xml;

namespace Engine;

/// <summary>
/// Reads template files: objects, pieces that other templates are made of, and data assets. The resource store asks it for
/// everything of the kind "template" or "data".
/// </summary>
public sealed class Templates
{
    /// <summary>The kinds of resource that template files are.</summary>
    public const string ObjectKind = "template", DataKind = "data";

    private const string Pieces = "Pieces/";

    private readonly Log _log;
    private readonly ComponentTypes _types;
    private readonly Dictionary<string, DataAsset> _unfinished = [];
    private readonly Dictionary<string, Func<string, bool>> _names = [];

    internal Templates(Scene scene, ResourceStore resources, Log log)
    {
        (Scene, Resources, _log, _types) = (scene, resources, log, scene.Types);
        Values = new FieldValues(_types);
        resources.Register(ObjectKind, (entry, bytes) => ReadTemplate(entry.Path, bytes));
        resources.Register(DataKind, (entry, bytes) => ReadData(entry.Path, bytes));
        resources.Changed += _ => Version++;
    }

    /// <summary>How values are written; upper assemblies add their types here.</summary>
    public FieldValues Values { get; }

    /// <summary>Hears of every fault instead of the log: the content check.</summary>
    public Action<Fault>? FaultFound { get; set; }

    /// <summary>Goes up when content changes in a development build: a template may be made of others, so all are built anew.</summary>
    internal int Version { get; private set; }

    internal Scene Scene { get; }
    internal ResourceStore Resources { get; }

    /// <summary>Tells which names of a kind exist, for fields marked with it; kinds that nobody told of are not looked up.</summary>
    public void KnowNames(string kind, Func<string, bool> exists) => _names[kind] = exists;

    /// <summary>Whether a file describes objects or a data asset.</summary>
    public string KindOf(Stream file)
    {
        using var reader = XmlReader.Create(file, new XmlReaderSettings { IgnoreComments = true });
        try { return reader.MoveToContent() == XmlNodeType.Element && _types.Find<DataAsset>(reader.Name) is not null ? DataKind : ObjectKind; }
        catch (XmlException) { return ObjectKind; }
    }

    /// <summary>A tag means a template of that name beside the file, else one in "Pieces", else a component.</summary>
    internal Template? FindPiece(string tag, string file)
    {
        var beside = file[..(file.LastIndexOf('/') + 1)] + tag;
        if (beside == file || Pieces + tag == file) return null;
        return Resources.Load<Template>(beside, log: false) ?? Resources.Load<Template>(Pieces + tag, log: false);
    }

    internal bool IsPiece(string file) => file.StartsWith(Pieces, StringComparison.Ordinal);

    internal TemplateReader NewReader(List<Fault> faults) => new(this, _types, faults);

    internal bool Knows(string kind, string name) => !_names.TryGetValue(kind, out var exists) || exists(name);

    internal void CheckNames(string kind, object? value)
    {
        foreach (var name in value as IEnumerable<string> ?? [value as string ?? ""])
            if (name.Length > 0 && !Knows(kind, name)) throw new FieldException($"there is no {kind} \"{name}\"");
    }

    internal void Report(List<Fault> faults)
    {
        foreach (var fault in faults)
        {
            if (FaultFound is not null) FaultFound(fault);
            else _log.Error(fault.ToString());
        }
    }

    private Template ReadTemplate(string path, ReadOnlyMemory<byte> bytes)
    {
        var faults = new List<Fault>();
        return new Template(this, path, ReadElement(path, bytes, faults), faults) { Name = path[(path.LastIndexOf('/') + 1)..] };
    }

    private DataAsset? ReadData(string path, ReadOnlyMemory<byte> bytes)
    {
        // Two assets may point at each other: the second one gets the first before it is filled.
        if (_unfinished.TryGetValue(path, out var unfinished)) return unfinished;
        var faults = new List<Fault>();
        if (ReadElement(path, bytes, faults) is { } element && _types.Find<DataAsset>(element.Name) is { } type)
        {
            var table = _types.Fields.Of(type);
            var asset = (DataAsset)table.Create();
            _unfinished[path] = asset;
            var reader = NewReader(faults);
            reader.ReadFields(asset, table, new Given(reader, new Scope(path), element));
            _unfinished.Remove(path);
            asset.OnLoad();
            Report(faults);
            return asset;
        }
        Report(faults);
        return null;
    }

    private static TemplateElement? ReadElement(string path, ReadOnlyMemory<byte> bytes, List<Fault> faults)
    {
        try { return TemplateElement.Read(new MemoryStream(bytes.ToArray())); }
        catch (XmlException e)
        {
            faults.Add(new(path, e.LineNumber, e.Message));
            return null;
        }
    }
}
