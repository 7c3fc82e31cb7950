using Balance;
using Content.Service;
using HollowLantern;

namespace Giving;

/// <summary>The invented players on the boards. Each stands somewhere on one road and goes on at a pace of his own.</summary>
public static class Players
{
    private static readonly string[] Names = ["Aster", "Bram", "Cleo", "Dorrit", "Ewan", "Fumi", "Gwen", "Hugo", "Isolde", "Juri", "Kaya", "Lorcan"];

    /// <summary>The boards open with this rank.</summary>
    private const int BoardRank = 11;

    public static void Write(ServiceWriter service)
    {
        // When the simulated player has what; the last marks are reckoned on.
        (double Day, int Rank)[] road = [(0, 1), (0.5, 10), (1.3, 13), (2.3, 19), (4, 25), (9.4, 31), (13, 34), (25, 38), (45, 42), (90, 48)];
        foreach (var (day, rank) in road)
        {
            var score = Expression.ToLeaderboardScore(Ranks.Power(rank));
            service.Mark(day, rank, new() { TotalPower = score, TotalGold = Expression.ToLeaderboardScore(Ranks.Gold(rank)) }, rank < BoardRank ? [] : new() { ["rank_v2"] = score });
        }
        foreach (var (i, name) in Names.Index())
            service.Player(name, frame: 12001, icon: 13001 + i % 4, banner: 17001 + i % 3, start: 1 + 0.4 * i * i, pace: i % 4 * 0.3);
    }
}
