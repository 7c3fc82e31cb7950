using System.Runtime.Intrinsics;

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
        var (turn, fade) = (2 * Math.PI * pitch / Tape.Rate, -6.9 / (decay * Tape.Rate));
        // Four neighbouring samples at once, each going on from the fourth before it.
        const int lanes = 4;
        Span<double> x = stackalloc double[lanes], y = stackalloc double[lanes];
        for (var i = 0; i < lanes; i++) (y[i], x[i]) = (gain * Math.Exp(fade * i) * Math.Sin(turn * i), gain * Math.Exp(fade * i) * Math.Cos(turn * i));
        var (cos, sin) = (Vector256.Create(Math.Exp(fade * lanes) * Math.Cos(turn * lanes)), Vector256.Create(Math.Exp(fade * lanes) * Math.Sin(turn * lanes)));
        var (across, up) = (Vector256.Create<double>(x), Vector256.Create<double>(y));

        var count = Math.Min(track.Length, (int)(decay * 1.1 * Tape.Rate)) / lanes * lanes;
        var (rise, end) = ((int)(contact * Tape.Rate) + 1, (int)(0.9 * count));
        for (var i = 0; i < count; i += lanes)
        {
            if (i > rise && i + lanes < end)
                for (var lane = 0; lane < lanes; lane++) track[i + lane] += (float)up[lane];
            else
                for (var lane = 0; lane < lanes; lane++) track[i + lane] += (float)(up[lane] * Edge(i + lane));
            (across, up) = (across * cos - up * sin, across * sin + up * cos);
        }

        // The stroke takes its time, and the last tenth goes to nothing.
        double Edge(int i) => i < rise ? 0.5 - 0.5 * Math.Cos(Math.PI * i / rise) : i > end ? (double)(count - i) / (count - end) : 1;
    }
}
