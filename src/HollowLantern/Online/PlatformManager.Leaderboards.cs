using Backend;

namespace HollowLantern;

/// <summary>Scores go to the service, and places on the boards come back. Whatever comes is also kept for the screens.</summary>
public partial class PlatformManager
{
    /// <summary>Places on a page of a board.</summary>
    public const int LeaderboardSearchRange = 25;

    /// <summary>Places above the player's own, and as many below.</summary>
    public const int LeaderboardSearchRangeAroundMe = 10;

    /// <summary>What a server function says that has nothing but a result.</summary>
    public record struct CloudCodeResult(ResultCode Code);

    public async Task SummitLeaderboardScore(MasterLeaderboardType leaderboardType, double score, LeaderboardMetadata? metadata = null, Action<ResultCode, string?>? onResult = null)
    {
        const string Operation = "Summit leaderboard score";
        var code = LeaderboardRefusal(leaderboardType, Operation);
        if (code == ResultCode.Success)
        {
            try
            {
                var answer = await Service.Functions.Call("SummitScore", new Dictionary<string, object>
                {
                    ["leaderboard"] = _leaderboardIds[leaderboardType],
                    ["score"] = score,
                    ["metadata"] = metadata is null ? "" : J.Encode(metadata),
                });
                code = answer.Trim() is "" or "null" ? ResultCode.CloudCodeError : J.Decode<CloudCodeResult>(answer).Code;
            }
            catch (Exception fault)
            {
                code = Fail(Operation, fault.ToString(), ResultCode.LeaderboardError);
            }
        }
        onResult.SafeInvoke(code, null);
    }

    /// <summary>The player's own place. Without a score it is the empty record, and no failure.</summary>
    public async Task GetLeaderboardPlayerScore(MasterLeaderboardType leaderboardType, Action<ResultCode, string?, LeaderboardData>? onResult)
    {
        const string Operation = "Get leaderboard player score";
        var (code, entries) = await LoadEntries(leaderboardType, Operation, LeaderboardRefusal(leaderboardType, Operation),
            async board => await Service.Ranks.LoadOwn(board) is { } own ? [own] : []);
        onResult.SafeInvoke(code, null, entries is null ? default : entries[0]);
    }

    /// <summary>The player's own place between those around it; no list without a score.</summary>
    public async Task GetLeaderboardPlayerRange(MasterLeaderboardType leaderboardType, Action<ResultCode, string?, List<LeaderboardData>?>? onResult)
    {
        const string Operation = "Get leaderboard player range";
        var (code, entries) = await LoadEntries(leaderboardType, Operation, LeaderboardRefusal(leaderboardType, Operation),
            board => Service.Ranks.LoadAround(board, LeaderboardSearchRangeAroundMe));
        onResult.SafeInvoke(code, null, entries);
    }

    /// <summary>A page of a board; no list behind its end.</summary>
    /// <param name="offset">The first place, from 0.</param>
    public async Task GetLeaderboardScores(MasterLeaderboardType leaderboardType, int offset, Action<ResultCode, string?, List<LeaderboardData>?>? onResult)
    {
        const string Operation = "Get leaderboard score", Range = "Get leaderboard range";
        var refusal = LeaderboardRefusal(leaderboardType, Operation, Range);
        if (refusal == ResultCode.Success && offset < 0) refusal = Fail(Of(leaderboardType, Range), $"Invalid offset({offset}).", ResultCode.UnsupportedFeature);
        var (code, entries) = await LoadEntries(leaderboardType, Operation, refusal, board => Service.Ranks.LoadPage(board, offset, LeaderboardSearchRange));
        onResult.SafeInvoke(code, null, entries);
    }

    /// <summary>Another player's places on all boards. They are found with <see cref="GetLeaderboardData"/> and aren't loaded until then.</summary>
    public async Task GetLeaderboardScores(string? userId, Action<ResultCode, string?>? onResult)
    {
        var operation = "Get leaderboard score. UserId: " + userId;
        var code = string.IsNullOrEmpty(userId) ? Fail(operation, "Invalid ID.", ResultCode.InvalidArgument) : Refusal(operation, needsPlayer: false);
        if (code == ResultCode.Success && !RemoteConfig.IsLeaderboardAvailable) code = Fail(operation, "Service off.", ResultCode.UnsupportedFeature);
        if (code == ResultCode.Success)
        {
            foreach (var type in _leaderboardIds.Keys) CacheLeaderboardData(type, new() { UserId = userId });
            try
            {
                var answer = await Service.Functions.Call("LoadUserLeaderboardScores", new Dictionary<string, object> { ["userId"] = userId! });
                var entries = answer.Length > 0 ? J.Decode<Dictionary<string, RankEntry>>(answer) : [];
                ClearCacheLeaderboardData(userId!);
                foreach (var (board, entry) in entries)
                {
                    if (_leaderboardTypes.TryGetValue(board, out var type)) CacheLeaderboardData(type, ToLeaderboardData(entry));
                }
            }
            catch (Exception fault)
            {
                ClearCacheLeaderboardData(userId!);
                code = Fail(operation, fault.ToString(), ResultCode.CloudCodeError);
            }
        }
        onResult.SafeInvoke(code, null);
    }

    private async Task<(ResultCode Code, List<LeaderboardData>? Entries)> LoadEntries(
        MasterLeaderboardType type, string operation, ResultCode refusal, Func<string, Task<IReadOnlyList<RankEntry>>> load)
    {
        if (refusal != ResultCode.Success) return (refusal, null);
        try
        {
            var entries = (await load(_leaderboardIds[type])).Select(ToLeaderboardData).ToList();
            foreach (var entry in entries) CacheLeaderboardData(type, entry);
            return (ResultCode.Success, entries.Count > 0 ? entries : null);
        }
        catch (Exception fault)
        {
            return (Fail(Of(type, operation), fault.ToString(), ResultCode.LeaderboardError), null);
        }
    }

    /// <param name="later">What the operation is called once the service is there.</param>
    private ResultCode LeaderboardRefusal(MasterLeaderboardType type, string operation, string? later = null)
    {
        if (!_leaderboardIds.ContainsKey(type)) return Fail(Of(type, operation), "Unknown leaderboard type.", ResultCode.InvalidArgument);
        if (Refusal(Of(type, operation), needsPlayer: false) is var refusal and not ResultCode.Success) return refusal;
        return !IsGameServiceLogined ? Fail(Of(type, later ?? operation), "Not logined.", ResultCode.NotLogined) :
            !RemoteConfig.IsLeaderboardAvailable ? Fail(Of(type, later ?? operation), "Service off.", ResultCode.UnsupportedFeature) : ResultCode.Success;
    }

    private static string Of(MasterLeaderboardType type, string operation) => $"{operation}. Leaderboard: {type}";
}
