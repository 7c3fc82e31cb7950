namespace Content.Sound.Kit;

/// <summary>What can be done with a track: one side of a sound, sample by sample.</summary>
public static class Tracks
{
    /// <summary>Adds another track at some seconds; what reaches over the end is lost.</summary>
    public static float[] Mix(this float[] track, float[] other, double gain, double at = 0)
    {
        var start = (int)(at * Tape.Rate);
        for (var i = 0; i < Math.Min(track.Length - start, other.Length); i++) track[start + i] += other[i] * (float)gain;
        return track;
    }

    public static float[] Scale(this float[] track, double gain)
    {
        for (var i = 0; i < track.Length; i++) track[i] *= (float)gain;
        return track;
    }

    /// <summary>A finger on the string: from some seconds on it is gone quickly.</summary>
    public static float[] Damp(this float[] track, double at)
    {
        for (var i = (int)(at * Tape.Rate); i < track.Length; i++) track[i] *= (float)Math.Exp(-((double)i / Tape.Rate - at) / 0.05);
        return track;
    }
}
