using Content.Sound.Kit;

namespace Content.Sound;

/// <summary>What every finished sound must keep to, so that their sum can be borne for hours and heard on any loudspeaker.</summary>
public static class SoundRules
{
    /// <summary>In decibels: how far the loudness may be off, and how much an effect may lose on a small loudspeaker.</summary>
    private const double LoudnessSlack = 0.5, MostLoss = 11;

    /// <summary>Shares of an effect's energy: between 2 and 5 kHz ears tire soonest, above 10 kHz it hisses.</summary>
    private const double MostBite = 0.45, MostHiss = 0.1;

    /// <summary>The first rule that a sound breaks, or null.</summary>
    public static string? FaultOf(Tape tape, double loudness)
    {
        var heard = Hearing.LoudnessOf(tape);
        if (Math.Abs(heard - loudness) > LoudnessSlack) return $"it is {heard:0.0} dB loud, not {loudness:0.0}: its peaks are too high for more";
        if (tape.IsLoop) return null;
        var whole = EnergyOf(tape);
        var loss = 10 * Math.Log10(whole / EnergyOf(tape, static q => Filter.High(200, q)));
        if (loss > MostLoss) return $"a small loudspeaker, which gives nothing below 200 Hz, takes {loss:0} dB of it, and {MostLoss} is the most";
        var bite = EnergyOf(tape, static q => Filter.High(2000, q), static q => Filter.Low(5000, q)) / whole;
        if (bite > MostBite) return $"{bite:P0} of it lies between 2 and 5 kHz, where ears tire, and {MostBite:P0} is the most";
        var hiss = EnergyOf(tape, static q => Filter.High(10_000, q)) / whole;
        return hiss > MostHiss ? $"{hiss:P0} of it lies above 10 kHz, and {MostHiss:P0} is the most" : null;
    }

    /// <summary>Two filters of this sharpness make one of 24 dB an octave.</summary>
    private static readonly double[] Steep = [0.541, 1.307];

    /// <summary>What is left behind filters.</summary>
    private static double EnergyOf(Tape tape, params Func<double, Filter>[] filters)
    {
        var energy = 0.0;
        foreach (var side in new[] { tape.Left, tape.Right })
        {
            Filter[] passes = [.. filters.SelectMany(static make => Steep.Select(make))];
            foreach (var sample in side)
            {
                var left = sample;
                foreach (var pass in passes) left = pass.Pass(left);
                energy += left * left;
            }
        }
        return energy;
    }
}
