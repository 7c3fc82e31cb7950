/*
 * Works the player's bonuses into a bullet as it is activated. Strengthen comes first, then speed,
 * duration and size each change the flight, or multiply the attack where the bullet ignores them.
 * The factors multiply what is in _properties, so this has to run once on a fresh copy of the
 * template's values, as Activate does.
 */
namespace HollowLantern;

// What the player's bonuses make of a bullet.
public partial class GameBullet
{
    private void FormDamage(ref GameAttackInfo attack)
    {
        attack.Strengthen(_game);
        if (!_game.IsDealTest && !attack.IgnoreUpgradeStatus) TakeBulletBonuses(ref attack);
    }

    /// <summary>Faster, longer, larger; or stronger instead.</summary>
    private void TakeBulletBonuses(ref GameAttackInfo attack)
    {
        var status = _game.UpgradeStatus;
        if (!attack.IgnoreSpeedBonus && status.TryGet(MasterUpgradeType.BulletSpd, out var bonus))
        {
            if (IgnoreSpeedBonus) attack.Atk *= bonus;
            else
            {
                var factor = bonus.ToFloat();
                (_properties.Spd, _properties.Accel) = (Spd * factor, Accel * factor);
                (_properties.Rotation, _properties.RotationAccel) = (Rotation * factor, RotationAccel * factor);
            }
        }
        if (!attack.IgnoreDurationBonus && status.TryGet(MasterUpgradeType.BulletDuration, out bonus))
        {
            if (IgnoreDurationBonus) attack.Atk *= bonus;
            else _properties.LifeTime *= bonus.ToFloat();
        }
        if (!attack.IgnoreSizeBonus && status.TryGet(MasterUpgradeType.BulletSize, out bonus))
        {
            // A size bonus of 1.5 makes 2.25 times the area, so the attack grows by the square.
            if (IgnoreSizeBonus) attack.Atk *= bonus * bonus;
            else _properties.Range *= bonus.ToFloat();
        }
    }
}
