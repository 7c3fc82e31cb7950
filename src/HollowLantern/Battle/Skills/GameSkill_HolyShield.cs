/*
 * Each act looks up a target for every shield it fires and hands the bullet to Follow; when a
 * bullet breaks, OnBulletBreak throws _subCount splinters from its edge, each in a random
 * direction.
 */
using Engine;

namespace HollowLantern;

/// <summary>Shields stand on their bricks until they break into splinters.</summary>
public sealed class GameSkill_HolyShield : FragmentSkill
{
    [Field] private GameTargetSearch _search = new();
    [Field(Names = "bullet"), Strikes(nameof(_params))] private string _bulletId = null!;
    [Field(Names = "bullet"), Strikes(nameof(_subParams))] private string _subBulletId = null!;
    [Field] private GradeParameterSet _count = null!, _subCount = null!;
    [Field] private GameBulletParams _params = null!, _subParams = null!;

    private protected override void Act(float lateness)
    {
        // The search runs anew in each round, so a round without a target fires nothing and the
        // next still tries.
        for (var count = Value(_count).IntValue; count > 0; count--)
            if (_game.FindTarget(_search, Enemies, out var target)) Follow(Fire(_bulletId, target.Position, target, _params));
    }

    private protected override void OnBulletBreak(GameBullet bullet)
    {
        for (var count = Value(_subCount).IntValue; count > 0; count--)
            FireOut(_subBulletId, bullet.Position, EdgeOf(bullet), WayOf(_game.Rand.NextDouble()), _subParams);
    }
}
