using System.Numerics;
using Engine;

namespace HollowLantern;

public enum BodyType { Dynamic = 0, Kinematic = 1, Static = 2 }

/// <summary>Lets an entity drift by itself. Nothing pushes it: whoever wants it to move gives it a velocity.</summary>
public sealed class GameBody : Component
{
    public const int FreezeNone = 0, FreezeAll = 7;

    [Field] public BodyType Type;
    [Field] public int Constraints;
    [Field] public float Mass = 1f;

    /// <summary>Units a second.</summary>
    public Vector2 Velocity { get; set; }

    /// <summary>The part of its speed that it loses in a second, roughly.</summary>
    public float Damping { get; set; }

    protected override void OnUpdate()
    {
        if (Velocity == Vector2.Zero || Type == BodyType.Static || Constraints == FreezeAll) return;
        Transform.Position += new Vector3(Velocity * App.Clock.Delta, 0f);
        Velocity /= 1f + Damping * App.Clock.Delta;
    }
}
