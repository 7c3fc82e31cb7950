using System.Numerics;

namespace Engine;

/// <summary>A drawable of the interface: drawn by the nearest canvas above it, over its rectangle.</summary>
[Requires(typeof(RectTransform))]
public abstract class Graphic : Drawable
{
    /// <summary>Whether taps stop here. Off for decoration.</summary>
    public bool IsRaycastTarget { get; set; } = true;

    /// <summary>Finer test of a point that lies inside the rectangle, in the object's own space.</summary>
    public virtual bool IsHit(Vector2 point) => true;

    protected override void OnRectChange() => MarkMesh();
}
