using HollowLantern;
using MasterData;
using QuenAsset;
using static MasterData.MasterUpgradeType;

namespace Content.Simulation;

/// <summary>A shot of a skill, as hits on bricks here and there: all skills are tuned to deal about as much a second.</summary>
internal static class SkillHits
{
    private const double DealPerSecond = 7.5, Special = 1.5;

    /// <summary>Of a shot. Each strikes the brick that it is aimed at.</summary>
    public const int Count = 8;

    /// <summary>Degrees between them.</summary>
    public const float Angle = 15;

    public static readonly Flight Flight = new(true, 0.1f, 10, 0, false, [BulletSpd, BulletDuration, BulletSize]);

    /// <summary>Of one hit, before the weapon's power.</summary>
    public static LargeNumber Worth(MasterWeapon row, UserData.WeaponData weapon) =>
        DealPerSecond * row.Cooldown / Count * (C.GetWeaponSpecialGrade(weapon.Level) > 0 ? Special : 1);
}
