/*
 * Works out how much stronger the player's bonuses make one weapon, as a single factor where 1
 * means no gain. GetWeaponTotalBonus starts from the weapon's own bonus and multiplies in level,
 * grade, default-weapon and shared stats, which it reads through Get and TryGet. AboveOne and Hits
 * turn a missing stat into 1, so it leaves the product as it was.
 */
using static MasterData.MasterUpgradeType;

namespace HollowLantern;

public sealed partial class UpgradeStatus
{
    private readonly Dictionary<int, LargeNumber> _weaponDmgBonus = [];
    private int _special3WeaponCount;

    public LargeNumber GetWeaponDmgBonus(int id) => _weaponDmgBonus.GetValueOrDefault(id, LargeNumber.One);

    /// <summary>The factor of all bonuses on a weapon's damage. What would weaken it doesn't count.</summary>
    public LargeNumber GetWeaponTotalBonus(int id, int level, MasterWeapon master)
    {
        var setting = M.Data.WeaponSetting;
        var grade = C.GetWeaponSpecialGrade(level);
        var total = MathUtil.Max(GetWeaponDmgBonus(id), LargeNumber.One);
        // The levels' bonuses add up before they become one multiplier: at level 11 with a bonus
        // of 3, ToMultiplier gets 30.
        if (level > 1) total *= (Get(WeaponEnhanceBonus, LargeNumber.One) * (level - 1)).ToMultiplier();
        if (grade >= 1) total *= setting.SpecialGrade1Power;
        if (grade >= 2) total *= setting.SpecialGrade2Dmg;
        // Counts for whatever weapon is asked about, whatever its own grade: a count of 2 and a
        // setting of 1.5 give 2.25.
        if (_special3WeaponCount >= 1) total *= new LargeNumber(setting.SpecialGrade3Dmg).Pow(_special3WeaponCount);

        if (master.IsDefault)
        {
            total = total * AboveOne(DefaultWeaponDmg) * AboveOne(DefaultWeaponSpd) * AboveOne(DefaultWeaponUpgrade);
            if (Get(DefaultWeaponBounce) > LargeNumber.Zero) total *= 2.0;
            if (Get(DefaultWeaponEnhance) > LargeNumber.Zero) total *= 5.0;
        }

        total = total * AboveOne(AllWeaponDmg) * AboveOne(AllWeaponSpd);
        if (!master.SafeGetNoSpeed(grade)) total *= AboveOne(BulletSpd);
        if (!master.SafeGetNoDuration(grade)) total *= AboveOne(BulletDuration);
        // Taken twice, as size widens a bullet both ways: 1.5 gives 2.25, the same square as in
        // TakeBulletBonuses.
        total *= AboveOne(BulletSize) * AboveOne(BulletSize);
        return total * Hits(CriChance, CriDmg) * Hits(SuperCriChance, SuperCriDmg) * (LargeNumber.One + MathUtil.Max(Get(DoubleShotChance), LargeNumber.Zero) * 0.01);
    }

    private LargeNumber AboveOne(MasterUpgradeType type) => MathUtil.Max(Get(type), LargeNumber.One);

    /// <summary>What critical hits add on average: a chance of 10 % for triple damage is a factor of 1.2.</summary>
    private LargeNumber Hits(MasterUpgradeType chance, MasterUpgradeType damage) =>
        Get(chance) > LargeNumber.Zero && TryGet(damage, out var factor) ? LargeNumber.One + (factor - LargeNumber.One) * (Get(chance) * 0.01) : LargeNumber.One;
}
