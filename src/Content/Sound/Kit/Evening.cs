namespace Content.Sound.Kit;

/// <summary>What is heard when nothing plays: crickets near and far, and a breath of air.</summary>
public static class Evening
{
    /// <summary>Fills a tape; on a loop nothing is cut at its ends.</summary>
    public static Tape Crickets(Tape tape, int count, Dice dice)
    {
        for (var i = 0; i < count; i++)
        {
            var (pitch, pause, pan, distance) = (dice.Between(3700, 4500), dice.Between(0.42, 0.75), dice.Between(-0.9, 0.9), dice.Between(0.25, 1));
            var chirp = Chirp(pitch, dice.Between(0.024, 0.031), 3 + i % 2);
            var length = (double)tape.Frames / Tape.Rate;
            // Each sings for a while and then listens to the others.
            for (var time = dice.Between(0, 6); time < length - 1;)
            {
                for (var left = (int)dice.Between(5, 16); left > 0 && time < length - 1; left--)
                {
                    tape.Add(chirp, time, 0.045 * distance * dice.Between(0.8, 1), pan);
                    time += pause * dice.Between(0.97, 1.03);
                }
                time += dice.Between(3, 14);
            }
        }
        return tape;
    }

    /// <summary>Something flat that moves through the air, from one pitch to another.</summary>
    public static float[] Swish(double seconds, double from, double to, double force)
    {
        var dice = new Dice((int)from);
        var track = new float[(int)(seconds * Tape.Rate)];
        Filter low = Filter.Band(from, 1.1), high = Filter.Band(to, 1.1);
        for (var i = 0; i < track.Length; i++)
        {
            var way = (double)i / track.Length;
            var noise = dice.Noise();
            track[i] = (float)((low.Pass(noise) * (1 - way) + high.Pass(noise) * way) * Math.Pow(Math.Sin(Math.PI * way), 2) * force);
        }
        return track;
    }

    /// <summary>Wings that are drawn over each other a few times.</summary>
    private static float[] Chirp(double pitch, double pulse, int pulses)
    {
        var track = new float[(int)(pulse * pulses * Tape.Rate)];
        for (var i = 0; i < track.Length; i++)
        {
            var time = (double)i / Tape.Rate;
            var (number, way) = ((int)(time / pulse), time / pulse % 1);
            var press = way < 0.72 ? Math.Pow(Math.Sin(Math.PI * way / 0.72), 1.5) : 0;
            track[i] = (float)(press * (0.55 + 0.45 * number / pulses) * Math.Sin(2 * Math.PI * (pitch + 60 * way) * time));
        }
        return track;
    }
}
