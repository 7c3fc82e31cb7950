namespace HollowLantern;

/// <summary>How far a player is on the long ladders.</summary>
public static partial class C
{
    /// <summary>Whether a tier has no research left to buy.</summary>
    public static bool IsTierResearchMax(UserData.IReadOnlyGameData gameData, int tier)
    {
        foreach (var row in M.TierResearches[tier])
        {
            if (!row.IsTierBasic && gameData.GetResearchData(row.Id).Level < row.MaxLevel) return false;
        }
        return true;
    }

    // The levels of all devil orders of a group, up to and with the one of an id.
    public static int DevilOrderRankUpgradeLevel(UserData.IReadOnlyGameData? gameData, int rankId) => DevilOrderLevels(gameData, M.DevilOrderRankMin, rankId);
    public static int DevilOrderBrickUpgradeLevel(UserData.IReadOnlyGameData? gameData, int id) => DevilOrderLevels(gameData, M.DevilOrderBrickMin, id);
    public static int DevilOrderDivineBeastUpgradeLevel(UserData.IReadOnlyGameData? gameData, int id) => DevilOrderLevels(gameData, M.DevilOrderDivineBeastMin, id);

    private static int DevilOrderLevels(UserData.IReadOnlyGameData? gameData, int first, int last)
    {
        var level = 0;
        for (var id = first; id <= last && gameData is not null; id++) level += gameData.GetDevilOrderUpgradeData(id).Level;
        return level;
    }
}
