using Engine;

namespace HollowLantern;

/// <summary>A part of the battle, owned by the game that runs it.</summary>
public abstract class GameElement : Component
{
    /// <summary>Values that an element takes over from another of its kind.</summary>
    public interface IProperty<T>
    {
        void CopyFrom(T? other);
    }

    protected Game _game = null!;

    /// <summary>In use; one that isn't lies in its pool.</summary>
    public bool IsValid { get; protected set; }

    /// <summary>Where the game puts it back when it has left the field.</summary>
    internal IElementPool? Pool { get; set; }

    public virtual void Init(Game game) => _game = game;
}
