namespace Engine;

/// <summary>
/// A sheet that graphics are drawn on. At the top of a tree it fills its camera's view, and place and size of its
/// rectangle follow from that; a nested one draws in its parent's order unless it has an order of its own.
/// </summary>
[Requires(typeof(RectTransform))]
public sealed partial class Canvas : Component, IDrawn, ISorted
{
    private int _order;
    private string _sortingLayer = "Default";
    private bool _hasOwnOrder, _isOverlay;

    /// <summary>Drawn above all other canvases.</summary>
    public bool IsOverlay { get => _isOverlay; set { _isOverlay = value; MarkOrder(); } }

    /// <summary>For a nested canvas: sort by its own layer and order instead of its parent's.</summary>
    public bool HasOwnOrder { get => _hasOwnOrder; set { _hasOwnOrder = value; MarkOrder(); } }

    public string SortingLayer { get => _sortingLayer; set { _sortingLayer = value; MarkOrder(); } }

    /// <summary>Inside the layer; higher is in front.</summary>
    public int Order { get => _order; set { _order = value; MarkOrder(); } }

    /// <summary>The canvas at the top of this one's tree; itself when there is none above.</summary>
    public Canvas Root
    {
        get
        {
            var root = this;
            for (var at = Object.Parent; at is not null; at = at.Parent)
                if (at.Get<Canvas>() is { } above) root = above;
            return root;
        }
    }

    public bool IsRoot => Root == this;

    /// <summary>Sorted by itself: a root, or a nested canvas with an order of its own.</summary>
    internal bool IsSheet => _hasOwnOrder || _isOverlay || IsRoot;

    /// <summary>Overlay, then layer, then order, in one comparable number.</summary>
    internal long SortKey => _isOverlay
        ? (1L << 62) + _order
        : ((long)App.SortingLayers.ValueOf(_sortingLayer) << 33) + _order;

    private void MarkOrder()
    {
        if (Object is not null) Scene.MarkStructure(Object);
    }

    protected override void OnEnable()
    {
        App.Canvases.Add(this);
        Fit();
    }

    protected override void OnDisable() => App.Canvases.Remove(this);
}
