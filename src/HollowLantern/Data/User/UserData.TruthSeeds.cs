namespace HollowLantern;

public partial class UserData
{
    /// <summary>How many truth seeds the player ever won: one for each stage of the sage's missions.</summary>
    public long GetTruthSeedTotalCount()
    {
        var count = 0L;
        foreach (var id in M.TombstoneOfSageMissions) count += _mission.Missions._SafeGet(id).Stage;
        return count;
    }
}
