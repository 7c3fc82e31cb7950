namespace Content.Sound.Kit;

/// <summary>One way in which a struck thing rings: its pitch beside the lowest one, its loudness, and the seconds until it is gone (60 dB down).</summary>
public readonly record struct Mode(double Ratio, double Gain, double Decay);

/// <summary>Things that are struck or plucked and then ring by themselves.</summary>
public static class Struck
{
    /// <summary>Rings a body.</summary>
    /// <param name="contact">Seconds that the stroke takes: a soft mallet stays longer and wakes fewer high modes.</param>
    public static float[] Ring(double pitch, double contact, params ReadOnlySpan<Mode> modes)
    {
        var longest = 0.0;
        foreach (var mode in modes) longest = Math.Max(longest, mode.Decay);
        var track = new float[(int)((longest * 1.1 + contact) * Tape.Rate)];
        foreach (var mode in modes) Add(track, pitch * mode.Ratio, mode.Gain * Softness(pitch * mode.Ratio, contact), mode.Decay, contact);
        return track;
    }

    /// <summary>A burst of noise that fades away.</summary>
    public static float[] Burst(Dice dice, double seconds, double attack = 0.001, params ReadOnlySpan<Filter> filters)
    {
        var track = new float[(int)(seconds * Tape.Rate)];
        for (var i = 0; i < track.Length; i++)
        {
            var time = (double)i / Tape.Rate;
            var sample = dice.Noise() * (float)(Math.Min(1, time / attack) * Math.Exp(-6.9 * time / seconds));
            foreach (var filter in filters) sample = filter.Pass(sample);
            track[i] = sample;
        }
        return track;
    }

    /// <summary>How much of a mode a stroke of some length wakes.</summary>
    private static double Softness(double pitch, double contact)
    {
        var swings = pitch * contact;
        return 1 / (1 + swings * swings);
    }

    private static void Add(float[] track, double pitch, double gain, double decay, double contact)
    {
        if (pitch > 0.42 * Tape.Rate || gain == 0) return;
        var (turn, fade) = (2 * Math.PI * pitch / Tape.Rate, Math.Exp(-6.9 / (decay * Tape.Rate)));
        var (cos, sin) = (Math.Cos(turn) * fade, Math.Sin(turn) * fade);
        var (x, y) = (gain, 0.0);
        var rise = (int)(contact * Tape.Rate) + 1;
        var count = Math.Min(track.Length, (int)(decay * 1.1 * Tape.Rate));
        for (var i = 0; i < count; i++)
        {
            // The last tenth of its time takes it to nothing.
            var edge = i < rise ? 0.5 - 0.5 * Math.Cos(Math.PI * i / rise) : i > 0.9 * count ? (count - i) / (0.1 * count) : 1;
            track[i] += (float)(y * edge);
            (x, y) = (x * cos - y * sin, x * sin + y * cos);
        }
    }
}
