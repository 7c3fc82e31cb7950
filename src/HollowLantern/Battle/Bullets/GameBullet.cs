using System.Numerics;

namespace HollowLantern;

/// <summary>A shot, a beam or an area that hurts.</summary>
public partial class GameBullet : GameActor, IFieldElement
{
    public bool IsUsing { get; protected set; }
    public bool TapBuff => false;

    public void Activate(in GameAttackInfo attackInfo, GameEntity? target, Vector2 targetPosition, Vector2 endPosition, float timeAdjust,
        GameBullet template, Action<GameBullet, Property>? onConfig) { }
    public bool Deactivate() => false;
    public void Process(float deltaTime) { }
    public void OnRemoved() { }
}
