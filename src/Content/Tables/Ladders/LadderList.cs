using MasterData;

namespace Content.Tables.Ladders;

/// <summary>Every ladder of the loaded tables.</summary>
public static class LadderList
{
    public static IEnumerable<Ladder> All => [.. MainLadders.All(M.Data), .. ScienceLadders.All(M.Data), .. LateLadders.All(M.Data)];

    /// <summary>Some levels from the first to the last, with both; all when there are few.</summary>
    public static IEnumerable<int> Spread(int first, int last, int count) =>
        last - first < count ? Enumerable.Range(first, Math.Max(last - first + 1, 0)) : Enumerable.Range(0, count).Select(i => first + (int)((long)(last - first) * i / (count - 1)));
}
