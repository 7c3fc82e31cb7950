namespace Engine;

/// <summary>
/// A part of the scene that is walked as a whole: all below an object at the top of the scene, or below a canvas that
/// has an order of its own. A change in one branch leaves the others alone.
/// </summary>
internal sealed class DrawBranch
{
    /// <summary>Something sorted on its own. Groups are numbered as they open; −1 is outside of all.</summary>
    public readonly record struct Node(WorldDrawable? Drawable, SortingGroup? Opens, DrawBranch? Below, DrawScope? Scope, int Group);

    private readonly SceneObject _root;
    private readonly List<DrawScope> _scopes = [];
    private int _scopeCount;
    private DrawScope? _outerScope;

    public DrawBranch(SceneObject root) => _root = root;

    public bool IsStale { get; set; } = true;

    /// <summary>The canvas that this branch is; null at the top of the scene.</summary>
    public Canvas? Canvas { get; private set; }

    /// <summary>In hierarchy order.</summary>
    public List<Node> Nodes { get; } = [];

    public int GroupCount { get; private set; }

    /// <summary>The canvas's own graphics.</summary>
    public DrawSheet Sheet { get; } = new();

    /// <summary>Walks the branch again if it changed.</summary>
    public void Refresh(DrawScope? outerScope)
    {
        if (!IsStale && outerScope == _outerScope) return;
        (IsStale, _outerScope, _scopeCount, GroupCount) = (false, outerScope, 0, 0);
        Nodes.Clear();
        Sheet.Clear();
        Sheet.Canvas = Canvas = FindCanvas(_root);
        if (_root.IsActive) Walk(_root, outerScope, -1);
    }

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
        for (var i = 0; i < components.Count; i++)
        {
            var component = components[i];
            if ((component.Hooks & Hooks.Drawn) == 0 || component.IsDestroyed) continue;
            switch (component)
            {
                case Drawable:
                    drawn++;
                    break;
                case Canvas canvas when at != _root && (Canvas is null || canvas.HasOwnOrder || canvas.IsOverlay):
                    Nodes.Add(new(null, null, at.Branch ??= new DrawBranch(at), scope, group));
                    return;
                case SortingGroup sorting:
                    if (!sorting.IsLive) break;
                    Nodes.Add(new(null, sorting, null, scope, group));
                    group = GroupCount++;
                    break;
                default:
                    scope = AddScope(component, scope);
                    break;
            }
        }
        if (at != _root && at.Branch is not null) at.Branch = null; // Its canvas is gone.
        for (var i = 0; drawn > 0; i++)
        {
            if (components[i] is not Drawable { IsDestroyed: false } drawable) continue;
            drawn--;
            if (drawable is WorldDrawable free) Nodes.Add(new(free, null, null, scope, group));
            else if (Canvas is not null) Sheet.Add(drawable, scope);
        }
        var children = at.ChildList;
        for (var i = 0; i < children.Count; i++)
            if (children[i].IsActive) Walk(children[i], scope, group);
    }

    private DrawScope AddScope(Component source, DrawScope? above)
    {
        if (_scopeCount == _scopes.Count) _scopes.Add(new DrawScope());
        var scope = _scopes[_scopeCount++];
        scope.Set(source, above);
        return scope;
    }
}
