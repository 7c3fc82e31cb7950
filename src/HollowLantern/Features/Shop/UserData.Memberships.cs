namespace HollowLantern;

/// <summary>Memberships and event passes: states above 0.</summary>
public partial class UserData
{
    public bool IsMainEventPassActivated(MainEventData? data) => IsMainEventPassActivated(data?.Id);
    public bool IsMainEventPassActivated(string? eventId) => !string.IsNullOrEmpty(eventId) && GetStateValue(eventId + "_pass") > 0;

    public bool IsAnyMembershipHave() => UserState.AllMemberships.Any(id => GetStateValue(id) > 0);
    public bool IsAllMembershipActivated() => UserState.AllMemberships.All(id => GetStateValue(id) != 0);

    /// <summary>The factor of all memberships on gold.</summary>
    public double GetMembershipGoldBonus()
    {
        var bonus = 1.0;
        foreach (var id in UserState.AllMemberships)
        {
            if (GetStateValue(id) <= 0) continue;
            if (M.Data.TryGetMembershipStat(row => row.Id == id && row.UpgradeType == MasterUpgradeType.Gold, out var stat)) bonus *= stat.Value;
        }
        return bonus;
    }
}
