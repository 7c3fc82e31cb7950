using System.Numerics;
using Engine;

namespace HollowLantern;

/// <summary>
/// A tree that is lit branch by branch from its centre, in round rings. It knows what burns and what can be lit next, and
/// which branch is chosen. What a branch costs and brings is the screen's business.
/// </summary>
/// <remarks>
/// The cells are twice as fine as the places of the branches, so that there is one for each link between neighbours. A lit
/// branch lights the links that lead out of it, and a branch can be lit when one of the links around it burns.
/// </remarks>
public sealed class TreeMap : UIComponent
{
    private const float SparkSeconds = 0.13f;

    [Field] private RectTransform _nodePivot = null!, _linkPivot = null!;
    [Field] private TreeNodeView _centre = null!, _common = null!, _rare = null!, _epic = null!, _legend = null!, _link = null!;

    /// <summary>What comes later looks different.</summary>
    [Field] private TreeNodeView? _expansion, _expansionPlus;

    /// <summary>Stands around the chosen branch.</summary>
    [Field] private RectTransform _chosen = null!;

    /// <summary>Plays where a branch was lit.</summary>
    [Field] private FxPlayer _lighting = null!;

    /// <summary>Runs along the burning link to the branch that it lights.</summary>
    [Field] private RectTransform? _spark;

    /// <summary>How far the first ring is from the centre, and each ring from the next.</summary>
    [Field] private float _firstRing = 118f, _ring = 75f;

    /// <summary>From one column or row to the next, for a tree whose rings are square: neighbours touch there, and no cords are seen.</summary>
    [Field] private float _square;

    private readonly Dictionary<int, TreeNode> _nodes = [];
    private readonly Dictionary<int, TreeNodeView> _views = [];
    private readonly List<(int Cell, TreeNodeView View)> _links = [];

    /// <summary>All that is hidden until the tree is expanded.</summary>
    private readonly List<TreeNodeView> _late = [];
    private int _width, _height, _centreId;
    private Point _middle;
    private bool[] _burns = [];

    /// <summary>From where the spark runs to which branch, and how far it is; 0 for none.</summary>
    private Vector2 _sparkFrom;
    private int _lightingId;
    private float _way;

    public event Action<int>? OnSelect;

    /// <summary>0 while nothing is chosen.</summary>
    public int SelectedId { get; private set; }

    public IReadOnlyCollection<TreeNodeView> Views => _views.Values;

    public void Build(IEnumerable<TreeNode> nodes)
    {
        var places = new Dictionary<Point, TreeNode>();
        foreach (var node in nodes)
        {
            places[node.Cell] = _nodes[node.Id] = node;
            (_width, _height) = (Math.Max(_width, 2 * node.Cell.X + 1), Math.Max(_height, 2 * node.Cell.Y + 1));
        }
        _burns = new bool[_width * _height];
        var linked = new HashSet<int>();
        _middle = _nodes.Values.First(node => node.Ring == 0).Cell;
        foreach (var node in _nodes.Values)
        {
            if (node.Ring == 0) _centreId = node.Id;
            Add(node);
            ForEachLink(node, (cell, side) =>
            {
                if (places.TryGetValue(new(node.Cell.X + side.X, node.Cell.Y + side.Y), out var other) && _square == 0f && linked.Add(cell)) Link(cell, node, other);
            });
        }
        _chosen.Object.SetActive(false);
    }

    /// <summary>What is hidden keeps its place: a branch that burns there still leads on.</summary>
    public void ShowExpansion(bool isShown)
    {
        foreach (var view in _late) view.Object.SetActive(isShown);
    }

    /// <summary>Shows what burns. Only what has changed is drawn.</summary>
    public void Show(IEnumerable<int> litIds)
    {
        Array.Clear(_burns);
        Burn(_centreId);
        foreach (var id in litIds) Burn(id);
        foreach (var (id, view) in _views)
            view.Set(_burns[CellOf(_nodes[id])] ? TreeNodeView.Light.Lit : IsConnected(id) ? TreeNodeView.Light.Waiting : TreeNodeView.Light.Dark);
        foreach (var (cell, view) in _links) view.Set(_burns[cell] ? TreeNodeView.Light.Lit : TreeNodeView.Light.Dark);
    }

    /// <summary>A burning link leads to it. Its own links don't count.</summary>
    public bool IsConnected(int id)
    {
        if (!_nodes.TryGetValue(id, out var node)) return false;
        var (x, y, cell) = (2 * node.Cell.X, 2 * node.Cell.Y, CellOf(node));
        return x > 0 && _burns[cell - 1] || x + 1 < _width && _burns[cell + 1] || y > 0 && _burns[cell - _width] || y + 1 < _height && _burns[cell + _width];
    }

    public void Select(int id)
    {
        SelectedId = id;
        var isMarked = id != _centreId && _views.ContainsKey(id);
        if (isMarked) _chosen.AnchoredPosition = PlaceOf(_nodes[id]);
        _chosen.Object.SetActive(isMarked);
    }

    public void PlayLighting(int id)
    {
        if (!_nodes.TryGetValue(id, out var node)) return;
        Arrive(); // The last one may still be on its way.
        var from = _nodes.Values.FirstOrDefault(other => LeadsTo(other, node));
        if (!_spark.Exists() || from.Id == 0)
        {
            Flash(node);
            return;
        }
        (_sparkFrom, _lightingId, _way) = (PlaceOf(from), id, 0f);
        _views[id].Set(TreeNodeView.Light.Waiting);
        _spark.AnchoredPosition = _sparkFrom;
        _spark.Object.SetActive(true);
    }

    protected override void OnUpdate()
    {
        if (_lightingId == 0) return;
        _way += Math.Min(App.Clock.UnscaledDelta, 0.05f) / SparkSeconds;
        if (_way >= 1f) Arrive();
        else _spark!.AnchoredPosition = Vector2.Lerp(_sparkFrom, PlaceOf(_nodes[_lightingId]), _way);
    }

    protected override void OnDisable() => Arrive();

    private void Arrive()
    {
        if (_lightingId == 0) return;
        var node = _nodes[_lightingId];
        _lightingId = 0;
        _spark!.Object.SetActive(false);
        _views[node.Id].Set(_burns[CellOf(node)] ? TreeNodeView.Light.Lit : TreeNodeView.Light.Waiting);
        Flash(node);
    }

    private void Flash(TreeNode node)
    {
        ((RectTransform)_lighting.Transform).AnchoredPosition = PlaceOf(node);
        _lighting.Play();
    }

    /// <summary>It burns, and has a link to the other.</summary>
    private bool LeadsTo(TreeNode from, TreeNode to)
    {
        if (!_burns[CellOf(from)]) return false;
        var (x, y) = (to.Cell.X - from.Cell.X, to.Cell.Y - from.Cell.Y);
        return y == 0 && (x == 1 && from.Right || x == -1 && from.Left) || x == 0 && (y == 1 && from.Down || y == -1 && from.Up);
    }

    private void Burn(int id)
    {
        if (!_nodes.TryGetValue(id, out var node)) return;
        _burns[CellOf(node)] = true;
        ForEachLink(node, (cell, _) => _burns[cell] = true);
    }

    private void Add(TreeNode node)
    {
        var view = node.Ring == 0 ? _centre : Scene.Instantiate(TemplateOf(node), _nodePivot.Object);
        view.Build(node);
        view.OnClick += clicked => OnSelect.SafeInvoke(clicked.Id);
        _views[node.Id] = view;
        if (node.Ring == 0) return;
        view.Object.Name = $"{node.Id}";
        view.rectTransform.AnchoredPosition = PlaceOf(node);
        view.Object.SetActive(true);
        if (node.IsExpansion) _late.Add(view);
    }

    private void Link(int cell, TreeNode node, TreeNode other)
    {
        var (from, to) = (PlaceOf(node), PlaceOf(other));
        var view = Scene.Instantiate(_link, _linkPivot.Object);
        view.rectTransform.AnchoredPosition = (from + to) / 2f;
        view.rectTransform.SizeDelta = new((to - from).Length(), view.rectTransform.SizeDelta.Y);
        view.Transform.LocalEuler = new(0f, 0f, MathF.Atan2(to.Y - from.Y, to.X - from.X) * 180f / MathF.PI);
        view.Object.SetActive(true);
        _links.Add((cell, view));
        if (node.IsExpansion || other.IsExpansion) _late.Add(view);
    }

    private TreeNodeView TemplateOf(TreeNode node) => node.Grade switch
    {
        MasterStandardGradeType.Legendary when node.IsExpansion => _expansionPlus ?? _legend,
        _ when node.IsExpansion => _expansion ?? _common,
        MasterStandardGradeType.Legendary => _legend,
        MasterStandardGradeType.Epic => _epic,
        MasterStandardGradeType.Rare => _rare,
        _ => _common,
    };

    private int CellOf(TreeNode node) => 2 * node.Cell.X + 2 * node.Cell.Y * _width;

    private void ForEachLink(TreeNode node, Action<int, Point> then)
    {
        var cell = CellOf(node);
        if (node.Left && node.Cell.X > 0) then(cell - 1, new(-1, 0));
        if (node.Right && 2 * node.Cell.X + 1 < _width) then(cell + 1, new(1, 0));
        if (node.Up && node.Cell.Y > 0) then(cell - _width, new(0, -1));
        if (node.Down && 2 * node.Cell.Y + 1 < _height) then(cell + _width, new(0, 1));
    }

    private Vector2 PlaceOf(TreeNode node)
    {
        if (node.Ring == 0) return default;
        if (_square > 0f) return new((node.Cell.X - _middle.X) * _square, (_middle.Y - node.Cell.Y) * _square);
        var (angle, radius) = ((node.Number - 1) * MathF.Tau / (8 * node.Ring), _firstRing + _ring * (node.Ring - 1));
        return new(MathF.Sin(angle) * radius, MathF.Cos(angle) * radius);
    }
}
