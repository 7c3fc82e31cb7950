namespace Engine;

/// <summary>
/// Objects that a file of <c>content/templates</c> describes, ready to be copied into the scene as often as needed.
/// </summary>
public sealed class Template : EngineObject
{
    private readonly Templates _templates;
    private readonly List<Fault> _faults;
    private SceneObject? _root;
    private int _version;

    internal Template(Templates templates, string path, TemplateElement? element, List<Fault> faults) =>
        (_templates, Path, Element, _faults) = (templates, path, element, faults);

    /// <summary>Its path among the resources.</summary>
    public string Path { get; }

    /// <summary>Null when the file can't be read at all.</summary>
    internal TemplateElement? Element { get; }

    /// <summary>What is wrong in the file and in the pieces it uses. Known once <see cref="Root"/> was asked for.</summary>
    public IReadOnlyList<Fault> Faults => _faults;

    /// <summary>The objects themselves, outside the scene and never active. What is changed here shows in later copies.</summary>
    public SceneObject Root => _root is not null && _version == _templates.Version ? _root : Build();

    internal bool HasPart(string id) => Element is not null && HasPart(Element, id);

    private static bool HasPart(TemplateElement element, string id) =>
        element["id"] == id || element.Children.Any(child => HasPart(child, id));

    private SceneObject Build()
    {
        _version = _templates.Version;
        if (Element is not null) _faults.Clear(); // Those of an earlier time may have been mended in a piece.
        var reader = _templates.NewReader(_faults);
        // Known before its fields are read: templates may point at each other.
        _root = reader.Build(Path, Element ?? TemplateElement.Empty);
        reader.Fill();
        var unprepared = new List<IPostProcessAsset>();
        _root.GetAllBelow(unprepared, includeInactive: true);
        foreach (var component in unprepared) component.PostProcess();
        _templates.Report(_faults);
        return _root;
    }
}
