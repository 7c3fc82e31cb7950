/*
 * Checks how a weapon's strength, its level and the player's upgrades turn into the attack, size
 * and critical value of one bullet. Tables leaves a single weapon in the master data, and the test
 * fills the upgrade status before it fires, because the results are read straight from the new
 * bullet. Apart from Usual, a Switch value changes one condition of the shot.
 */
using static HollowLantern.Tests.Battle.BulletDamageTests.Switch;
using static MasterData.MasterUpgradeType;

namespace HollowLantern.Tests.Battle;

/// <summary>What the player's weapons and bonuses make of a bullet.</summary>
public sealed class BulletDamageTests : BulletStage
{
    public enum Switch { Usual, IgnoreStatus, AttackIgnoresSize, BulletIgnoresSize, Default, Monster }

    protected override MasterTables Tables()
    {
        var tables = base.Tables();
        tables.Weapon.Clear();
        tables.Weapon.Add(new() { Id = 5002, Name = "wp_bow", Power = 7 });
        tables.WeaponSetting = new() { StandardPower = 2, SpecialGradeEnhances = [10, 20, 30], SpecialGrade2Dmg = 4 };
        return tables;
    }

    /// <summary>
    /// The base is Power 7 times StandardPower 2, so 14, and AllWeaponDmg makes it 42. Ten levels
    /// more give 1.5 times that, twenty give 2, with SpecialGrade2Dmg of 4 on top.
    /// BulletIgnoresSize gets strength for the size it forgoes, 1.2 squared or 1.44, while
    /// AttackIgnoresSize gets nothing for it.
    /// </summary>
    [Theory]
    [InlineData(Usual, 0, 1, 14, 1.2f)]
    [InlineData(Usual, 1, 1, 14 * 3, 1.2f)]
    [InlineData(Usual, 1, 11, 14 * 3 * 1.5, 1.2f)]
    [InlineData(Usual, 1, 21, 14 * 3 * 2 * 4, 1.2f)]
    [InlineData(Default, 1, 1, 14 * 3 * 5, 1.2f)]
    [InlineData(IgnoreStatus, 1, 1, 14, 1f)]
    [InlineData(AttackIgnoresSize, 1, 1, 14 * 3, 1f)]
    [InlineData(BulletIgnoresSize, 1, 1, 14 * 3 * 1.44, 1f)]
    [InlineData(Monster, 1, 1, 1, 1f)]
    public void Power_levels_and_bonuses_multiply(Switch which, int allWeaponDmg, int level, double atk, float size)
    {
        var status = Game.UpgradeStatus;
        Add(BulletSize, 1.2);
        if (allWeaponDmg > 0) Add(AllWeaponDmg, 3);
        Add(DefaultWeaponDmg, 5);
        status.AddUpgradeValue(WeaponEnhanceBonus, MasterUpgradeValueType.Add, 5);
        status.AddUpgradeValue(CriChance, MasterUpgradeValueType.Add, 20);
        var attack = Attack(1, crit: 1f) with
        {
            Team = which == Monster ? 9 : 1,
            WeaponData = new() { Id = 5002, Level = level },
            WeaponOption = which == Default ? GameWeaponOptionFlag.IsDefault : GameWeaponOptionFlag.None,
            IgnoreUpgradeStatus = which == IgnoreStatus,
            IgnoreSizeBonus = which == AttackIgnoresSize,
        };
        var bullet = Fire("type='fixed'/>", default, attack: attack, config: property => property.IgnoreSizeBonus = which == BulletIgnoresSize);
        Assert.Equal(atk, bullet.AttackInfo.Atk.ToDouble(), 1e-9);
        Assert.Equal(size * 100f, bullet.Range.X, 0.01f);
        // The attack's own 1 and the 20 added make 21; without the status the 1 stays.
        Assert.Equal(which is Monster or IgnoreStatus ? 1f : 21f, bullet.AttackInfo.Crit);

        void Add(MasterUpgradeType type, double value) => status.AddUpgradeValue(type, MasterUpgradeValueType.Multiply, value);
    }
}
