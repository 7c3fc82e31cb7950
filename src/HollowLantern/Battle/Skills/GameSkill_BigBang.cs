using System.Collections;
using System.Numerics;
using Engine;

namespace HollowLantern;

/// <summary>A lantern that opens, and lets out wave after wave of light.</summary>
public sealed class GameSkill_BigBang : FragmentSkill
{
    [Field(Names = "bullet")] private GradeParameterSet _bulletId = null!;
    [Field(Names = "bullet"), Strikes(nameof(_subParams))] private string _subBulletId = null!;

    /// <summary>Waves, and lights in each of them.</summary>
    [Field] private GradeParameterSet _fireCount = null!, _subBulletCount = null!;

    /// <summary>How far from the middle a wave starts.</summary>
    [Field] private float _subBulletGap = 0.5f;
    [Field] private GameBulletParams _subParams = null!;

    /// <summary>Seconds between two waves.</summary>
    [Field] private float _firePeriod;

    private protected override void Act(float lateness)
    {
        var place = _game.Field.GetRandomTargetPosition(GameSkill_Nova.Inset);
        Follow(Fire(Value(_bulletId).Value!, place, place, null));
    }

    /// <summary>What is still due when the skill ends is lost.</summary>
    private protected override void OnBulletBreak(GameBullet bullet) => StartRoutine(FireSubBulletRoutine(bullet.Position));

    private IEnumerator FireSubBulletRoutine(Vector2 position)
    {
        for (var waves = Value(_fireCount).IntValue; waves > 0; waves--)
        {
            FireRing(_subBulletId, position, _subBulletGap, Value(_subBulletCount).IntValue, _subParams);
            for (var time = 0f; time < _firePeriod; time += _game.GameTime.DeltaTime) yield return null;
        }
    }
}
