namespace Content.Sound.Kit;

/// <summary>A small drum played with brushes, a felt beater for the foot, and a wooden rim.</summary>
public static class Drums
{
    /// <summary>A tap with the brush.</summary>
    public static float[] Tap(double force, Dice dice)
    {
        var track = Struck.Burst(dice, 0.16, 0.003, Filter.Band(3400 + 1200 * force, 0.55), Filter.High(900));
        track.Mix(Struck.Burst(dice, 0.05, 0.001, Filter.Band(2300, 1)), 0.5 * force);
        track.Mix(Struck.Ring(188, 0.004, new(1, 0.7, 0.13), new(1.59, 0.4, 0.10), new(2.14, 0.2, 0.07)), 0.34 * force);
        return track.Scale(0.2 + 0.8 * force);
    }

    /// <summary>The brush drawn over the skin in a half circle: it swells and is lifted.</summary>
    public static float[] Sweep(double seconds, double force, Dice dice)
    {
        var track = new float[(int)(seconds * Tape.Rate)];
        var (low, high) = (Filter.Band(2600, 0.7), Filter.Band(5200, 0.8));
        for (var i = 0; i < track.Length; i++)
        {
            var way = (double)i / track.Length;
            var noise = dice.Noise();
            var press = Math.Pow(Math.Sin(Math.PI * Math.Pow(way, 0.8)), 1.6);
            track[i] = (float)((low.Pass(noise) * (1 - 0.5 * way) + high.Pass(noise) * 0.6 * way) * press * force);
        }
        return track;
    }

    /// <summary>The big drum, softly with the foot.</summary>
    public static float[] Foot(double force, Dice dice)
    {
        var track = new float[(int)(0.42 * Tape.Rate)];
        var angle = 0.0;
        for (var i = 0; i < track.Length; i++)
        {
            var time = (double)i / Tape.Rate;
            angle += 2 * Math.PI * (52 + 34 * Math.Exp(-time / 0.03)) / Tape.Rate;
            track[i] = (float)(Math.Sin(angle) * Math.Min(1, time / 0.004) * Math.Exp(-time / 0.085) * Math.Min(1, (0.42 - time) / 0.05));
        }
        track.Mix(Struck.Burst(dice, 0.03, 0.002, Filter.Low(700)), 0.35 * force);
        return track.Scale(force);
    }

    /// <summary>The big drum with a body of wood around it: small loudspeakers give nothing of its deepest tones, but this.</summary>
    public static float[] Boom(double force, Dice dice) =>
        Foot(force, dice).Mix(Struck.Ring(236, 0.003, new(1, 0.5, 0.16), new(1.47, 0.3, 0.11), new(2.09, 0.15, 0.07)), 2.6 * force);

    /// <summary>A stick on the wooden rim.</summary>
    public static float[] Rim(double force, Dice dice)
    {
        var track = Struck.Ring(dice.Between(1010, 1040), 0.0006, new(1, 0.7, 0.055), new(1.72, 0.5, 0.04), new(2.9, 0.3, 0.025), new(0.43, 0.3, 0.05));
        track.Mix(Struck.Burst(dice, 0.012, 0.0005, Filter.High(2500)), 0.2);
        return track.Scale(force);
    }
}
