using QuenAsset;

namespace HollowLantern;

// What a bullet of the player's is worth: its weapon's power, and all bonuses.
public partial class GameBullet
{
    private void FormDamage(ref GameAttackInfo attack)
    {
        var weapon = attack.WeaponData;
        var setting = M.Data.WeaponSetting;
        if (_game.UseWeaponStandardPower) attack.Atk *= _game.WeaponStandardPower * setting.StandardPower;
        else if (!_game.IsDealTest && weapon.Id >= 1 && M.Data.TryGetWeapon(weapon.Id, out var row))
            attack.Atk *= C.ParseLargeNumberWithCache(row.Power) * setting.StandardPower;
        if (_game.IsDealTest || attack.IgnoreUpgradeStatus) return;

        var status = _game.UpgradeStatus;
        if (!_game.UseWeaponStandardPower)
        {
            attack.Atk *= status.GetWeaponDmgBonus(weapon.Id);
            if (weapon.Level >= 2)
                attack.Atk *= (status.Get(MasterUpgradeType.WeaponEnhanceBonus, LargeNumber.One) * (weapon.Level - 1)).ToMultiplier();
            if (C.GetWeaponSpecialGrade(weapon.Level) >= 2) attack.Atk *= setting.SpecialGrade2Dmg;
            if (_game.GameData.Special3WeaponCount is >= 1 and var count) attack.Atk *= new LargeNumber(setting.SpecialGrade3Dmg).Pow(count);
            if ((attack.WeaponOption & GameWeaponOptionFlag.IsDefault) != 0) Multiply(ref attack.Atk, MasterUpgradeType.DefaultWeaponDmg);
            Multiply(ref attack.Atk, MasterUpgradeType.AllWeaponDmg);
            Multiply(ref attack.CritDmgMultiplier, MasterUpgradeType.CriDmg);
            Multiply(ref attack.SuperCritDmgMultiplier, MasterUpgradeType.CriDmg);
            Multiply(ref attack.SuperCritDmgMultiplier, MasterUpgradeType.SuperCriDmg);
        }
        attack.Crit += status.Get(MasterUpgradeType.CriChance, 0f);
        attack.SuperCrit += status.Get(MasterUpgradeType.SuperCriChance, 0f);
        TakeBulletBonuses(ref attack);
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
            if (IgnoreSizeBonus) attack.Atk *= bonus * bonus;
            else _properties.Range *= bonus.ToFloat();
        }
    }

    private void Multiply(ref LargeNumber value, MasterUpgradeType type)
    {
        if (_game.UpgradeStatus.TryGet(type, out var bonus)) value *= bonus;
    }
}
