using MasterData;
using QuenAsset;

namespace Balance;

/// <summary>The ladder of ranks. A rank is reached with power, and each makes every coin worth more.</summary>
public static class Ranks
{
    /// <summary>From this rank on power can be turned into soul.</summary>
    public static readonly int Prestige = Tutorials.Rank(ContentsType.Prestige);

    private const int SoulDivider = 10_000;

    /// <summary>The last rank of each tier. The lobby honours the first rank of the later ones.</summary>
    private static readonly int[] TierEnds = [18, 30, 42, 57, 75];

    public static int Count => TierEnds[^1];

    /// <summary>The field that a player of this rank fights for.</summary>
    public static int Field(int rank) => Math.Min(rank + 2, Fields.Count);

    /// <summary>A run's damage: so many bricks of its last field.</summary>
    public static LargeNumber Power(int rank) => rank == 1 ? 1 : Curve.Round(RankLadder.Number(RankLadder.Power(rank)) * (rank switch { 2 => 0.528, 3 => 0.4, 4 => 0.22, 5 => 0.12, 6 => 0.23, 7 => 0.47, _ => 1 }), 2);

    /// <summary>The soul that a prestige at this rank pays without any bonus.</summary>
    public static LargeNumber Soul(int rank) => rank <= Prestige ? Power(rank) / SoulDivider : RankLadder.Number(RankLadder.Soul(rank));

    /// <summary>Roughly the gold of an hour at this rank, as `simulate` shows it: what prices in gold can be measured by.</summary>
    public static LargeNumber Gold(int rank) => Curve.Round(RankLadder.Number(RankLadder.Gold(rank)));

    /// <summary>The first ranks make a new run feel much faster than the last.</summary>
    private static readonly LargeNumber[] GoldBonusList = Curve.Climb(1, Count, step => step switch { 0 => 3.4, 1 => 1.27, _ => 1.2 + 1.2 / (step + 1) });

    public static void Add(MasterTables tables)
    {
        for (var rank = 1; rank <= Count; rank++)
        {
            var tier = TierEnds.Count(end => end < rank) + 1;
            tables.Rank.Add(new()
            {
                Rank = rank, Tier = tier, TierRank = rank - (tier == 1 ? 0 : TierEnds[tier - 2]),
                Name = $"rank_{rank}", Frame = $"rank_frame_{rank}", Power = Power(rank), GoldBonus = Curve.Round(GoldBonusList[rank - 1]),
                UnlockContents = [.. Tutorials.OpeningAt(rank).Select(contents => contents.ToString().ToSnakeCase())],
            });
        }
        tables.PrestigeSetting = new() { Rank = Prestige, TimeLock = 600, SoulDivider = SoulDivider };
    }
}
