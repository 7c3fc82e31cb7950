using System.Globalization;

namespace HollowLantern;

public sealed partial class MiniGameRewardSelectGamePanel
{
    /// <summary>What the service says of a day. Days are written as 20260322 and begin at midnight in UTC+9.</summary>
    public sealed class GameData
    {
        public string First = "", Last = "", Date = "";

        /// <summary>What the player picked, or below 0.</summary>
        public int Select = -1;

        /// <summary>The number of each wish.</summary>
        public int[]? Rewards;

        /// <summary>How many have picked each, once the day is over.</summary>
        public int[]? Results;

        public bool HasResults => Results is { Length: > 0 };

        /// <summary>The last day has been settled.</summary>
        internal bool IsOver => ToDate(Date) is not { } date || !HasResults && date > ToDate(Last);

        /// <summary>From 1.</summary>
        internal int Day => ToDate(Date) is { } date && ToDate(First) is { } first ? (int)Math.Round((date - first).TotalDays) + 1 : 0;

        /// <summary>Without a pick there is nothing to win.</summary>
        public bool IsWon => IsFewest(Select);

        internal bool IsFewest(int index) => HasResults && index >= 0 && index < Results!.Length && Results[index] == Results.Min();

        internal float ShareOf(int index) => HasResults ? (float)Results!.ElementAtOrDefault(index) / Math.Max(Results!.Sum(), 1) : -1f;

        internal static DateTime? ToDate(string day) =>
            DateTime.TryParseExact(day, "yyyyMMdd", CultureInfo.InvariantCulture, DateTimeStyles.None, out var date) ? date : null;
    }
}
