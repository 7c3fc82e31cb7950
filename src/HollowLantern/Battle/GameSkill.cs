using System.Numerics;

namespace HollowLantern;

/// <summary>What a weapon with a skill of its own does when it fires.</summary>
public abstract class GameSkill : GameElement, IFieldElement
{
    public bool IsUsing { get; protected set; }

    public virtual void Activate(UserData.WeaponData data, int team, Vector2? firePosition, Vector2? targetPosition, float timeAdjust) { }
    public virtual bool Deactivate() => false;
    public virtual void Process(float deltaTime) { }
    public virtual void OnRemoved() { }
}
