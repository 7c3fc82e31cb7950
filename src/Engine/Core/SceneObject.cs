namespace Engine;

/// <summary>A node of the scene: a name, a place in the tree, a transform and components.</summary>
public sealed class SceneObject : EngineObject
{
    private readonly List<SceneObject> _children = [];
    private readonly List<Component> _components = [];
    private bool _isActiveSelf;
    private int _layer, _number = -1;

    internal SceneObject(Scene scene, string name, bool isRect, bool isActive)
    {
        Scene = scene;
        Name = name;
        _isActiveSelf = isActive;
        Transform = isRect ? new RectTransform() : new Transform();
        Attach(Transform);
    }

    public override string Name
    {
        get => _number < 0 ? base.Name : $"{base.Name} ({_number})";
        set => (base.Name, _number) = (value, -1);
    }

    /// <summary>Without the number of a copy.</summary>
    internal string PlainName => base.Name;

    public Scene Scene { get; }
    public Transform Transform { get; }

    /// <summary>The transform as a rectangle; null on an object of the world.</summary>
    public RectTransform? Rect => Transform as RectTransform;

    public SceneObject? Parent { get; private set; }

    /// <summary>In drawing order: a later child is in front of an earlier one.</summary>
    public IReadOnlyList<SceneObject> Children => _children;

    // The same lists for hot paths: walking an interface allocates.
    internal List<SceneObject> ChildList => _children;
    internal List<Component> ComponentList => _components;

    /// <summary>In template order; the transform comes first.</summary>
    public IReadOnlyList<Component> Components => _components;

    /// <summary>The physics and camera layer, 0 to 31.</summary>
    public int Layer
    {
        get => _layer;
        set
        {
            if (_layer == value) return;
            _layer = Math.Clamp(value, 0, 31);
            Scene.MarkStructure(this);
            Transform.TellColliders();
        }
    }

    /// <summary>What the renderer keeps for the part of the scene that begins here.</summary>
    internal DrawBranch? Branch { get; set; }

    /// <summary>The object's own flag.</summary>
    public bool IsActiveSelf => _isActiveSelf;

    /// <summary>Active itself, and so is everything above it.</summary>
    public bool IsActive { get; internal set; }

    /// <summary>Names one of many alike, as in "row (5)". Costs nothing until someone asks for the name.</summary>
    public void SetName(string name, int number) => (base.Name, _number) = (name, number);

    /// <summary>Names from the top down to this object, joined by "/".</summary>
    public string Path => Parent is null ? Name : $"{Parent.Path}/{Name}";

    /// <summary>Switches the own flag. Everything that follows from it, hooks included, has happened on return.</summary>
    public void SetActive(bool isActive)
    {
        if (IsDestroyed || _isActiveSelf == isActive) return;
        _isActiveSelf = isActive;
        Scene.MarkStructure(Parent ?? this);
        RefreshActivity();
    }

    public int SiblingIndex
    {
        get => Siblings.IndexOf(this);
        set
        {
            if (IsDestroyed) return;
            var siblings = Siblings;
            var from = siblings.IndexOf(this);
            var to = Math.Clamp(value, 0, siblings.Count - 1);
            if (from == to) return;
            siblings.RemoveAt(from);
            siblings.Insert(to, this);
            Scene.MarkStructure(Parent ?? this);
        }
    }

    public void MoveFirst() => SiblingIndex = 0;
    public void MoveLast() => SiblingIndex = int.MaxValue;

    /// <summary>Moves the object below another one, as its last child; null puts it at the top of the scene.</summary>
    public void SetParent(SceneObject? parent, bool keepWorldPlace = false)
    {
        if (IsDestroyed || parent == Parent || parent is { IsDestroyed: true }) return;
        for (var above = parent; above is not null; above = above.Parent)
            if (above == this) throw new InvalidOperationException($"{Path} can't be put below itself.");
        var world = keepWorldPlace ? Transform.World : default;
        var old = Parent;
        Siblings.Remove(this);
        Parent = parent;
        Siblings.Add(this);
        Transform.OnParentChanged();
        if (keepWorldPlace) Transform.SetWorld(world);
        if (old is not null) Scene.MarkStructure(old);
        Scene.MarkStructure(this);
        RefreshActivity();
    }

    /// <summary>Adds a component; its created and enabled hooks run before the call returns if the object is active.</summary>
    public T Add<T>() where T : Component, new() => (T)Add(new T());

    public Component Add(Type type) => Add((Component)Activator.CreateInstance(type, nonPublic: true)!);

    private Component Add(Component component)
    {
        foreach (var needed in Scene.Types.NeededBy(component.GetType()))
            if (!Has(needed)) Add(needed);
        Attach(component);
        Scene.MarkStructure(this);
        Scene.Refresh(component);
        return component;
    }

    /// <summary>Adds a component without running any hook; they run when the object becomes active or is refreshed.</summary>
    internal void Attach(Component component)
    {
        Reserve(component);
        component.Object = this;
    }

    /// <summary>Gives a component its place on the object while its fields are still being set: it does not know the object yet.</summary>
    internal void Reserve(Component component)
    {
        if (component is Transform && _components.Count > 0)
            throw new InvalidOperationException($"{Path} can't take a {component.GetType().Name} any more: interface or world is settled when an object is made.");
        component.Hooks = Scene.Types.HooksOf(component.GetType());
        _components.Add(component);
    }

    /// <summary>Takes up an object that is being built, without a word to anyone.</summary>
    internal void Adopt(SceneObject child)
    {
        child.Parent = this;
        _children.Add(child);
    }

    /// <summary>Keeps an object outside the scene, where nothing becomes active: templates, and copies that are being made.</summary>
    internal void Shelve() => Parent = Scene.Shelf;

    /// <summary>Brings an object with all below it from the shelf into the scene; hooks have run on return.</summary>
    internal void Place(SceneObject? parent)
    {
        Parent = parent;
        Siblings.Add(this);
        MarkPlaced();
        Scene.MarkStructure(this);
        RefreshActivity();
    }

    private void MarkPlaced()
    {
        Transform.OnPlaced();
        foreach (var child in _children) child.MarkPlaced();
    }

    /// <summary>The first component of a class, base class or interface, live or not.</summary>
    public T? Get<T>() where T : class
    {
        if (IsDestroyed) return null;
        foreach (var component in _components)
            if (component is T found && !component.IsDestroyed) return found;
        return null;
    }

    internal bool Has(Type type)
    {
        foreach (var component in _components)
            if (type.IsInstanceOfType(component) && !component.IsDestroyed) return true;
        return false;
    }

    public T GetOrAdd<T>() where T : Component, new() => Get<T>() ?? Add<T>();

    /// <summary>The first match on this object or below it, in hierarchy order.</summary>
    public T? GetBelow<T>(bool includeInactive = false) where T : class
    {
        if (IsDestroyed || (!includeInactive && !IsActive)) return null;
        if (Get<T>() is { } own) return own;
        foreach (var child in _children)
            if (child.GetBelow<T>(includeInactive) is { } found) return found;
        return null;
    }

    /// <summary>Adds every match on this object and below it to the list, in hierarchy order.</summary>
    public void GetAllBelow<T>(List<T> into, bool includeInactive = false) where T : class
    {
        if (IsDestroyed || (!includeInactive && !IsActive)) return;
        foreach (var component in _components)
            if (component is T found && !component.IsDestroyed) into.Add(found);
        foreach (var child in _children) child.GetAllBelow(into, includeInactive);
    }

    /// <summary>The nearest match on this object or above it, inactive ones included.</summary>
    public T? GetAbove<T>() where T : class
    {
        if (IsDestroyed) return null;
        for (var at = this; at is not null; at = at.Parent)
            if (at.Get<T>() is { } found) return found;
        return null;
    }

    /// <summary>Calls a public operation by its name on every component that has it, with the argument if it takes one of that type.</summary>
    public void Send(string operation, object argument)
    {
        for (var i = 0; i < _components.Count && !IsDestroyed; i++)
        {
            var component = _components[i];
            if (Scene.Types.FindOperation(component.GetType(), operation, argument.GetType()) is not { } call) continue;
            try { call(component, argument); }
            catch (Exception e) { Scene.App.Log.Exception(e, $"{component.GetType().Name}.{operation} on {Path}"); }
        }
    }

    /// <summary>The object at a path of names below this one, or null.</summary>
    public SceneObject? Find(ReadOnlySpan<char> path)
    {
        if (IsDestroyed) return null;
        var cut = path.IndexOf('/');
        var head = cut < 0 ? path : path[..cut];
        foreach (var child in _children)
        {
            if (child.IsDestroyed || !head.SequenceEqual(child.Name)) continue;
            var found = cut < 0 ? child : child.Find(path[(cut + 1)..]);
            if (found is not null) return found;
        }
        return null;
    }

    /// <summary>True when this object comes later in the hierarchy, where a child comes after its parent.</summary>
    internal bool IsAfter(SceneObject other)
    {
        SceneObject a = this, b = other;
        int depthA = a.Depth, depthB = b.Depth;
        for (var d = depthA; d > depthB; d--) a = a.Parent!;
        for (var d = depthB; d > depthA; d--) b = b.Parent!;
        if (a == b) return depthA > depthB;
        while (a.Parent != b.Parent) (a, b) = (a.Parent!, b.Parent!);
        return a.SiblingIndex > b.SiblingIndex;
    }

    private int Depth
    {
        get
        {
            var depth = 0;
            for (var at = Parent; at is not null; at = at.Parent) depth++;
            return depth;
        }
    }

    private List<SceneObject> Siblings => Parent?._children ?? Scene.RootList;

    /// <summary>Brings this object and all below it in line with the own flags; runs the hooks that follow.</summary>
    internal void RefreshActivity()
    {
        var isActive = _isActiveSelf && (Parent?.IsActive ?? true) && !IsDestroyed;
        if (isActive == IsActive) return;
        IsActive = isActive;
        // Hooks may switch this object again, add components or children: the inner call has then settled them.
        for (var i = 0; i < _components.Count && IsActive == isActive; i++) Scene.Refresh(_components[i]);
        if (_children.Count == 0) return;
        var children = System.Buffers.ArrayPool<SceneObject>.Shared.Rent(_children.Count);
        var count = _children.Count;
        _children.CopyTo(children);
        for (var i = 0; i < count && IsActive == isActive; i++)
            if (children[i].Parent == this) children[i].RefreshActivity();
        System.Buffers.ArrayPool<SceneObject>.Shared.Return(children, clearArray: true);
    }

    internal void Detach(Component component)
    {
        _components.Remove(component);
        Scene.MarkStructure(this);
    }

    internal void DetachFromParent()
    {
        Siblings.Remove(this);
        if (Parent is { } parent) Scene.MarkStructure(parent);
        Parent = null;
    }
}
