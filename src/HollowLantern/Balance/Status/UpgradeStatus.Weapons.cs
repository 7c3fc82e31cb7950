using static MasterData.MasterUpgradeType;

namespace HollowLantern;

public sealed partial class UpgradeStatus
{
    /// <summary>The factor of all bonuses on a weapon's damage, and the lines of its breakdown. What would weaken it doesn't count.</summary>
    public LargeNumber GetWeaponTotalBonus(int id, int level, MasterWeapon master, List<WeaponBonusInfo>? infos = null)
    {
        var grade = C.GetWeaponSpecialGrade(level);
        var total = LargeNumber.One;
        if (GetWeaponDmgBonus(id) is var dmg && dmg > LargeNumber.One)
        {
            total *= dmg;
            infos?.Add(new() { Category = Caption("weapondmgbonus"), Infos = _weaponDmgBonus.InfosOf(id), Bonus = dmg });
        }
        if (level > 1) total *= EnhanceBonus(level - 1, infos);
        total *= SpecialGradeBonus(grade, infos);
        if (master.IsDefault) total *= DefaultWeaponBonus(infos);

        total *= AboveOne(AllWeaponDmg, infos) * AboveOne(AllWeaponSpd, infos);
        if (!master.SafeGetNoSpeed(grade)) total *= AboveOne(BulletSpd, infos);
        if (!master.SafeGetNoDuration(grade)) total *= AboveOne(BulletDuration, infos);
        if (Get(BulletSize) is var size && size > LargeNumber.One) total *= Told(BulletSize, size * size, infos);

        total *= HitBonus("cri", CriChance, CriDmg, infos) * HitBonus("supercri", SuperCriChance, SuperCriDmg, infos);
        if (Get(DoubleShotChance) is var doubles && doubles > LargeNumber.Zero)
        {
            var bonus = doubles.ToMultiplier();
            total *= bonus;
            infos?.Add(new() { Category = Caption(DoubleShotChance), Infos = InfosOf(DoubleShotChance), TotalValue = doubles, TotalValueType = MasterUpgradeValueType.Add, Bonus = bonus });
        }
        return total;
    }

    private LargeNumber EnhanceBonus(int enhances, List<WeaponBonusInfo>? infos)
    {
        var bonus = (Get(WeaponEnhanceBonus, LargeNumber.One) * enhances).ToMultiplier();
        infos?.Add(new() { Category = $"{Caption("weaponenhance")} [+{enhances}]" });
        infos?.Add(new() { Category = Caption(WeaponEnhanceBonus), Indent = 1, Infos = InfosOf(WeaponEnhanceBonus) });
        infos?.Add(new() { Bonus = bonus });
        return bonus;
    }

    /// <summary>A weapon's own first two special grades, and the third of all weapons together.</summary>
    private LargeNumber SpecialGradeBonus(int grade, List<WeaponBonusInfo>? infos)
    {
        var setting = M.Data.WeaponSetting;
        var total = LargeNumber.One;
        if (grade >= 1) total *= setting.SpecialGrade1Power;
        if (grade >= 2) total *= setting.SpecialGrade2Dmg;
        var ofAllWeapons = new LargeNumber(setting.SpecialGrade3Dmg).Pow(_special3WeaponCount);
        if (infos is null) return total * ofAllWeapons;

        if (grade >= 1) infos.Add(new() { Category = NameOf(0), Bonus = setting.SpecialGrade1Power });
        if (grade >= 2) infos.Add(new() { Category = NameOf(1), Bonus = setting.SpecialGrade2Dmg });
        if (_special3WeaponCount >= 1) infos.Add(new() { Category = $"{NameOf(2)} [{_special3WeaponCount}]", Bonus = ofAllWeapons });
        return total * ofAllWeapons;

        string NameOf(int index) => Localization.SafeFormat("desc_bonus_weaponspecialgrade", setting.SafeGetSpecialGradeEnhances(index));
    }

    private LargeNumber DefaultWeaponBonus(List<WeaponBonusInfo>? infos)
    {
        var total = AboveOne(DefaultWeaponDmg, infos) * AboveOne(DefaultWeaponSpd, infos) * AboveOne(DefaultWeaponUpgrade, infos);
        if (Get(DefaultWeaponBounce) > LargeNumber.Zero)
        {
            total *= 2.0;
            infos?.Add(new() { Category = Caption(DefaultWeaponBounce), Bonus = 2.0 });
        }
        if (Get(DefaultWeaponEnhance) > LargeNumber.Zero) total *= Told(DefaultWeaponEnhance, 5.0, infos);
        return total;
    }

    private LargeNumber AboveOne(MasterUpgradeType type, List<WeaponBonusInfo>? infos) =>
        Get(type) is var value && value > LargeNumber.One ? Told(type, value, infos) : LargeNumber.One;

    /// <summary>What critical hits add on average: a chance of 10 % for triple damage is a factor of 1.2.</summary>
    private LargeNumber HitBonus(string caption, MasterUpgradeType chanceType, MasterUpgradeType dmgType, List<WeaponBonusInfo>? infos)
    {
        var chance = Get(chanceType);
        if (chance <= LargeNumber.Zero || !TryGet(dmgType, out var dmg)) return LargeNumber.One;
        var bonus = LargeNumber.One + (dmg - LargeNumber.One) * (chance * 0.01);
        infos?.Add(new() { Category = Caption(caption) });
        infos?.Add(new() { Category = Caption(chanceType), Indent = 1, Infos = InfosOf(chanceType), TotalValue = chance, TotalValueType = MasterUpgradeValueType.Add });
        infos?.Add(new() { Category = Caption(dmgType), Indent = 1, Infos = InfosOf(dmgType) });
        infos?.Add(new() { Bonus = bonus });
        return bonus;
    }

    /// <summary>The bonus, told in a line of its own.</summary>
    private LargeNumber Told(MasterUpgradeType type, LargeNumber bonus, List<WeaponBonusInfo>? infos)
    {
        infos?.Add(new() { Category = Caption(type), Infos = InfosOf(type), Bonus = bonus });
        return bonus;
    }

    private List<BonusInfo>? InfosOf(MasterUpgradeType type) => _upgrades.InfosOf(type);

    private static string Caption(MasterUpgradeType type) => Caption(type.ToString().ToLowerInvariant());
    private static string Caption(string name) => Localization.Get("desc_bonus_" + name);
}
