using Engine;

namespace QuenAsset;

/// <summary>What the library takes from around it. The program sets it once at the start; the defaults serve tools and tests.</summary>
public static class Surroundings
{
    /// <summary>The clock behind <see cref="Timestamp.Now"/>, and the time zone of local dates.</summary>
    public static TimeProvider Time { get; set; } = TimeProvider.System;

    /// <summary>The random source of draws that are given none of their own.</summary>
    public static RandomSource Random { get; set; } = new(Environment.TickCount);

    /// <summary>A generator of its own for a caller that was given none, so that a seeded run still repeats itself.</summary>
    internal static Random NewGenerator() => new(Random.Range(0, int.MaxValue));

    /// <summary>Where exceptions of event handlers and routines are reported.</summary>
    public static Log Log { get; set; } = new();
}
