using System.Numerics;

namespace HollowLantern;

/// <summary>What moves on the field: entities and bullets.</summary>
public abstract class GameActor : GameElement
{
    /// <summary>Another one each time it comes out of its pool.</summary>
    public virtual int SequenceId => 0;
    public virtual int Team => 0;

    /// <summary>From its coming until it has died or was taken away.</summary>
    public bool IsActive { get; protected set; }

    /// <summary>Done with coming: it can be hit, or can hit.</summary>
    public new bool IsLive { get; protected set; }

    /// <summary>Seconds since it came.</summary>
    public float ActiveTime { get; protected set; }
    public float LiveTime { get; protected set; }

    /// <summary>Where it was at the beginning of its last step.</summary>
    public Vector2 Position { get; protected set; }

    public void SetPosition(Vector2 position) => Position = position;

    public void SetTransform(Vector3 position)
    {
        Transform.Position = position;
        Position = new(position.X, position.Y);
    }

    public void SetTransform(Vector3 position, Quaternion rotation)
    {
        Transform.Rotation = rotation;
        SetTransform(position);
    }
}
