using MasterData;
using QuenAsset;

namespace Balance;

/// <summary>What a player of some rank has to spend, before any bonus. Prices of later systems are parts of it.</summary>
public static class Wealth
{
    extension(MasterTables tables)
    {
        /// <summary>The power that opened the rank.</summary>
        public LargeNumber PowerAt(int rank) => tables.Rank.Find(row => row.Rank == rank)?.Power ?? 1;

        /// <summary>The soul of a prestige at the rank.</summary>
        public LargeNumber SoulAt(int rank) => tables.PowerAt(rank) / Math.Max(tables.PrestigeSetting?.SoulDivider ?? 1, 1);

        /// <summary>The price of the newest field: runs end a little above their rank.</summary>
        public LargeNumber GoldAt(int rank) => tables.Field.Find(row => row.Level == Math.Min(rank + 2, tables.Field.Count))?.Price ?? 1;
    }
}
