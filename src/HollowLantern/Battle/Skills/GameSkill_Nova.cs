using Engine;

namespace HollowLantern;

/// <summary>A sun that bursts once, into a ring of beams.</summary>
public sealed class GameSkill_Nova : FragmentSkill
{
    /// <summary>It stands near the middle, so that its light reaches everywhere.</summary>
    internal const float Inset = 4f;

    [Field(Names = "bullet"), Strikes(nameof(_params))] private GradeParameterSet _bulletId = null!;
    [Field(Names = "bullet"), Strikes(nameof(_subParams))] private string _subBulletId = null!;
    [Field] private GradeParameterSet _subBulletCount = null!;
    [Field] private GradeBulletParamSet _params = null!;
    [Field] private GameBulletParams _subParams = null!;

    private protected override void Act(float lateness)
    {
        var place = _game.Field.GetRandomTargetPosition(Inset);
        Follow(Fire(Value(_bulletId).Value!, place, place, _params.Get(_specialGradeFlag)));
    }

    private protected override void OnBulletBreak(GameBullet bullet) =>
        FireRing(_subBulletId, bullet.Position, EdgeOf(bullet), Value(_subBulletCount).IntValue, _subParams);
}
