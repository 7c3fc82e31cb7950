using Engine;

namespace HollowLantern;

/// <summary>What can be hit.</summary>
public abstract partial class GameEntity : GameActor, IPoolable
{
    public partial class Property { }

    public bool IsUsing { get; protected set; }
    public Collider? MainCollider => null;
    public Collider? TargetCollider => null;

    public virtual void Activate(GameEntity baseElement, Delegate? onConfig) { }
    public virtual bool Deactivate() => false;
    public virtual void Process(float deltaTime) { }
    public virtual void OnRemoved() { }
}
