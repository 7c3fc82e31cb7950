using MasterData;
using QuenAsset;

namespace Balance;

/// <summary>The ladder of ranks. A rank is reached with power, and each makes every coin worth more.</summary>
public static class Ranks
{
    /// <summary>The last rank of each tier. The lobby honours the first rank of the later ones.</summary>
    private static readonly int[] TierEnds = [18, 30, 42, 57, 75];

    public static int Count => TierEnds[^1];

    public static LargeNumber Power(int rank) => rank == 1 ? 1 : Curve.Grow(5000, 6, 1.006, rank - 2);

    private static LargeNumber GoldBonus(int rank) => Curve.Grow(1, 1.25, rank - 1);

    public static void Add(MasterTables tables)
    {
        for (var rank = 1; rank <= Count; rank++)
        {
            var tier = TierEnds.Count(end => end < rank) + 1;
            tables.Rank.Add(new()
            {
                Rank = rank, Tier = tier, TierRank = rank - (tier == 1 ? 0 : TierEnds[tier - 2]),
                Name = $"rank_{rank}", Frame = $"rank_frame_{rank}", Power = Power(rank), GoldBonus = GoldBonus(rank),
            });
        }
    }
}
