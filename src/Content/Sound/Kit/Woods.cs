namespace Content.Sound.Kit;

/// <summary>Everything solid in the toy theatre is wood: this is how it answers a finger, a ball or a fall.</summary>
public static class Woods
{
    /// <summary>A knuckle on a closed board: dark and short.</summary>
    public static float[] Knock(double hertz, double force, Dice dice)
    {
        var track = Struck.Ring(hertz, 0.0022, new(1, 0.9, 0.085), new(1.58, 0.45, 0.06), new(2.41, 0.3, 0.045), new(3.9, 0.16 * force, 0.03), new(6.1, 0.10 * force, 0.02));
        track.Mix(Struck.Burst(dice, 0.014, 0.0008, Filter.Band(hertz * 4.5, 0.8)), 0.35 * force);
        return track.Scale(force);
    }

    /// <summary>A hollow block: the air in it rings with the wood.</summary>
    public static float[] Block(double hertz, double force, Dice dice)
    {
        var track = Struck.Ring(hertz, 0.0009, new(1, 0.95, 0.11), new(1.02, 0.3, 0.09), new(2.13, 0.28, 0.045), new(3.37, 0.22 * force, 0.03), new(5.2, 0.15 * force, 0.018));
        track.Mix(Struck.Burst(dice, 0.008, 0.0004, Filter.Band(3200, 0.7)), 0.28 * force);
        return track.Scale(force);
    }

    /// <summary>Dry pieces of wood that fall apart: a crack and a few clacks, each smaller.</summary>
    public static float[] Clack(double hertz, int pieces, double force, Dice dice)
    {
        var track = new float[(int)((0.2 + pieces * 0.05) * Tape.Rate)];
        track.Mix(Struck.Burst(dice, 0.03, 0.0006, Filter.Band(hertz * 3.1, 0.7), Filter.High(500)), 0.9 * force);
        var time = 0.0;
        for (var i = 0; i < pieces; i++)
        {
            track.Mix(Block(hertz * dice.Between(0.85, 1.45), force * Math.Pow(0.72, i) * dice.Between(0.8, 1), dice), 1, time);
            time += dice.Between(0.018, 0.052);
        }
        return track;
    }

    /// <summary>A cork that leaves a wooden pipe: the tone jumps up as it opens.</summary>
    public static float[] Pop(double from, double to, double seconds)
    {
        var track = new float[(int)(seconds * 3 * Tape.Rate)];
        var angle = 0.0;
        for (var i = 0; i < track.Length; i++)
        {
            var time = (double)i / Tape.Rate;
            angle += 2 * Math.PI * (from + (to - from) * Math.Min(1, time / seconds)) / Tape.Rate;
            track[i] = (float)(Math.Sin(angle) * Math.Min(1, time / 0.003) * Math.Exp(-time / (seconds * 0.45)) * (1 - (double)i / track.Length));
        }
        return track.Mix(Struck.Burst(new(1), 0.02, 0.002, Filter.Band(to * 2.5, 1)), 0.25);
    }
}
