using System.Numerics;

namespace HollowLantern;

// What skills fire bullets and find targets with.
public abstract partial class GameSkill
{
    private readonly Action<GameBullet, GameBullet.Property> _onConfig;
    private GameBulletParams? _firing;

    /// <summary>Everybody that it may strike.</summary>
    private protected GameTargetFilter Enemies => new(GameTeamMask.GetAllOpposite(Team));

    /// <summary>A bullet at a place. Without a block that switches its attack on, it deals no damage.</summary>
    /// <param name="timeAdjust">Seconds since it fell due.</param>
    private protected GameBullet? Fire(string bulletId, Vector2 from, Vector2 target, GameBulletParams? bulletParams, int fireIndex = 0, float timeAdjust = 0f) =>
        Fire(bulletId, Attack(from, bulletParams, fireIndex), target, bulletParams, timeAdjust);

    private protected GameBullet? Fire(string bulletId, in GameAttackInfo attack, Vector2 target, GameBulletParams? bulletParams, float timeAdjust = 0f)
    {
        _firing = bulletParams;
        return _game.CreateBullet(bulletId, attack, target, timeAdjust, _onConfig);
    }

    /// <summary>A bullet at somebody, whom one that is guided follows.</summary>
    private protected GameBullet? Fire(string bulletId, Vector2 from, GameEntity target, GameBulletParams? bulletParams, int fireIndex = 0, float timeAdjust = 0f)
    {
        _firing = bulletParams;
        return _game.CreateBullet(bulletId, Attack(from, bulletParams, fireIndex), target, timeAdjust, _onConfig);
    }

    /// <summary>A bullet out of another one, turned as that one is.</summary>
    private protected GameBullet? Fire(string bulletId, GameBullet from, Vector2 target, GameBulletParams? bulletParams)
    {
        var attack = new GameAttackInfo(Team, Enemies, from.Transform, 0) { WeaponData = Data };
        attack.SetBulletParams(bulletParams);
        return Fire(bulletId, attack, target, bulletParams);
    }

    /// <summary>What its bullets carry: its damage counts for the weapon.</summary>
    private protected GameAttackInfo Attack(Vector2 from, GameBulletParams? bulletParams, int fireIndex = 0)
    {
        var attack = new GameAttackInfo(Team, Enemies, from, fireIndex) { WeaponData = Data };
        attack.SetBulletParams(bulletParams);
        return attack;
    }

    /// <summary>Where one that a search finds stands, or any place on the field.</summary>
    /// <param name="inset">Left free at the edges then.</param>
    private protected Vector2 Aim(GameTargetSearch? search, in GameTargetFilter filter, float inset, out GameEntity? target) =>
        _game.FindTarget(search, filter, out target) ? target.Position : _game.Field.GetRandomTargetPosition(inset);
}
