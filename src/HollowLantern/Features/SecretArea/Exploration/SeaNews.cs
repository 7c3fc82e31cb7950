using System.Numerics;

namespace HollowLantern;

/// <summary>The squares that were finished since the player last looked at a chart: what the night has brought is there at one glance.</summary>
internal static class SeaNews
{
    private const int Completed = 2;

    /// <summary>A bit for each square that is new. Up to 56 squares fit: a larger number would be taken for a time and move when the clock is set.</summary>
    public static ulong Get(UserData.ExplorationAreaData chart) => Known(chart) & ~(ulong)UserData.Data.GetNumberStateValue(StateOf(chart));

    /// <summary>The same, and from now on they are seen.</summary>
    public static ulong Take(UserData.ExplorationAreaData chart)
    {
        var news = Get(chart);
        if (news != 0) UserData.Data.SetNumberState(StateOf(chart), (long)Known(chart));
        return news;
    }

    /// <summary>Whether a number of the save is one of those that change with this.</summary>
    public static bool IsState(long key) => key is > UserState.UI_Exploration_Seen and < UserState.UI_Exploration_Seen + 1000;

    public static int Count(UserData.IReadOnlyGameData data, int areaId)
    {
        var count = 0;
        for (var dimension = 0; dimension < M.Data.ExplorationSetting.DimensionCount; dimension++)
            count += BitOperations.PopCount(Get(data.GetExplorationAreaData(new(areaId, dimension))));
        return count;
    }

    private static long StateOf(UserData.ExplorationAreaData chart) => UserState.UI_Exploration_Seen + chart.Id;

    private static ulong Known(UserData.ExplorationAreaData chart)
    {
        var known = 0UL;
        for (var zone = 0; zone < chart.ZoneStates?.Length; zone++)
            if (chart.ZoneStates[zone] == Completed) known |= 1UL << zone;
        return known;
    }
}
