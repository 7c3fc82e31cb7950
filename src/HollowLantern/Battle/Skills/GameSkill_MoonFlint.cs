/*
 * Fires one moon per act from a random fire position to a random target position, and subscribes
 * to its bounces if Fire returned a bullet. At each bounce the handler throws _sparkCount sparks
 * from where the moon is then.
 */
using System.Numerics;
using Engine;

namespace HollowLantern;

/// <summary>A moon that strikes sparks from the edges of the stage.</summary>
public sealed class GameSkill_MoonFlint : TimedSkill
{
    private const float FireInset = 2f, TargetInset = 3f;

    [Field(Names = "bullet"), Strikes(nameof(_params))] private string _bulletId = null!;
    [Field] private GradeBulletParamSet _params = null!;
    [Field(Names = "bullet"), Strikes(nameof(_sparkParams))] private string _sparkBulletId = null!;
    [Field] private GameBulletParams _sparkParams = null!;
    [Field] private GradeParameterSet _sparkCount = null!;

    private static readonly MinMaxFloat _sparkAngle = new(-90f, 90f);
    private readonly Action<GameBullet, Vector2, Vector2> _onBounce;

    public GameSkill_MoonFlint() => _onBounce = OnBulletBounce;

    private protected override void Act(float lateness)
    {
        var (from, target) = (_game.Field.GetRandomFirePosition(FireInset, 0f), _game.Field.GetRandomTargetPosition(TargetInset));
        if (Fire(_bulletId, from, target, _params.Get(_specialGradeFlag)) is { } moon) moon.OnBulletBounce += _onBounce;
    }

    /// <summary>Sparks fly to the side that the edge faces.</summary>
    private void OnBulletBounce(GameBullet bullet, Vector2 direction, Vector2 normal)
    {
        // Each spark draws its own angle in degrees. At 0 it flies straight along the normal, at
        // 90 or -90 along the edge, so none is aimed behind it. The turned normal only serves to
        // place the target.
        for (var count = Value(_sparkCount).IntValue; count > 0; count--)
            Fire(_sparkBulletId, bullet.Position, bullet.Position + MathUtil.RotationAngle(normal, _sparkAngle.Rand(_game.Rand)), _sparkParams);
    }
}
