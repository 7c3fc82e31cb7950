using HollowLantern;
using MasterData;
using QuenAsset;
using static MasterData.MasterUpgradeType;

namespace Content.Simulation;

/// <summary>A shot of a skill, as hits on bricks here and there. All skills are tuned to deal about as much a second: `bench skills` measures it.</summary>
internal static class SkillHits
{
    private const double DealPerSecond = 7.5, Special = 1.5;

    /// <summary>Of a shot. Each strikes a brick of its own.</summary>
    public const int Count = 8;

    public static readonly Flight Flight = new(true, 0.1f, 10, 0, false, [BulletSpd, BulletDuration, BulletSize]);

    /// <summary>Of one hit, before the weapon's power.</summary>
    public static LargeNumber Worth(MasterWeapon row, UserData.WeaponData weapon) =>
        DealPerSecond * row.Cooldown / Count * (C.GetWeaponSpecialGrade(weapon.Level) > 0 ? Special : 1);
}
