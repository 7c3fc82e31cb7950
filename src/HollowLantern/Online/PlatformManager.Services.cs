namespace HollowLantern;

/// <summary>What the online service does for a player. Without one, each call answers that there is none.</summary>
public partial class PlatformManager
{
    public Task SummitLeaderboardScore(MasterLeaderboardType leaderboard, double score, Action<ResultCode, string>? onResult = null) => Refuse(onResult);

    private static Task Refuse(Action<ResultCode, string>? onResult)
    {
        onResult.SafeInvoke(ResultCode.GameServiceNotInitialized, "");
        return Task.CompletedTask;
    }
}
