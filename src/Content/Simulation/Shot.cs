using HollowLantern;
using MasterData;
using QuenAsset;
using static MasterData.MasterUpgradeType;

namespace Content.Simulation;

/// <summary>A shot of a weapon with all bonuses of the moment.</summary>
/// <param name="Count">Bullets, <paramref name="Angle"/> degrees apart.</param>
/// <param name="Damage">Of one bullet to one brick, on average.</param>
internal sealed record Shot(Flight Flight, int Count, float Angle, LargeNumber Damage)
{
    public static Shot Of(MainGame game, Flights flights, MasterWeapon row)
    {
        var data = J.Decode<GameWeapon.BasicData>(row.BasicData!);
        var (status, setting, level) = (game.UpgradeStatus, M.Data.WeaponSetting, game.GameData.GetWeaponData(row.Id).Level);
        var damage = C.ParseLargeNumberWithCache(data.Atk) * C.ParseLargeNumberWithCache(row.Power) * setting.StandardPower * status.GetWeaponDmgBonus(row.Id);
        if (level >= 2) damage *= (status.Get(WeaponEnhanceBonus, LargeNumber.One) * (level - 1)).ToMultiplier();
        if (C.GetWeaponSpecialGrade(level) >= 2) damage *= setting.SpecialGrade2Dmg;
        damage *= new LargeNumber(setting.SpecialGrade3Dmg).Pow(game.GameData.Special3WeaponCount);
        damage *= status.Get(DefaultWeaponDmg, LargeNumber.One) * status.Get(AllWeaponDmg, LargeNumber.One);
        damage *= Critical(status, CriChance, CriDmg) * Critical(status, SuperCriChance, SuperCriDmg);
        return new(flights.Of(data.BulletId!).With(status), data.Count * status.Get(DefaultWeaponUpgrade, 1), data.Angle, damage);
    }

    private static LargeNumber Critical(UpgradeStatus status, MasterUpgradeType chance, MasterUpgradeType damage) =>
        LargeNumber.One + (status.Get(damage, LargeNumber.One) - LargeNumber.One) * (status.Get(chance) * 0.01);
}
