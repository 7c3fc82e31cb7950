/*
 * Creates one lamp right at its aim and, when that breaks, a ring of drops around it. Act places
 * and fires the lamp; OnBulletBreak spreads the drops evenly and picks the bullet for each by
 * chance. The drops go to CreateBullet with a callback of their own instead of through Fire, so
 * that random settings are applied besides those of the grade.
 */
using Engine;

namespace HollowLantern;

/// <summary>Hangs over its brick for a moment and shatters into drops of several shapes.</summary>
public sealed class GameSkill_Chandelier : FragmentSkill
{
    private const float Inset = 1f;

    /// <summary>The drops start well inside the lamp.</summary>
    private const float Inside = 0.75f;

    [Field(Names = "bullet"), Strikes(nameof(_params))] private string _bulletId = null!;
    [Field] private GameTargetSearch _search = new();
    [Field] private GradeBulletParamSet _params = null!;
    [Field(Names = "bullet"), Strikes(nameof(_fragmentParams))] private string[] _fragmentBulletIds = null!;
    [Field] private GradeParameterSet _fragmentCount = null!;
    [Field] private GradeBulletParamSet _fragmentParams = null!;
    [Field] private GameBulletRandomParam _fragmentRandomParams = new();

    private readonly Action<GameBullet, GameBullet.Property> _onFragmentConfig;

    public GameSkill_Chandelier() => _onFragmentConfig = OnFragmentConfig;

    private protected override void Act(float lateness)
    {
        var place = Aim(_search, Enemies, Inset, out _);
        Follow(Fire(_bulletId, place, place, _params.Get(_specialGradeFlag)));
    }

    private protected override void OnBulletBreak(GameBullet bullet)
    {
        var (count, gap, bulletParams) = (Value(_fragmentCount).IntValue, EdgeOf(bullet) * Inside, _fragmentParams.Get(_specialGradeFlag));
        // One turn for the whole ring: with 4 drops and a turn of 0.1 they get 0.1, 0.35, 0.6 and
        // 0.85. Without the cast to double, i / count would be 0 for each.
        var turn = _game.Rand.NextDouble();
        for (var i = 0; i < count; i++)
        {
            var way = WayOf((double)i / count + turn);
            var attack = Attack(bullet.Position + way * gap, bulletParams);
            _game.CreateBullet(_fragmentBulletIds.Random(_game.Rand)!, attack, bullet.Position + way, 0f, _onFragmentConfig);
        }
    }

    private void OnFragmentConfig(GameBullet bullet, GameBullet.Property property)
    {
        _fragmentParams.Get(_specialGradeFlag)?.Set(property);
        _fragmentRandomParams.Set(bullet, property);
    }
}
