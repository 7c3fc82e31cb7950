using System.Numerics;

namespace HollowLantern;

/// <summary>What moves on the field: entities and bullets.</summary>
public abstract class GameActor : GameElement
{
    /// <summary>Another one each time it comes out of its pool.</summary>
    public virtual int SequenceId => 0;
    public virtual int Team => 0;
    public Vector2 Position { get; protected set; }

    public void SetPosition(Vector2 position) => Position = position;
}
