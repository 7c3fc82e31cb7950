using HollowLantern;

namespace Content.Simulation;

/// <summary>Looks at a life again and again, and keeps how far it has come.</summary>
public sealed class Diary(Life life)
{
    /// <param name="Day">Days since the first start.</param>
    /// <param name="Power">The score for the board.</param>
    public readonly record struct Entry(double Day, int Rank, double Power, double Damage, string Statistics);

    private readonly List<Entry> _entries = [];

    public IReadOnlyList<Entry> Entries => _entries;

    public void Write(double damagePerSecond)
    {
        var statistics = new ServiceUserStatistics(UserData.Data) { Id = null };
        _entries.Add(new(life.Time / 86400, life.Data.AchievedRank, Expression.ToLeaderboardScore(life.Data.PowerTotalAllTime), damagePerSecond, J.Encode(statistics)));
    }
}
