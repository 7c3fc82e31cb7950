using Engine;

namespace QuenAsset;

/// <summary>
/// Copies of one template, for lists that are filled again and again: <see cref="Begin"/>, then <see cref="Next"/> for
/// each item, then <see cref="End"/>, which hides what is left over. Whoever takes the next copy shows it.
/// </summary>
public class FlexibleList<T> where T : EngineObject
{
    private readonly List<T> _list = [];
    private readonly T _template;
    private readonly Transform? _parent;
    private readonly Action<T>? _onInit;
    private int _index;

    public FlexibleList(T template, Action<T>? onInit = null) : this(template, 1, onInit) { }
    public FlexibleList(T template, int size, Action<T>? onInit = null) : this(template, ObjectOf(template).Transform.Parent, size, onInit) { }
    public FlexibleList(T template, Transform? parent, Action<T>? onInit = null) : this(template, parent, 1, onInit) { }

    /// <param name="onInit">Runs once for each new copy.</param>
    public FlexibleList(T template, Transform? parent, int size, Action<T>? onInit = null)
    {
        (_template, _parent, _onInit) = (template, parent, onInit);
        for (var i = 0; i < size; i++) Add();
    }

    /// <summary>Every copy made so far, hidden ones too.</summary>
    public IReadOnlyList<T> List => _list;

    /// <summary>How many copies this filling has taken.</summary>
    public int ActiveIndex => _index;

    /// <summary>The next copy, made if there is none, shown or hidden as it was left.</summary>
    public T Next
    {
        get
        {
            while (_list.Count <= _index) Add();
            return _list[_index++];
        }
    }

    public void Begin() => _index = 0;

    /// <summary>Hides the copies that were not taken.</summary>
    public void End()
    {
        for (var i = _index; i < _list.Count; i++) Show(_list[i], false);
    }

    /// <summary>Fills the list from items. Showing the copies is up to the action.</summary>
    public void Set<V>(IEnumerable<V>? items, Action<T, V>? action) => Set(items, action is null ? null : (copy, item, _) => action(copy, item));

    /// <summary>The same with each item's position.</summary>
    public void Set<V>(IEnumerable<V>? items, Action<T, V, int>? action)
    {
        Begin();
        if (items is not null && action is not null)
        {
            foreach (var item in items)
            {
                var position = _index;
                action(Next, item, position);
            }
        }
        End();
    }

    public void SetActive(bool value)
    {
        foreach (var copy in _list) Show(copy, value);
    }

    /// <summary>Destroys all copies. Begin anew before the next filling.</summary>
    public void Clear()
    {
        foreach (var copy in _list)
            if (copy.Exists()) ObjectOf(copy).Scene.Destroy(ObjectOf(copy));
        _list.Clear();
    }

    private void Add()
    {
        var scene = ObjectOf(_template).Scene;
        var parent = _parent?.Object;
        var copy = _template is Component part ? (T)(EngineObject)scene.Instantiate(part, parent) : (T)(EngineObject)scene.Instantiate(ObjectOf(_template), parent);
        _onInit?.Invoke(copy);
        _list.Add(copy);
    }

    private static void Show(T copy, bool isShown)
    {
        if (copy.Exists()) ObjectOf(copy).SetActive(isShown);
    }

    private static SceneObject ObjectOf(T part) => part is Component component ? component.Object : (SceneObject)(EngineObject)part;
}

/// <summary>A flexible list of plain objects.</summary>
public sealed class FlexibleObjectList : FlexibleList<SceneObject>
{
    public FlexibleObjectList(SceneObject template, Action<SceneObject>? onInit = null) : base(template, onInit) { }
    public FlexibleObjectList(SceneObject template, int size, Action<SceneObject>? onInit = null) : base(template, size, onInit) { }
    public FlexibleObjectList(SceneObject template, Transform? parent, Action<SceneObject>? onInit = null) : base(template, parent, onInit) { }
    public FlexibleObjectList(SceneObject template, Transform? parent, int size, Action<SceneObject>? onInit = null) : base(template, parent, size, onInit) { }
}
