using Content.Service;
using HollowLantern;

namespace Giving;

/// <summary>The invented players on the boards. Each stands somewhere on one road and goes on at a pace of his own.</summary>
public static class Players
{
    private static readonly string[] Names = ["Aster", "Bram", "Cleo", "Dorrit", "Ewan", "Fumi", "Gwen", "Hugo", "Isolde", "Juri", "Kaya", "Lorcan"];

    public static void Write(ServiceWriter service)
    {
        // What somebody has after some days who plays in the mornings and evenings.
        (double Day, int Rank, double Score)[] road = [(0, 1, 0), (2, 8, 30), (4, 11, 55), (10, 16, 110), (30, 24, 230), (60, 32, 380)];
        foreach (var (day, rank, score) in road)
        {
            service.Mark(day, rank, new() { TotalPower = score, TotalGold = score * 1.2 },
                rank < 11 ? [] : new() { ["rank_v2"] = score });
        }
        foreach (var (i, name) in Names.Index())
            service.Player(name, frame: 12001, icon: 13001 + i % 4, banner: 17001 + i % 3, start: 4 + 4 * i, pace: i % 4 * 0.3);
    }
}
