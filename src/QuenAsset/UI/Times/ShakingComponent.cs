using System.Numerics;
using Engine;

namespace QuenAsset;

/// <summary>Throws its object about the place where it was made, anew in every frame.</summary>
public abstract class ShakingComponent : TimeComponent
{
    /// <summary>How far from the place.</summary>
    [Field] private MinMaxFloat range;
    [Field] private Vector2 _offset;
    private Vector2 _initialPosition;

    /// <summary>Where the object stands.</summary>
    public abstract Vector2 Position { get; set; }

    protected override bool IsValid => true;
    protected override void Init() => _initialPosition = Position;

    protected override void Refresh()
    {
        var direction = App.Random.InsideUnitCircle;
        direction = direction.Length() > 0.00001f ? Vector2.Normalize(direction) : Vector2.Zero;
        Position = direction * App.Random.Range(range.Min, range.Max) + _initialPosition + _offset;
    }
}

/// <summary>Shakes something of the world.</summary>
public sealed class ShakingTransform : ShakingComponent
{
    public override Vector2 Position
    {
        get => new(Transform.LocalPosition.X, Transform.LocalPosition.Y);
        set => Transform.LocalPosition = new(value, 0f);
    }
}

/// <summary>Shakes a part of the interface.</summary>
[Requires(typeof(RectTransform))]
public sealed class ShakingRectTransform : ShakingComponent
{
    public override Vector2 Position { get => ((RectTransform)Transform).AnchoredPosition; set => ((RectTransform)Transform).AnchoredPosition = value; }
}
