using MasterData;
using QuenAsset;

namespace Balance;

/// <summary>What a player of some rank has to spend. Prices of later systems are parts of it.</summary>
public static class Wealth
{
    extension(MasterTables tables)
    {
        /// <summary>The power that opened the rank.</summary>
        public LargeNumber PowerAt(int rank) => tables.Rank[rank - 1].Power!.Value;

        /// <summary>The soul of a prestige at the rank.</summary>
        public LargeNumber SoulAt(int rank) => Curve.Round(Ranks.Soul(rank));

        /// <summary>The gold of ten minutes at the rank.</summary>
        public LargeNumber GoldAt(int rank) => Curve.Round(Ranks.Gold(rank) / 6);
    }
}
