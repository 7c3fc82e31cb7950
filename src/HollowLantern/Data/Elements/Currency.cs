/*
 * Holds two amounts in one value, calculates them side by side and saves only these two, under the
 * keys "p" and "f".
 */
using Newtonsoft.Json;

namespace HollowLantern;

/// <summary>What a player has of gems and the like: bought and earned are counted apart.</summary>
[JsonObject(MemberSerialization.OptIn)]
public record struct Currency(
    [property: JsonProperty("p")] long PaidCount,
    [property: JsonProperty("f")] long FreeCount)
{
    public static readonly Currency Zero = default;

    public readonly long TotalCount => PaidCount + FreeCount;

    public static Currency operator +(Currency a, Currency b) => new(a.PaidCount + b.PaidCount, a.FreeCount + b.FreeCount);
    /// <summary>
    /// Nothing is moved between the parts and either may go below zero: (5, 0) minus (0, 3) is (5,
    /// -3), with a total of 2.
    /// </summary>
    public static Currency operator -(Currency a, Currency b) => new(a.PaidCount - b.PaidCount, a.FreeCount - b.FreeCount);
    public static Currency operator -(Currency a) => new(-a.PaidCount, -a.FreeCount);

    public override readonly string ToString() => $"Currency (Paid:{PaidCount}, Free:{FreeCount})";
}
