/*
 * Adds a hit display to the common entity: each hit shows it, and Process fades it with the same
 * settings.
 */
using Engine;

namespace HollowLantern;

/// <summary>Whatever is no brick, such as a divine beast.</summary>
public class GameUnit : GameEntity<GameEntity.Property>
{
    [Field] private HitSettingData _hitSetting = new();

    public override GameEntityType EntityType => GameEntityType.Unit;

    protected override void OnActivate()
    {
        base.OnActivate();
        // Copies are used again from a pool, so a hit display left from the last life has to end
        // here.
        EndHitDisplay();
    }

    public override void Process(float deltaTime)
    {
        base.Process(deltaTime);
        FadeHit(_hitSetting, deltaTime);
    }

    protected override void OnBeHit(in GameAttackInfo attackInfo, LargeNumber dmg, int critGrade)
    {
        base.OnBeHit(attackInfo, dmg, critGrade);
        ShowHit(_hitSetting);
    }
}
