using Engine;

namespace HollowLantern;

/// <summary>What can be hit.</summary>
public abstract partial class GameEntity : GameActor, IFieldElement
{
    public partial class Property { }

    public abstract GameEntityType EntityType { get; }

    public bool IsUsing { get; protected set; }
    public Collider? MainCollider => null;
    public Collider? TargetCollider => null;

    /// <param name="onConfig">Sets the entity's own values, before they come to life.</param>
    public void Activate<T, P>(GameEntity baseElement, Action<T, P>? onConfig) where T : GameEntity where P : Property { }
    public virtual bool Deactivate() => false;
    public virtual void Process(float deltaTime) { }
    public virtual void OnRemoved() { }
}
