namespace Content.Sound.Kit;

/// <summary>The thumb piano: steel tongues on a hollow board. Gold, music and every good moment speak with it.</summary>
public static class Tines
{
    /// <summary>One plucked tongue.</summary>
    /// <param name="pitch">In half tones; 60 is the middle C.</param>
    /// <param name="force">0 to 1; a hard pluck is brighter, not only louder.</param>
    public static float[] Pluck(double pitch, double force, Dice dice)
    {
        var tone = Pitch.Hertz(pitch + dice.Between(-0.02, 0.02));
        var ring = Math.Clamp(2.3 * Math.Pow(262 / tone, 0.55), 0.6, 2.6);
        // No two tongues are cut alike: the upper tones of each lie a little elsewhere.
        var cut = new Dice((int)pitch);
        var (second, third) = (cut.Between(5.3, 5.9), cut.Between(13.2, 14.6));
        var track = Struck.Ring(tone, 0.0005,
            new(1, 0.74, ring), new(1.0011, 0.26, ring * 0.8), new(2, 0.06 + 0.08 * force, ring * 0.35), new(3.01, 0.05 * force, ring * 0.2),
            new(second, (0.25 + 0.55 * force) * dice.Between(0.8, 1.2), 0.3), new(third, 0.6 * force * dice.Between(0.7, 1.3), 0.07));
        // The thumb's touch and the hollow board under it.
        track.Mix(Struck.Burst(dice, 0.018, 0.001, Filter.Band(1900, 0.8)), 0.22 * force);
        track.Mix(Struck.Ring(118, 0.004, new(1, 0.5, 0.14), new(1.9, 0.4, 0.09), new(3.3, 0.2, 0.05)), 0.30 * force);
        return track.Scale(0.25 + 0.75 * force);
    }

    /// <summary>A long tongue for the bass: round and soon gone, so that it leaves room.</summary>
    public static float[] Bass(double pitch, double force, Dice dice)
    {
        var tone = Pitch.Hertz(pitch);
        var track = Struck.Ring(tone, 0.003,
            new(1, 0.85, 1.5), new(2, 0.34, 0.75), new(3, 0.12, 0.4), new(4.02, 0.06 * force, 0.22), new(5.7, 0.10 * force, 0.08));
        track.Mix(Struck.Burst(dice, 0.03, 0.002, Filter.Low(900)), 0.25 * force);
        return track.Scale(0.3 + 0.7 * force);
    }
}
