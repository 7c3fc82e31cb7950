namespace Content.Sound.Kit;

/// <summary>Bells: small ones for what is rare, a large far one for what lasts for ever.</summary>
public static class Bells
{
    /// <summary>A small bell, clear and soon gone.</summary>
    public static float[] Small(double pitch, double force)
    {
        var tone = Pitch.Hertz(pitch);
        var ring = Math.Clamp(2.2 * Math.Pow(1000 / tone, 0.5), 0.7, 2.6);
        return Struck.Ring(tone, 0.0007,
            new(1, 0.7, ring), new(1.0017, 0.3, ring * 0.9), new(2.74, 0.30 * force, ring * 0.4), new(5.35, 0.16 * force * force, ring * 0.16), new(0.5, 0.06, ring * 0.6)).Scale(0.3 + 0.7 * force);
    }

    /// <summary>A great bell, heard from far away: its hum goes on long after the stroke.</summary>
    public static float[] Great(double pitch, double force)
    {
        var tone = Pitch.Hertz(pitch);
        return Struck.Ring(tone, 0.003,
            new(0.5, 0.5, 5.5), new(1, 0.55, 4), new(1.0023, 0.25, 3.8), new(1.19, 0.35, 2.8), new(1.5, 0.16, 2), new(2, 0.5, 2.2), new(2.003, 0.2, 2),
            new(2.52, 0.18 * force, 1.2), new(3.01, 0.16 * force, 1), new(4.1, 0.10 * force, 0.6), new(5.4, 0.06 * force, 0.35)).Scale(0.5 * force);
    }
}
