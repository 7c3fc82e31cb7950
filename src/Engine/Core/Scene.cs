namespace Engine;

/// <summary>
/// The tree of objects, and the phases of a frame that concern it. <see cref="Application.Step"/> calls the
/// phases in their order.
/// </summary>
public sealed partial class Scene
{
    private readonly List<Component> _starting = [];
    private readonly UpdateList _updates = new(c => c.UpdateSlot, (c, slot) => c.UpdateSlot = slot);
    private readonly UpdateList _afterUpdates = new(c => c.AfterUpdateSlot, (c, slot) => c.AfterUpdateSlot = slot);
    private readonly Copier _copier;
    private List<EngineObject> _doomed = [], _dying = [];

    public Scene(Application app, ComponentTypes types)
    {
        (App, Types) = (app, types);
        _copier = new Copier(types.Fields, app.Log);
        Shelf = new SceneObject(this, "Templates", isRect: false, isActive: false);
    }

    public Application App { get; }
    public ComponentTypes Types { get; }
    public IReadOnlyList<SceneObject> Roots => RootList;
    internal List<SceneObject> RootList { get; } = [];

    /// <summary>Stands above what is not in the scene. It is never active and knows none of them.</summary>
    internal SceneObject Shelf { get; }

    /// <summary>Raised with the object whose children, order, activity or components changed: layout and drawing listen.</summary>
    internal event Action<SceneObject>? StructureChanged;

    /// <summary>Makes an object of the world, or with <paramref name="isRect"/> one of the interface.</summary>
    public SceneObject Create(string name, SceneObject? parent = null, bool isRect = false, bool isActive = true)
    {
        var made = new SceneObject(this, name, isRect, isActive);
        RootList.Add(made);
        if (parent is not null) made.SetParent(parent);
        made.RefreshActivity();
        return made;
    }

    /// <summary>Finds an object by its full path; names of objects at the top come first.</summary>
    public SceneObject? Find(string path)
    {
        var cut = path.IndexOf('/');
        var head = cut < 0 ? path : path[..cut];
        foreach (var root in RootList)
        {
            if (root.IsDestroyed || root.Name != head) continue;
            var found = cut < 0 ? root : root.Find(path.AsSpan(cut + 1));
            if (found is not null) return found;
        }
        return null;
    }

    /// <summary>The first component of a class in the whole scene.</summary>
    public T? FindAny<T>(bool includeInactive = false) where T : class
    {
        foreach (var root in RootList)
            if (root.GetBelow<T>(includeInactive) is { } found) return found;
        return null;
    }

    /// <summary>Destroys an object with all below it, or one component, after this frame's after-updates.</summary>
    public void Destroy(EngineObject? target)
    {
        if (target.Exists() && target is not Transform) _doomed.Add(target);
    }

    /// <summary>The same at once.</summary>
    public void DestroyNow(EngineObject? target)
    {
        if (!target.Exists() || target is Transform) return;
        if (target is SceneObject found)
        {
            DestroyTree(found);
            found.DetachFromParent();
        }
        else if (target is Component component)
        {
            DestroyComponent(component);
            component.Object.Detach(component);
        }
        else target.IsDestroyed = true;
    }

    /// <summary>
    /// Destroys everything. The dying may ask for something that is gone already and so make it anew: that goes too, or it
    /// would listen on to a program that has long begun another run, and hold all memory of this one.
    /// </summary>
    internal void End()
    {
        for (var round = 0; RootList.Count > 0 && round < 10; round++)
            foreach (var root in RootList.ToArray()) DestroyNow(root);
    }

    /// <summary>Rectangles whose size may have changed since their components were last told.</summary>
    internal List<RectTransform> ResizedRects { get; } = [];

    /// <summary>Raised with each rectangle whose size really changed, after its components were told.</summary>
    internal event Action<RectTransform>? Resized;

    /// <summary>Runs the size hooks due, those that they cause included.</summary>
    internal void ReportSizes()
    {
        for (var i = 0; i < ResizedRects.Count; i++)
            if (ResizedRects[i].ReportSize()) Resized?.Invoke(ResizedRects[i]);
        ResizedRects.Clear();
    }

    internal void MarkStructure(SceneObject changed) => StructureChanged?.Invoke(changed);

    /// <summary>Brings a component in line with its object's activity and its own switch, running the hooks due.</summary>
    internal void Refresh(Component component)
    {
        if (component.IsDestroyed) return;
        var isActive = component.Object.IsActive;
        if (isActive && !component.IsCreated)
        {
            component.IsCreated = true;
            Run(component, static c => c.CallCreate());
            if (component.IsDestroyed) return;
        }
        if (!component.Object.IsActive) App.Routines.StopAll(component);
        var isLive = component.Object.IsActive && component.Enabled;
        if (isLive == component.IsLive) return;
        component.IsLive = isLive;
        if (isLive)
        {
            if ((component.Hooks & Hooks.Update) != 0) _updates.Add(component);
            if ((component.Hooks & Hooks.AfterUpdate) != 0) _afterUpdates.Add(component);
            if ((component.Hooks & Hooks.RectChange) != 0) component.Rect?.MarkReport();
            if (!component.IsStarted && !component.IsWaitingForStart)
            {
                if ((component.Hooks & (Hooks.Start | Hooks.Update | Hooks.AfterUpdate)) == 0) component.IsStarted = true;
                else
                {
                    component.IsWaitingForStart = true;
                    _starting.Add(component);
                }
            }
            Run(component, static c => c.CallEnable());
        }
        else
        {
            _updates.Remove(component);
            _afterUpdates.Remove(component);
            Run(component, static c => c.CallDisable());
        }
    }

    /// <summary>Start hooks, those of objects made by a start hook included.</summary>
    internal void RunStarts()
    {
        for (var i = 0; i < _starting.Count; i++)
        {
            var component = _starting[i];
            component.IsWaitingForStart = false;
            if (!component.IsLive || component.IsStarted) continue;
            component.IsStarted = true;
            if ((component.Hooks & Hooks.Start) != 0) Run(component, static c => c.CallStart());
        }
        _starting.Clear();
    }

    internal void RunUpdates() => _updates.Run(this, static c => c.CallUpdate());

    internal void RunAfterUpdates() => _afterUpdates.Run(this, static c => c.CallAfterUpdate());

    /// <summary>Destroys what was doomed; objects doomed by the hooks of dying ones go too.</summary>
    internal void RunDestruction()
    {
        while (_doomed.Count > 0)
        {
            (_doomed, _dying) = (_dying, _doomed);
            foreach (var target in _dying) DestroyNow(target);
            _dying.Clear();
        }
    }

    /// <summary>Calls a hook; what it throws is logged and goes no further.</summary>
    internal void Run(Component component, Action<Component> hook)
    {
        try { hook(component); }
        catch (Exception e) { App.Log.Exception(e, $"{component.GetType().Name} on {component.Object.Path}"); }
    }

    private void DestroyTree(SceneObject root)
    {
        if (root.IsDestroyed) return;
        for (var i = 0; i < root.Components.Count; i++) DestroyComponent(root.Components[i]);
        for (var i = 0; i < root.Children.Count; i++) DestroyTree(root.Children[i]);
        (root.IsDestroyed, root.IsActive) = (true, false);
    }

    private void DestroyComponent(Component component)
    {
        if (component.IsDestroyed) return;
        App.Routines.StopAll(component);
        if (component.IsLive)
        {
            component.IsLive = false;
            _updates.Remove(component);
            _afterUpdates.Remove(component);
            Run(component, static c => c.CallDisable());
        }
        if (component.IsCreated) Run(component, static c => c.CallDestroy());
        component.IsDestroyed = true;
    }
}
