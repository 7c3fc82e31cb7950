namespace Engine;

/// <summary>
/// Everything drawn, from back to front: by overlay, sorting layer and order, and at equal order by the hierarchy.
/// Worked out again only after a change of structure or order.
/// </summary>
internal sealed class DrawOrder
{
    /// <summary>
    /// A drawable of the world with what lies over it, or a canvas with all its own graphics, or a mask: before what it
    /// shows it stands alone, after it as a drawable too.
    /// </summary>
    public readonly record struct Entry(WorldDrawable? Drawable, DrawScope? Scope, DrawBranch? Canvas = null, SortList? Group = null, SpriteMask? Mask = null);

    /// <summary>What is sorted among each other: everything at the top, or the content of one sorting group.</summary>
    public sealed class SortList
    {
        private ulong[] _keys = new ulong[16];
        private int[] _places = new int[16];
        private Entry[] _entries = new Entry[16];
        private int _count;

        public void Clear()
        {
            Array.Clear(_entries, 0, _count);
            _count = 0;
        }

        public void Add(ulong key, in Entry entry)
        {
            if (_count == _keys.Length)
            {
                Array.Resize(ref _keys, _count * 2);
                Array.Resize(ref _places, _count * 2);
                Array.Resize(ref _entries, _count * 2);
            }
            _keys[_count] = key;
            _places[_count] = _count;
            _entries[_count++] = entry;
        }

        /// <summary>Adds all entries in their order, groups with what they hold.</summary>
        public void Lay(List<Entry> into)
        {
            Array.Sort(_keys, _places, 0, _count);
            for (var i = 0; i < _count; i++)
            {
                ref var entry = ref _entries[_places[i]];
                if (entry.Group is not { } group)
                {
                    into.Add(entry);
                    continue;
                }
                if (entry.Mask is not null) into.Add(new(null, entry.Scope, Mask: entry.Mask));
                group.Lay(into);
                if (entry.Mask is not null) into.Add(new(entry.Mask, entry.Scope, Mask: entry.Mask));
            }
        }
    }

    private readonly Scene _scene;
    private readonly SortingLayers _layers;
    private readonly List<DrawBranch> _scoped = []; // What has groups or clips to follow.
    private readonly List<SortList> _lists = [];
    private int _listCount;
    private uint _sequence;
    private string _lastLayer = "";
    private ulong _lastLayerValue;
    private bool _isStale = true;

    public DrawOrder(Scene scene, SortingLayers layers)
    {
        (_scene, _layers) = (scene, layers);
        scene.StructureChanged += MarkStructure;
        layers.Changed += Mark;
    }

    /// <summary>Back to front.</summary>
    public List<Entry> Entries { get; } = [];

    /// <summary>An order or layer changed, but not the tree.</summary>
    public void Mark() => _isStale = true;

    /// <summary>Brings order, groups and clips up to date. True when the entries may be other ones than before.</summary>
    public bool Refresh()
    {
        var isChanged = _isStale;
        if (_isStale) Sort();
        for (var i = 0; i < _scoped.Count; i++) _scoped[i].UpdateScopes();
        return isChanged;
    }

    private void Sort()
    {
        _isStale = false;
        for (var i = 0; i < _listCount; i++) _lists[i].Clear();
        (_listCount, _sequence, _lastLayer) = (0, 0, "");
        _scoped.Clear();
        Entries.Clear();
        var top = TakeList();
        var roots = _scene.RootList;
        for (var i = 0; i < roots.Count; i++)
            if (roots[i].IsActive) Add(roots[i].Branch ??= new DrawBranch(roots[i]), null, top, top);
        top.Lay(Entries);
    }

    /// <summary>A sorting group holds the drawables of the world below it; canvases always sort at the top.</summary>
    private void Add(DrawBranch branch, DrawScope? scope, SortList top, SortList list)
    {
        branch.Refresh(scope);
        if (branch.HasScopes) _scoped.Add(branch);
        if (branch.Canvas is { } canvas) top.Add(Key(canvas.SortingLayer, canvas.Order, canvas.IsOverlay), new(null, null, branch));
        var firstList = _listCount;
        for (var i = 0; i < branch.GroupCount; i++) TakeList();
        var opened = firstList;
        foreach (var node in branch.Nodes)
        {
            var into = node.Group < 0 ? list : _lists[firstList + node.Group];
            if (node.Drawable is { } drawable) into.Add(Key(drawable.SortingLayer, drawable.Order), new(drawable, node.Scope));
            else if (node.Opens is { } group) into.Add(Key(group.SortingLayer, group.Order), new(null, node.Scope, null, _lists[opened++], group as SpriteMask));
            else Add(node.Below!, node.Scope, top, into);
        }
    }

    private SortList TakeList()
    {
        if (_listCount == _lists.Count) _lists.Add(new SortList());
        return _lists[_listCount++];
    }

    /// <summary>One bit for overlays, 7 for the layer, 32 for the order and 24 for the place in the hierarchy.</summary>
    private ulong Key(string layer, int order, bool isOverlay = false)
    {
        if (!ReferenceEquals(layer, _lastLayer)) (_lastLayer, _lastLayerValue) = (layer, (ulong)_layers.ValueOf(layer) & 127);
        return (isOverlay ? 1UL << 63 : _lastLayerValue << 56) | (ulong)(uint)(order ^ int.MinValue) << 24 | (_sequence++ & 0xFFFFFF);
    }

    private void MarkStructure(SceneObject changed)
    {
        _isStale = true;
        for (var at = changed; at is not null; at = at.Parent)
        {
            if (at.Branch is not { } branch) continue;
            branch.IsStale = true;
            if (at != changed) return; // What begins at the changed object may have come or gone in the branch above.
        }
    }
}
