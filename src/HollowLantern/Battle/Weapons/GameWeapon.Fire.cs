using System.Numerics;

namespace HollowLantern;

// When it fires, and what.
public sealed partial class GameWeapon
{
    private const float SecondShotDelay = 0.1f, AimMargin = 0.5f;

    /// <summary>So many shots are made up for after a long frame. One that is to fire several times a frame runs up no debt for hours.</summary>
    internal const float LateShotsMax = 10f;

    /// <summary>A second shot, and where to; without a place it looks for one of its own.</summary>
    private readonly record struct FireData(double Time, Vector2? TargetPosition);

    private readonly Queue<FireData> _fireQueue = new();
    private readonly Action<GameBullet, GameBullet.Property> _onConfig;

    /// <summary>Once a frame.</summary>
    public void Process()
    {
        if (!IsUsing) return;
        var time = _game.GameTime.DeltaTime * (_game.IsDealTest ? _game.DealTestSpeed : 1f);
        CooldownTimer -= time * _game.UpgradeStatus.Get(MasterUpgradeType.AllWeaponSpd, 1f);
        if (CooldownTimer <= 0f && Cooldown > 0f)
        {
            CooldownTimer = Math.Max(CooldownTimer + Cooldown, -LateShotsMax * Cooldown); // What is left over counts for the next shot.
            Fire(null, false);
            _game.OnActiveWeapon(this);
        }
        while (_fireQueue.TryPeek(out var next) && next.Time <= _game.GameTime.Time)
        {
            _fireQueue.Dequeue();
            Fire(next.TargetPosition, true);
        }
    }

    /// <param name="targetPosition">Without one it fires anywhere at the field.</param>
    /// <param name="isSecondShot">It has no second shot of its own.</param>
    public void Fire(Vector2? targetPosition, bool isSecondShot)
    {
        if (_useBasicData) FireBullets(targetPosition);
        if (_useSkill) _game.CreateSkill(_game.GameData.GetWeaponData(Id), _skillId!, Team, null, targetPosition, 0f);
        if (isSecondShot || GameManager.Debug_StopDoubleShot) return;
        if (!_game.UpgradeStatus.TryGet(MasterUpgradeType.DoubleShotChance, out var chance) || _game.Rand.NextDouble() >= chance.ToDouble() * 0.01) return;
        // One that never fires by itself isn't stepped: its second shots would pile up.
        if (Cooldown > 0f) _fireQueue.Enqueue(new(_game.GameTime.Time + Cooldown * SecondShotDelay, targetPosition));
    }

    private void FireBullets(Vector2? targetPosition)
    {
        var from = _game.Field.GetFirePosition(0.5f);
        var attack = new GameAttackInfo(Team, new(GameTeamMask.GetAllOpposite(Team)), from, 0)
        {
            WeaponData = _game.GameData.GetWeaponData(Id),
            WeaponOption = IsDefault ? GameWeaponOptionFlag.IsDefault : GameWeaponOptionFlag.None,
            Atk = C.ParseLargeNumberWithCache(_basicData.Atk),
        };
        var way = (targetPosition ?? _game.Field.GetRandomTargetPosition(AimMargin)) - from;
        var count = _basicData.Count * _game.UpgradeStatus.Get(MasterUpgradeType.DefaultWeaponUpgrade, 1);
        var fan = new Fan(way, count, _basicData.Angle, _game.Field.LowestEnd - from);
        for (var i = 0; i < count; i++) _game.CreateBullet(_basicData.BulletId, attack, from + fan[i], 0f, _onConfig);
    }

    /// <summary>What the player's bonuses change about the bullets of the finger's weapon.</summary>
    public void OnConfig(GameBullet bullet, GameBullet.Property property)
    {
        if (!IsDefault) return;
        if (_game.UpgradeStatus.Get(MasterUpgradeType.TapBuff, 0f) > 0f) property.TapBuff = true;
        if (_game.UpgradeStatus.Get(MasterUpgradeType.DefaultWeaponBounce, 0f) > 0f) property.BounceOnFieldEdge = true;
    }
}
