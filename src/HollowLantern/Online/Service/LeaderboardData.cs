namespace HollowLantern;

/// <summary>A player's place on a board. The empty one stands for none.</summary>
/// <param name="Rank">From 1.</param>
/// <param name="IsLoaded">False while the service is still asked.</param>
public record struct LeaderboardData(string? UserId, MasterLeaderboardTierType Tier, int Rank, double Score, bool IsLoaded);

/// <summary>May go with a score; there is nothing to tell yet.</summary>
public sealed class LeaderboardMetadata;
