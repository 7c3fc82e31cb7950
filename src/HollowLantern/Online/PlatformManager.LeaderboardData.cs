using Backend;
using Tier = MasterData.MasterLeaderboardTierType;

namespace HollowLantern;

/// <summary>The places on the boards that the game has seen in this run.</summary>
public partial class PlatformManager
{
    public const string LeaderboardId_Rank = "rank_v2", LeaderboardId_ChallengeWall = "wall_of_eternity_v3", LeaderboardId_ChallengeLicence = "golden_altar_v2";

    private static readonly OrderedDictionary<MasterLeaderboardType, string> _leaderboardIds = new()
    {
        [MasterLeaderboardType.Rank] = LeaderboardId_Rank,
        [MasterLeaderboardType.ChallengeWall] = LeaderboardId_ChallengeWall,
        [MasterLeaderboardType.ChallengeLicence] = LeaderboardId_ChallengeLicence,
    };

    private static readonly Dictionary<string, MasterLeaderboardType> _leaderboardTypes = _leaderboardIds.ToDictionary(pair => pair.Value, pair => pair.Key);

    private static readonly Dictionary<string, Tier> _leaderboardTiers = new()
    {
        ["brick"] = Tier.Brick, ["bronze"] = Tier.Bronze, ["silver"] = Tier.Silver, ["gold"] = Tier.Gold, ["platinum"] = Tier.Platinum,
        ["diamond"] = Tier.Diamond, ["master"] = Tier.Master, ["grandmaster"] = Tier.GrandMaster, ["brickgod"] = Tier.BrickGod,
    };

    private readonly Dictionary<MasterLeaderboardType, Dictionary<string, LeaderboardData>> _leaderboardData = [];

    /// <summary>What is known of a player's places has changed; tells the player's id.</summary>
    public event Action<string>? OnLeaderboardDataUpdated;

    /// <summary>The empty record where nothing is known.</summary>
    public LeaderboardData GetLeaderboardData(MasterLeaderboardType type, string? userId) =>
        !string.IsNullOrEmpty(userId) && _leaderboardData.TryGetValue(type, out var players) ? players.GetValueOrDefault(userId) : default;

    public void CacheLeaderboardData(MasterLeaderboardType leaderboardType, LeaderboardData data)
    {
        if (string.IsNullOrEmpty(data.UserId)) return;
        if (!_leaderboardData.TryGetValue(leaderboardType, out var players)) _leaderboardData[leaderboardType] = players = [];
        players[data.UserId] = data;
        OnLeaderboardDataUpdated.SafeInvoke(data.UserId);
    }

    public void ClearCacheLeaderboardData(MasterLeaderboardType leaderboardType, string? userId)
    {
        if (string.IsNullOrEmpty(userId)) return;
        if (_leaderboardData.TryGetValue(leaderboardType, out var players)) players.Remove(userId);
        OnLeaderboardDataUpdated.SafeInvoke(userId);
    }

    /// <summary>The service counts places from 0.</summary>
    public static LeaderboardData ToLeaderboardData(RankEntry entry) => new(entry.PlayerId, GetLeaderboardTier(entry.Tier), entry.Rank + 1, entry.Score, true);

    public static Tier GetLeaderboardTier(string? tierId) => tierId is null ? Tier.None : _leaderboardTiers.GetValueOrDefault(tierId);

    private void ClearCacheLeaderboardData(string userId)
    {
        foreach (var type in _leaderboardIds.Keys) ClearCacheLeaderboardData(type, userId);
    }
}
