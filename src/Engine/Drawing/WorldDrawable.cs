namespace Engine;

/// <summary>A drawable of the world, ordered by layer and order, or by the nearest <see cref="SortingGroup"/> above it.</summary>
public abstract class WorldDrawable : Drawable
{
    public string SortingLayer { get; set; } = "Default";

    /// <summary>Inside the layer, or inside the group above; higher is in front.</summary>
    public int Order { get; set; }
}

/// <summary>Draws all world drawables below as one sheet with this layer and order, also between canvases.</summary>
public sealed class SortingGroup : Component
{
    public string SortingLayer { get; set; } = "Default";
    public int Order { get; set; }
}
