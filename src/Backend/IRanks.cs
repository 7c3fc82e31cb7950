using Newtonsoft.Json;

namespace Backend;

/// <summary>Who stands where on a board. Scores are sent by the function "SummitScore".</summary>
public interface IRanks
{
    /// <summary>The signed-in player's entry; null without a score.</summary>
    Task<RankEntry?> LoadOwn(string board);

    /// <summary>The signed-in player's entry between up to so many above and below; none without a score.</summary>
    Task<IReadOnlyList<RankEntry>> LoadAround(string board, int range);

    /// <param name="offset">The first place, from 0.</param>
    Task<IReadOnlyList<RankEntry>> LoadPage(string board, int offset, int limit);
}

/// <summary>A place on a board. "LoadUserLeaderboardScores" answers with the same form.</summary>
public sealed class RankEntry
{
    [JsonProperty("playerId")] public string PlayerId { get; init; } = "";
    [JsonProperty("playerName")] public string PlayerName { get; init; } = "";

    /// <summary>From 0.</summary>
    [JsonProperty("rank")] public int Rank { get; init; }

    [JsonProperty("score")] public double Score { get; init; }

    /// <summary>From "brick" over "bronze", "silver", "gold", "platinum", "diamond", "master" and "grandmaster" to "brickgod".</summary>
    [JsonProperty("tier")] public string Tier { get; init; } = "";

    [JsonProperty("updatedTime")] public DateTime UpdatedTime { get; init; }
    [JsonProperty("metadata")] public string Metadata { get; init; } = "";
}
