using HollowLantern;
using MasterData;
using Newtonsoft.Json.Linq;
using QuenAsset;
using static MasterData.MasterUpgradeType;

namespace Content.Simulation;

/// <summary>What one shot of a weapon is worth with all bonuses of the moment.</summary>
internal static class Shots
{
    public const float Radius = 0.25f;

    private static readonly Dictionary<int, (int Count, float Angle, LargeNumber Atk)> _basics = [];

    public static (int Count, float Angle, LargeNumber Damage) Of(MainGame game, int id)
    {
        var row = M.Data.GetWeapon(id);
        if (!_basics.TryGetValue(id, out var basic))
        {
            var data = JObject.Parse(row.BasicData!);
            _basics[id] = basic = ((int)data["Count"]!, (float)data["Angle"]!, C.ParseLargeNumberWithCache((string)data["Atk"]!));
        }
        var status = game.UpgradeStatus;
        var (level, grade) = (game.GameData.GetWeaponData(id).Level, C.GetWeaponSpecialGrade(game.GameData.GetWeaponData(id).Level));
        var setting = M.Data.WeaponSetting;
        var damage = basic.Atk * C.ParseLargeNumberWithCache(row.Power) * setting.StandardPower * status.GetWeaponDmgBonus(id);
        if (level >= 2) damage *= (status.Get(WeaponEnhanceBonus, LargeNumber.One) * (level - 1)).ToMultiplier();
        if (grade >= 2) damage *= setting.SpecialGrade2Dmg;
        damage *= status.Get(DefaultWeaponDmg, LargeNumber.One) * status.Get(AllWeaponDmg, LargeNumber.One);
        damage *= Critical(status, CriChance, CriDmg) * Critical(status, SuperCriChance, SuperCriDmg);
        return (basic.Count * status.Get(DefaultWeaponUpgrade, 1), basic.Angle, damage);
    }

    private static LargeNumber Critical(UpgradeStatus status, MasterUpgradeType chance, MasterUpgradeType damage) =>
        LargeNumber.One + (status.Get(damage, LargeNumber.One) - LargeNumber.One) * (status.Get(chance) * 0.01);
}
