namespace Engine;

/// <summary>A drawable of the world, ordered by layer and order, or by the nearest <see cref="SortingGroup"/> above it.</summary>
public abstract class WorldDrawable : Drawable, ISorted
{
    private string _sortingLayer = SortingLayers.Default;
    private int _order;

    /// <summary>Name of the layer that it is sorted into.</summary>
    public string SortingLayer { get => _sortingLayer; set { _sortingLayer = value; MarkOrder(); } }

    /// <summary>Inside the layer, or inside the group above; higher is in front.</summary>
    public int Order
    {
        get => _order;
        set
        {
            if (_order == value) return;
            _order = value;
            MarkOrder();
        }
    }

    private void MarkOrder()
    {
        if (Object is not null) App.Renderer.MarkOrder();
    }
}

/// <summary>Draws all world drawables below as one sheet with this layer and order, also between canvases.</summary>
public sealed class SortingGroup : Component, IDrawn, ISorted
{
    private string _sortingLayer = SortingLayers.Default;
    private int _order;

    /// <summary>Name of the layer that it is sorted into.</summary>
    public string SortingLayer { get => _sortingLayer; set { _sortingLayer = value; MarkOrder(); } }

    /// <summary>Inside the layer; higher is in front.</summary>
    public int Order { get => _order; set { _order = value; MarkOrder(); } }

    private void MarkOrder()
    {
        if (Object is not null) App.Renderer.MarkOrder();
    }

    protected override void OnEnable() => Scene.MarkStructure(Object);
    protected override void OnDisable() => Scene.MarkStructure(Object);
}

/// <summary>What has a place of its own in the drawing order.</summary>
public interface ISorted
{
    /// <summary>Name of the sorting layer.</summary>
    string SortingLayer { get; set; }

    /// <summary>Inside the layer; higher is in front.</summary>
    int Order { get; set; }
}
