using Engine;

namespace QuenAsset;

/// <summary>What the library takes from around it. The program hands it in once at the start; the defaults serve tools and tests.</summary>
public static class Surroundings
{
    /// <summary>The clock behind <see cref="Timestamp.Now"/>, and the time zone of local dates.</summary>
    public static TimeProvider Time { get; set; } = TimeProvider.System;

    /// <summary>The random source of draws that are given none of their own.</summary>
    public static RandomSource Random { get; set; } = new(Environment.TickCount);

    /// <summary>Where exceptions of event handlers and routines are reported.</summary>
    public static Log Log { get; set; } = new();

    /// <summary>The frame clocks that curves run by.</summary>
    public static Clock Clock { get; set; } = new();

    /// <summary>The scene in which singletons are looked for and made; null without an application.</summary>
    public static Scene? Scene { get; set; }

    /// <summary>Takes everything from a running application.</summary>
    public static void Use(Application app) =>
        (Time, Random, Log, Clock, Scene) = (app.Options.Time, app.Random, app.Log, app.Clock, app.Scene);

    /// <summary>A generator of its own for a caller that was given none, so that a seeded run still repeats itself.</summary>
    internal static Random NewGenerator() => new(Random.Range(0, int.MaxValue));
}
