/*
 * Scales an attack's own values in place, so a second call would multiply them again. Weapon power
 * comes first; deal tests and attacks that ignore upgrades stop there. Then damage bonuses
 * multiply, skipped under standard power, while critical chances add up either way.
 */
namespace HollowLantern;

public partial struct GameAttackInfo
{
    /// <summary>Adds the power of the player's weapon and all bonuses on it. Those on bullets come with the bullet.</summary>
    public void Strengthen(Game game)
    {
        var setting = M.Data.WeaponSetting;
        if (game.UseWeaponStandardPower) Atk *= game.WeaponStandardPower * setting.StandardPower;
        else if (!game.IsDealTest && WeaponData.Id >= 1 && M.Data.TryGetWeapon(WeaponData.Id, out var row))
            Atk *= C.ParseLargeNumberWithCache(row.Power) * setting.StandardPower;
        if (game.IsDealTest || IgnoreUpgradeStatus) return;

        var status = game.UpgradeStatus;
        if (!game.UseWeaponStandardPower)
        {
            Atk *= status.GetWeaponDmgBonus(WeaponData.Id);
            // Each level above the first counts the bonus once: level 4 takes it three times.
            if (WeaponData.Level >= 2)
                Atk *= (status.Get(MasterUpgradeType.WeaponEnhanceBonus, LargeNumber.One) * (WeaponData.Level - 1)).ToMultiplier();
            if (C.GetWeaponSpecialGrade(WeaponData.Level) >= 2) Atk *= setting.SpecialGrade2Dmg;
            // Applies whichever weapon fired, and compounds: a count of 2 squares the factor.
            if (game.GameData.Special3WeaponCount is >= 1 and var count) Atk *= new LargeNumber(setting.SpecialGrade3Dmg).Pow(count);
            if ((WeaponOption & GameWeaponOptionFlag.IsDefault) != 0) Multiply(ref Atk, MasterUpgradeType.DefaultWeaponDmg);
            Multiply(ref Atk, MasterUpgradeType.AllWeaponDmg);
            Multiply(ref CritDmgMultiplier, MasterUpgradeType.CriDmg);
            // Super critical hits take both bonuses, this one and their own.
            Multiply(ref SuperCritDmgMultiplier, MasterUpgradeType.CriDmg);
            Multiply(ref SuperCritDmgMultiplier, MasterUpgradeType.SuperCriDmg);
        }
        Crit += status.Get(MasterUpgradeType.CriChance, 0f);
        SuperCrit += status.Get(MasterUpgradeType.SuperCriChance, 0f);

        void Multiply(ref LargeNumber value, MasterUpgradeType type)
        {
            if (status.TryGet(type, out var bonus)) value *= bonus;
        }
    }
}
