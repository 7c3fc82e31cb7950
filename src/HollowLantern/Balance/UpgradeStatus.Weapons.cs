namespace HollowLantern;

public sealed partial class UpgradeStatus
{
    /// <summary>A line of a weapon's breakdown.</summary>
    public readonly partial record struct WeaponBonusInfo;

    /// <summary>The factor of all bonuses on a weapon's damage; with a list given, also its breakdown.</summary>
    public LargeNumber GetWeaponTotalBonus(int id, int level, MasterWeapon master, List<WeaponBonusInfo>? infos) =>
        throw new NotImplementedException("Comes with the refresh of all bonuses.");
}
