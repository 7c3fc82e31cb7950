using System.Globalization;
using static MasterData.MasterLeaderboardType;

namespace HollowLantern;

/// <summary>How the boards count.</summary>
public static partial class Extensions
{
    /// <summary>The number that a board's score stands for.</summary>
    public static string DisplayScore(this MasterLeaderboardType type, double score) => type switch
    {
        MasterLeaderboardType.Rank or ChallengeLicence => Expression.FromLeaderboardScore(score).Display(),
        ChallengeWall => $"{(int)score:N0}m",
        _ => score.ToString(CultureInfo.CurrentCulture),
    };
}
