using static MasterData.MasterElementType;
using static MasterData.MasterUpgradeValueType;

namespace HollowLantern;

// What belongs to the player and counts in every mode.
public sealed partial class UpgradeStatus
{
    private const string PrismPassId = "prism_pass";

    private void AddPrismPass()
    {
        if (!UserData.Data.IsPrismPassEnabled) return;
        EndAt(UserData.Data.PrismPass);
        foreach (var row in M.Data.MembershipStatList)
        {
            if (row.Id == PrismPassId) AddBonus(row.UpgradeType, row.ValueType, row.Value, PrismPass, 0, $"{Text("prism_pass")}");
        }
    }

    private void AddCommonUpgrades()
    {
        foreach (var (id, upgrade) in All(UserData.Data.CommonUpgrades))
        {
            if (upgrade.Level < 1 || !M.Data.TryGetUpgrade(id, out var row)) continue;
            for (var i = 0; i < row.TypeListLength; i++)
            {
                AddBonus(row.TypeList(i), row.ValueType, row.GetValue(i, upgrade.Level), CommonUpgrade, row.Sort, $"{Name(row.Name)}");
            }
        }
    }

    private void AddEpicUpgrades()
    {
        foreach (var (id, upgrade) in All(UserData.Data.EpicUpgrades))
        {
            if (upgrade.Level < 1 || !M.Data.TryGetUpgrade(id, out var row)) continue;
            for (var i = 0; i < row.TypeListLength; i++)
            {
                AddBonus(row.TypeList(i), row.ValueType, row.GetValue(i, upgrade.Level), EpicUpgrade, row.Sort, $"{Text("epic_upgrade")}: {Name(row.Name)}");
            }
        }
    }

    private void AddEpicWeaponUpgrades()
    {
        foreach (var (id, upgrade) in All(UserData.Data.EpicWeaponUpgrades))
        {
            if (upgrade.Level < 1) continue;
            LargeNumber dmg = M.Data.EpicMenuSetting.WeaponUpgradeDmgBonus * upgrade.Level;
            AddFactor(_weaponDmgBonus, id, dmg.ToMultiplier(), EpicWeaponUpgrade, Percent, dmg, $"{Text("epic_upgrade")} ({DataName(id)})");
        }
    }

    private void AddMemberships()
    {
        foreach (var membership in M.Data.MembershipList)
        {
            if (UserData.Data.GetStateValue(membership.Id!) < 1) continue;
            foreach (var row in M.Data.MembershipStatList)
            {
                if (row.Id == membership.Id) AddBonus(row.UpgradeType, row.ValueType, row.Value, Membership, membership.Sort, $"{Name("pr_" + membership.Id)}");
            }
        }
    }
}
