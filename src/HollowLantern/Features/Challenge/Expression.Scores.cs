namespace HollowLantern;

/// <summary>Leaderboards keep doubles: they rank large numbers by their logarithms.</summary>
public static partial class Expression
{
    private const double NoScore = -100.0;

    public static double ToLeaderboardScore(LargeNumber largeNumber) => largeNumber <= LargeNumber.Zero ? NoScore : largeNumber.Log10().ToDouble();

    /// <summary>The number of a score. What was between 0 and 1 comes back as one.</summary>
    public static LargeNumber FromLeaderboardScore(double score) => score <= NoScore ? LargeNumber.Zero : new LargeNumber(10.0).Pow(score);
}
