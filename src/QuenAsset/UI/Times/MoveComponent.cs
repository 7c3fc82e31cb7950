using System.Numerics;
using Engine;

namespace QuenAsset;

/// <summary>Moves its object around the place where it was made.</summary>
public abstract class MoveComponent : AxisTimeComponent
{
    [Field] private Vector3 _offset;
    private Vector3 _initialPosition;

    /// <summary>Where the object stands.</summary>
    public abstract Vector3 Position { get; set; }

    protected override void Init() => _initialPosition = Position;
    protected override void Refresh() => Position = Along(_initialPosition + _offset, Position);
}

/// <summary>Moves something of the world.</summary>
public sealed class MoveTransform : MoveComponent
{
    public override Vector3 Position { get => Transform.LocalPosition; set => Transform.LocalPosition = value; }
}

/// <summary>Moves a part of the interface, counted from its anchors.</summary>
[Requires(typeof(RectTransform))]
public sealed class MoveRectTransform : MoveComponent
{
    public override Vector3 Position
    {
        get => new(((RectTransform)Transform).AnchoredPosition, 0f);
        set => ((RectTransform)Transform).AnchoredPosition = new(value.X, value.Y);
    }
}
