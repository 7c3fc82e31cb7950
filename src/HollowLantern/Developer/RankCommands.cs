using System.Collections;

namespace HollowLantern;

/// <summary>Boards and players as the screens see them.</summary>
public static class RankCommands
{
    private static PlatformManager Platform => PlatformManager.Instance;

    [Command("lists a board around the player, or 25 places from one on")]
    public static IEnumerator Service_Ranks(MasterLeaderboardType board, int first = 0)
    {
        List<LeaderboardData>? entries = null;
        var load = first > 0
            ? Platform.GetLeaderboardScores(board, first - 1, (_, _, page) => entries = page)
            : Platform.GetLeaderboardPlayerRange(board, (_, _, page) => entries = page);
        while (!load.IsCompleted) yield return null;
        if (entries is null)
        {
            Surroundings.Log.Info("Nobody stands there.");
            yield break;
        }
        var profiles = Platform.LoadUserProfiles([.. entries.Select(entry => entry.UserId!)], null);
        while (!profiles.IsCompleted) yield return null;
        foreach (var entry in entries)
        {
            var profile = Platform.GetUserProfile(entry.UserId)!;
            Surroundings.Log.Info($"{(profile.IsSame(Platform.GameServiceUserId) ? ">" : " ")}{entry.Rank,4}. {profile.DisplayName,-16} {entry.Tier,-11} rank {profile.Rank,2}, score {entry.Score:0.00}");
        }
    }

    [Command("prints what another player shows of himself, with all his places")]
    public static IEnumerator Service_Profile(string player)
    {
        foreach (var load in new[] { Platform.LoadUserProfiles([player], null), Platform.LoadUserStatistics(player, null), Platform.GetLeaderboardScores(player, null) })
        {
            while (!load.IsCompleted) yield return null;
        }
        Surroundings.Log.Info(J.Encode(Platform.GetUserProfile(player)!));
        Surroundings.Log.Info(J.Encode(Platform.GetUserStatistics(player)!));
        foreach (var board in Enum.GetValues<MasterLeaderboardType>())
        {
            if (Platform.GetLeaderboardData(board, player) is { IsLoaded: true } data) Surroundings.Log.Info($"{board}: {data}");
        }
    }
}
