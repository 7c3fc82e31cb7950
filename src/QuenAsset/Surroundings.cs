using Engine;

namespace QuenAsset;

/// <summary>What the library takes from around it. The program hands it in once at the start; the defaults serve tools and tests.</summary>
public static class Surroundings
{
    private static Component? _host;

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

    /// <summary>
    /// The component whose routines outlive the screens that asked for them. The game may hand in its own; until then
    /// there is one on an object of its own.
    /// </summary>
    public static Component Host
    {
        get
        {
            if (_host.Exists()) return _host;
            var scene = Scene ?? throw new InvalidOperationException("Routines need an application: call Surroundings.Use first.");
            return _host = scene.Create("Routines").Add<RoutineHost>();
        }
        set => _host = value;
    }

    /// <summary>Plays a sound effect by its name; silent until the game hands in its own way.</summary>
    public static Action<string> PlaySound { get; set; } = static _ => { };

    /// <summary>Grows whenever words or numbers are to be written otherwise, as in another language. Lists then draw anew.</summary>
    public static int Words { get; set; }

    /// <summary>Takes everything that an application has.</summary>
    public static void Use(Application app) =>
        (Time, Random, Log, Clock, Scene, _host) = (app.Options.Time, app.Random, app.Log, app.Clock, app.Scene, null);

    /// <summary>The application has ended: what comes after it has the defaults again, unless another was used since.</summary>
    public static void Leave(Application app)
    {
        if (Scene == app.Scene) (Time, Random, Log, Clock, Scene, _host) = (TimeProvider.System, new(Environment.TickCount), new(), new(), null, null);
    }

    /// <summary>A generator of its own for a caller that was given none, so that a seeded run still repeats itself.</summary>
    internal static Random NewGenerator() => new(Random.Range(0, int.MaxValue));
}

/// <summary>Does nothing but carry routines.</summary>
internal sealed class RoutineHost : Component;
