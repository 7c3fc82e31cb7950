using System.Numerics;

namespace Engine;

/// <summary>
/// Makes the objects or the data that one template file describes. First all objects with empty components, then the
/// fields, which may point anywhere. A fault is noted and the rest is read all the same.
/// </summary>
internal sealed partial class TemplateReader(Templates templates, ComponentTypes types, List<Fault> faults)
{
    /// <summary>Tags of objects without a component of their own: a rectangle of the interface, a place in the world.</summary>
    internal const string Group = "Group", Plain = "Object";

    /// <summary>In a piece: the names and usual values of what it takes, and the place for what its user writes inside it.</summary>
    internal const string Takes = "takes", Slot = "children";

    private readonly List<Part> _parts = [];

    /// <summary>A piece opened on its own may lack what its users give.</summary>
    private bool _isPiece;

    public FieldValues Values => templates.Values;
    public Fonts Fonts => templates.Scene.App.Fonts;
    public Palette? Palette => templates.Resources.Load<Palette>("Palette", log: false);

    public Template? FindPiece(string tag, string file) => templates.FindPiece(tag, file);

    /// <summary>The tree of a file, lying on the shelf with all fields still to be set by <see cref="Fill"/>.</summary>
    public SceneObject Build(string path, TemplateElement element)
    {
        _isPiece = templates.IsPiece(path) || element.Children.Any(child => child.Name == Takes);
        var scope = new Scope(path);
        ReadTaken(scope, element);
        var root = Build(new Written(element, scope), null, path[(path.LastIndexOf('/') + 1)..]);
        root ??= new SceneObject(templates.Scene, path, isRect: false, isActive: true);
        root.Shelve();
        return root;
    }

    public void ReadTaken(Scope scope, TemplateElement root)
    {
        foreach (var taken in root.Children.Where(child => child.Name == Takes).SelectMany(child => child.Attributes))
            scope.Parameters[taken.Name] = new Given(this, scope, taken.Line, taken.Value);
    }

    public void Fill()
    {
        foreach (var part in _parts)
            foreach (var (component, path, value) in part.Fields)
                Set(part, component, path, value);
        foreach (var part in _parts) FillByName(part);
        foreach (var part in _parts)
            foreach (var component in part.Object.ComponentList) component.Object = part.Object;
        foreach (var part in _parts)
        {
            if (part.Placement is { } placement) Place(part.Object, placement);
            if (part == _parts[0] && _isPiece) continue;
            foreach (var component in part.Object.ComponentList)
                CheckRequired(component, types.Fields.Of(component.GetType()), part.Outline.File, part.Outline.Line);
        }
    }

    private SceneObject? Build(Written written, SceneObject? parent, string? name = null)
    {
        if (!TryRead(written.Scope, written.Element.Line, () => new Outline(this, written), out var made)) return null;
        var outline = (Outline)made!;
        if (outline.Take("if") is "" or "false") return null;

        var part = new Part(outline, written.Scope);
        ChooseComponents(part);
        var isRect = parent?.Rect is not null || part.NeedsRect || outline.Tag == Group || outline.Attributes.Exists(a => a.Name is "at" or "size" or "margin" && !IsField(part, a.Name));
        part.Object = new SceneObject(templates.Scene, name ?? outline.Name, isRect, outline.Take("active") != "false");
        parent?.Adopt(part.Object);
        _parts.Add(part);
        foreach (var type in part.Types) part.Object.Reserve((Component)types.Fields.Of(type).Create());
        foreach (var (scope, id) in outline.Ids) Register(scope, id, part.Object, outline);
        if (written.Scope.Root is null) (written.Scope.Root, written.Scope.Base) = (part.Object, outline.Insides.FirstOrDefault());
        foreach (var inside in outline.Insides) inside.Root = part.Object;

        TryRead(written.Scope, outline.Line, () => PlaceIn(part, parent), out _);
        ShareOutFields(part);
        foreach (var child in outline.Children) BuildChild(child, part.Object);
        for (var i = outline.Insides.Count - 1; i >= 0; i--)
            if (!outline.Insides[i].IsSlotUsed) BuildSlot(outline.Insides[i], part.Object);
        return part.Object;
    }

    private void BuildChild(Written child, SceneObject parent)
    {
        if (child.Element.Name == Slot) BuildSlot(child.Scope, parent);
        else if (child.Element.IsThing) Build(child, parent);
    }

    private void BuildSlot(Scope piece, SceneObject parent)
    {
        piece.IsSlotUsed = true;
        foreach (var child in piece.Slot) BuildChild(child, parent);
    }

    private void Register(Scope scope, string id, EngineObject part, Outline outline)
    {
        if (!scope.Parts.TryAdd(id, part)) Note(scope.File, outline.Line, $"there are two parts with the id \"{id}\"");
    }

    /// <summary>Reads the words that every object understands.</summary>
    private object? PlaceIn(Part part, SceneObject? parent)
    {
        var (outline, made) = (part.Outline, part.Object);
        made.Layer = outline.Take("layer") is { } layer ? templates.Scene.App.Layers.Read(layer) : parent?.Layer ?? 0;
        if (outline.Take("scale") is { } scale) made.Transform.LocalScale = ReadVector(outline, scale);
        if (outline.Take("rotation") is { } rotation)
            made.Transform.LocalEuler = rotation.Contains(' ') ? ReadVector(outline, rotation) : new Vector3(0f, 0f, ReadVector(outline, rotation).X);
        if (made.Rect is not null)
            part.Placement = new Placement(outline.Take("at"), outline.Take("margin"), outline.Take("size"), outline.Take("pivot"), isPlaced: parent?.Get<LayoutGroup>() is not null);
        else if (outline.Take("position") is { } position)
            made.Transform.LocalPosition = ReadVector(outline, position.Split(' ').Length == 2 ? position + " 0" : position);
        return null;
    }

    private Vector3 ReadVector(Outline outline, string text) => new Given(this, new Scope(outline.File), outline.Line, text).Read<Vector3>();

    /// <summary>What the template gives no size for gets its picture's own, or what text and layout ask for.</summary>
    private static void Place(SceneObject made, Placement placement)
    {
        var size = made.Get<Image>()?.Sprite?.Size ?? Vector2.Zero;
        if (made.Get<RawImage>()?.Texture is { } texture) size = new(texture.Width, texture.Height);
        var isAsked = size == Vector2.Zero;
        if (isAsked && placement.NeedsSize(0)) size.X = Layouts.SizeOf(made, 0).Preferred;
        placement.Apply(made.Rect!, size);
        if (!isAsked || !placement.NeedsSize(1)) return;
        size.Y = Layouts.SizeOf(made, 1).Preferred; // A text's height depends on its width.
        placement.Apply(made.Rect!, size);
    }

    /// <summary>Reads something of a file; what is wrong with it is noted with its line.</summary>
    public bool TryRead(Scope scope, int line, Func<object?> read, out object? value)
    {
        try
        {
            value = read();
            return true;
        }
        catch (Exception e) // Setters are the game's own code and may throw anything.
        {
            Note(scope.File, line, e.Message);
            value = null;
            return false;
        }
    }

    /// <summary>Notes a fault once, however often its piece is used.</summary>
    private void Note(string file, int line, string text)
    {
        var fault = new Fault(file, line, text);
        if (!faults.Contains(fault)) faults.Add(fault);
    }

    /// <summary>An object in the making.</summary>
    private sealed class Part(Outline outline, Scope scope)
    {
        public Outline Outline => outline;
        public Scope Scope => scope;
        public SceneObject Object = null!;
        public Placement? Placement;
        public bool NeedsRect;

        /// <summary>The component that the tag names.</summary>
        public Type? Main;

        public bool IsUnknown;
        public readonly List<Type> Types = [];

        /// <summary>Components that have an element of their own, with their places on the object.</summary>
        public readonly List<(Written Element, int Index)> Further = [];

        /// <summary>Components that are only there because others need them.</summary>
        public readonly List<Type> Implied = [];

        public readonly List<(Component Component, string Path, Given Value)> Fields = [];
    }
}
