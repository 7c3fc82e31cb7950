namespace Engine;

/// <summary>
/// A part of the scene that is walked as a whole: all below an object at the top of the scene, or below a canvas that
/// has an order of its own. A change in one branch leaves the others alone.
/// </summary>
internal sealed class DrawBranch
{
    /// <summary>
    /// Something sorted on its own: a drawable, a group (sorting group or mask) that opens here, or another branch. Groups
    /// are numbered as they open; −1 is outside of all.
    /// </summary>
    public readonly record struct Node(WorldDrawable? Drawable, ISorted? Opens, DrawBranch? Below, DrawScope? Scope, int Group);

    private readonly SceneObject _root;
    private readonly List<DrawScope> _scopes = [];
    private readonly List<DrawSheet> _sheets = [];
    private int _scopeCount, _sheetCount;
    private DrawScope? _outerScope;

    public DrawBranch(SceneObject root) => _root = root;

    public bool IsStale { get; set; } = true;

    /// <summary>The canvas that this branch is; null at the top of the scene.</summary>
    public Canvas? Canvas { get; private set; }

    /// <summary>In hierarchy order.</summary>
    public List<Node> Nodes { get; } = [];

    public int GroupCount { get; private set; }

    /// <summary>The canvas's own graphics, with the masks between them.</summary>
    public List<DrawStep> Steps { get; } = [];

    /// <summary>Walks the branch again if it changed.</summary>
    public void Refresh(DrawScope? outerScope)
    {
        if (!IsStale && outerScope == _outerScope) return;
        (IsStale, _outerScope, _scopeCount, GroupCount) = (false, outerScope, 0, 0);
        Nodes.Clear();
        Steps.Clear();
        for (var i = 0; i < _sheetCount; i++) _sheets[i].Clear();
        _sheetCount = 0;
        Canvas = FindCanvas(_root);
        if (Canvas is not null) OpenSheet();
        if (_root.IsActive) Walk(_root, outerScope, -1);
    }

    public bool HasScopes => _scopeCount > 0;

    public void UpdateScopes()
    {
        for (var i = 0; i < _scopeCount; i++) _scopes[i].Update();
    }

    private static Canvas? FindCanvas(SceneObject at)
    {
        foreach (var component in at.ComponentList)
            if (component is Canvas { IsDestroyed: false } canvas) return canvas;
        return null;
    }

    private void Walk(SceneObject at, DrawScope? scope, int group)
    {
        var components = at.ComponentList;
        var drawn = 0;
        Mask? mask = null;
        for (var i = 0; i < components.Count; i++)
        {
            var component = components[i];
            if ((component.Hooks & Hooks.Drawn) == 0 || component.IsDestroyed) continue;
            switch (component)
            {
                case Drawable and not SpriteMask:
                    drawn++;
                    break;
                case Canvas canvas when at != _root && (Canvas is null || canvas.HasOwnOrder || canvas.IsOverlay):
                    Nodes.Add(new(null, null, at.Branch ??= new DrawBranch(at), scope, group));
                    return;
                case SortingGroup or SpriteMask:
                    if (!component.IsLive) break;
                    Nodes.Add(new(null, (ISorted)component, null, scope, group));
                    group = GroupCount++;
                    break;
                case Mask found:
                    if (found.IsLive && Canvas is not null) mask = found;
                    break;
                default:
                    scope = AddScope(component, scope);
                    break;
            }
        }
        if (at != _root && at.Branch is not null) at.Branch = null; // Its canvas is gone.
        for (var i = 0; drawn > 0; i++)
        {
            if (components[i] is not Drawable { IsDestroyed: false } drawable || drawable is SpriteMask) continue;
            drawn--;
            if (drawable is WorldDrawable free) Nodes.Add(new(free, null, null, scope, group));
            else if (Canvas is not null && mask is not { IsGraphicShown: false }) Steps[^1].Sheet!.Add(drawable, scope);
        }
        var shape = mask is null ? null : OpenMask(at, scope);
        var children = at.ChildList;
        for (var i = 0; i < children.Count; i++)
            if (children[i].IsActive) Walk(children[i], scope, group);
        if (shape is not null) CloseMask(shape);
    }

    private void OpenSheet() => Steps.Add(new(StepKind.Draw, TakeSheet()));

    private DrawSheet TakeSheet()
    {
        if (_sheetCount == _sheets.Count) _sheets.Add(new DrawSheet());
        var sheet = _sheets[_sheetCount++];
        sheet.Canvas = Canvas;
        return sheet;
    }

    /// <summary>What is drawn until the mask closes is kept only where the object's graphics are.</summary>
    private DrawSheet OpenMask(SceneObject at, DrawScope? scope)
    {
        var shape = TakeSheet();
        foreach (var component in at.ComponentList)
            if (component is Graphic { IsDestroyed: false } graphic) shape.Add(graphic, scope);
        Steps.Add(new(StepKind.Open, shape));
        OpenSheet();
        return shape;
    }

    private void CloseMask(DrawSheet shape)
    {
        Steps.Add(new(StepKind.Open, shape));
        Steps.Add(new(StepKind.Draw, shape));
        Steps.Add(new(StepKind.CloseMask));
        Steps.Add(new(StepKind.Close));
        OpenSheet();
    }

    private DrawScope AddScope(Component source, DrawScope? above)
    {
        if (_scopeCount == _scopes.Count) _scopes.Add(new DrawScope());
        var scope = _scopes[_scopeCount++];
        scope.Set(source, above);
        return scope;
    }
}
