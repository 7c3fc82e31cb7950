namespace Engine;

/// <summary>
/// A sheet that graphics are drawn on. At the top of a tree it fills the camera's view; a nested one draws in its
/// parent's order unless it has an order of its own.
/// </summary>
public sealed partial class Canvas : Component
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
    public Canvas Root => Object.Parent?.GetAbove<Canvas>()?.Root ?? this;

    public bool IsRoot => Root == this;

    private void MarkOrder()
    {
        if (Object is not null) Scene.MarkStructure(Object);
    }
}
