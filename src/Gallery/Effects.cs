/*
 * Sets up particle systems for four effects. Each method writes the settings that make its effect
 * and leaves the rest as they are, so it expects a system with its defaults. Splinters and hits
 * set neither a rate nor bursts; the caller makes their particles with Emit.
 */
using Engine;

namespace Gallery;

/// <summary>Particle effects that several pages show.</summary>
public static class Effects
{
    /// <summary>Splinters of a lacquer, one in three of bare wood, thrown up and falling.</summary>
    public static void MakeSplinters(ParticleSystem system, string lacquer)
    {
        // One picture in three is wood, and each particle picks at random, which gives the share.
        system.Sprites = Load(system, $"Battle/splinter_{lacquer}_1", $"Battle/splinter_{lacquer}_2", "Battle/splinter_wood_1");
        (system.PlayOnAwake, system.Shape, system.ShapeSize) = (false, ParticleShape.Disc, new(90f));
        (system.Life, system.Speed, system.Size) = (new(0.5f, 0.8f), new(120f, 320f), new(14f, 26f));
        (system.Turn, system.Spin, system.Gravity) = (new(0f, 360f), new(-500f, 500f), new(0f, -900f));
        // Ends at alpha 0, so that splinters fade out instead of vanishing.
        system.ColorOverLife = new Gradient(Color.White, Color.White, Color.White.WithAlpha(0f));
    }

    /// <summary>Sparkles that come out of the middle in a shower and go on twinkling around it.</summary>
    public static void MakeSparkles(ParticleSystem system)
    {
        // Each round of 30 seconds opens with a burst of 26, and the rate of 14 a second keeps the
        // twinkling up.
        system.Sprites = Load(system, "Battle/sparkle");
        (system.IsLooping, system.Duration, system.Shape, system.ShapeSize) = (true, 30f, ParticleShape.Disc, new(160f));
        (system.Rate, system.Bursts) = (14f, [new() { Count = 26f }]);
        (system.Life, system.Speed, system.Size, system.Drag) = (new(0.7f, 1.5f), new(90f, 620f), new(20f, 64f), 2.2f);
        (system.Spin, system.Gravity) = (new(-90f, 90f), new(0f, -90f));
        // Grows from a fifth to full size in the first fifth of life, then shrinks to nothing.
        system.SizeOverLife = AnimationCurve.Linear((0f, 0.2f), (0.2f, 1f), (1f, 0f));
    }

    /// <summary>Warm lights that drift up through the evening.</summary>
    public static void MakeFireflies(ParticleSystem system)
    {
        // Nine a second, living 3 to 6 seconds, keep some 27 to 54 in the air. A Spread of 120
        // around the default Direction of 90 sends them between 30 and 150 degrees.
        system.Sprites = Load(system, "Skin/glow");
        (system.IsLooping, system.Shape, system.ShapeSize, system.Blend) = (true, ParticleShape.Box, new(640f, 360f), BlendMode.Add);
        (system.Rate, system.Life, system.Size) = (9f, new(3f, 6f), new(14f, 40f));
        (system.Speed, system.Spread) = (new(6f, 34f), 120f);
        system.Colors = [Color.Parse("#FFD27A"), Color.Parse("#FFB489"), Color.Parse("#FFEB8F")];
        system.ColorOverLife = new Gradient(Color.White.WithAlpha(0f), Color.White.WithAlpha(0.9f), Color.White.WithAlpha(0.3f), Color.White.WithAlpha(0.8f), Color.White.WithAlpha(0f));
    }

    /// <summary>The flash of a hit: short streaks of added light.</summary>
    public static void MakeHit(ParticleSystem system)
    {
        // Up to 460 fast, a Stretch of 0.05 draws a streak at most 23 longer than its picture.
        system.Sprites = Load(system, "Skin/glow");
        (system.PlayOnAwake, system.Blend, system.IsAligned, system.Stretch) = (false, BlendMode.Add, true, 0.05f);
        (system.Life, system.Speed, system.Size, system.Drag) = (new(0.12f, 0.26f), new(160f, 460f), new(16f, 34f), 6f);
        system.Colors = [Color.Parse("#FFE9A0"), Color.Parse("#FFFFFF")];
        system.SizeOverLife = AnimationCurve.Linear((0f, 1f), (1f, 0f));
    }

    /// <summary>
    /// Pictures that can't be found are dropped; if none is left, the system draws plain squares.
    /// </summary>
    public static Sprite[] Load(Component near, params string[] names) =>
        [.. names.Select(name => near.App.Resources.Load<Sprite>(name)).OfType<Sprite>()];
}
