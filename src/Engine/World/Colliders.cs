using System.Numerics;

namespace Engine;

/// <summary>
/// A flat shape that overlap queries find, on its object's layer, while it is live. It follows its object by itself and
/// costs nothing while that stands still.
/// </summary>
public abstract class Collider : Component
{
    private Vector2 _offset;

    /// <summary>The shape's middle in the object's own space.</summary>
    public Vector2 Offset { get => _offset; set => Set(ref _offset, value); }

    /// <summary>The shape as it stands in the world.</summary>
    internal abstract OverlapShape Shape { get; }

    /// <summary>Its place in the grid, or -1.</summary>
    internal int Slot = -1;

    /// <summary>Told that it no longer stands where the grid has it.</summary>
    internal bool IsMoved;

    /// <summary>Another collider on the same object.</summary>
    internal Collider? Next;

    protected override void OnEnable()
    {
        Next = Transform.Colliders;
        Transform.Colliders = this;
        App.Overlaps.Add(this);
    }

    protected override void OnDisable()
    {
        if (Transform.Colliders == this) Transform.Colliders = Next;
        else
            for (var at = Transform.Colliders; at is not null; at = at.Next)
                if (at.Next == this) at.Next = Next;
        Next = null;
        App.Overlaps.Remove(this);
    }

    private protected void Set<T>(ref T field, T value)
    {
        field = value;
        if (Slot >= 0) App.Overlaps.MarkMoved(this);
    }
}

public sealed class CircleCollider : Collider
{
    private float _radius = 0.5f;

    public float Radius { get => _radius; set => Set(ref _radius, value); }

    internal override OverlapShape Shape
    {
        get
        {
            ref readonly var world = ref Transform.World;
            var scale = MathF.Sqrt(Math.Max(world.M11 * world.M11 + world.M12 * world.M12, world.M21 * world.M21 + world.M22 * world.M22));
            return OverlapShape.Circle(Vector2.Transform(Offset, world), Radius * scale);
        }
    }
}

public sealed class BoxCollider : Collider
{
    private Vector2 _size = Vector2.One;

    public Vector2 Size { get => _size; set => Set(ref _size, value); }

    internal override OverlapShape Shape
    {
        get
        {
            ref readonly var world = ref Transform.World;
            Vector2 right = new(world.M11, world.M12), up = new(world.M21, world.M22);
            var (width, height) = (right.Length(), up.Length());
            // A flattened width has no direction of its own; it stands across the height.
            var axis = width > 0f ? right / width : height > 0f ? new Vector2(up.Y, -up.X) / height : Vector2.UnitX;
            return new(Vector2.Transform(Offset, world), axis, Vector2.Abs(Size) * 0.5f * new Vector2(width, height), 0f);
        }
    }
}
