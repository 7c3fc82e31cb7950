namespace Content.Sound.Kit;

/// <summary>One tone of a melody.</summary>
/// <param name="Start">In seconds.</param>
/// <param name="Pitch">In half tones; 60 is the middle C.</param>
/// <param name="Force">0 to 1.</param>
/// <param name="IsBound">Follows the tone before it on the same breath.</param>
public readonly record struct Tone(double Start, double Length, double Pitch, double Force, bool IsBound = false);

/// <summary>
/// The clarinet. Its column of air swings in odd multiples, the louder the more of them; tones on one breath glide
/// into each other, and long ones swell and begin to tremble a little.
/// </summary>
public static class Clarinet
{
    private const int Overtones = 15;

    /// <summary>Plays tones, which stand in order and don't overlap, from the start of the first one on.</summary>
    public static float[] Play(ReadOnlySpan<Tone> tones, Dice dice)
    {
        var first = tones[0].Start;
        var end = tones[^1].Start + tones[^1].Length - first;
        var track = new float[(int)((end + 0.4) * Tape.Rate)];
        var air = Filter.Band(1700, 0.5);
        double pitch = tones[0].Pitch, breath = 0, angle = 0, drift = 0, unrest = 0;
        var (at, gains, known) = (0, new double[Overtones], -1);
        for (var i = 0; i < track.Length; i++)
        {
            var time = (double)i / Tape.Rate + first;
            while (at + 1 < tones.Length && time >= tones[at + 1].Start)
            {
                at++;
                if (!tones[at].IsBound) pitch = tones[at].Pitch - 0.25; // The lips find the tone.
            }
            var tone = tones[at];
            var (age, rest) = (time - tone.Start, tone.Start + tone.Length - time);
            var goesOn = at + 1 < tones.Length && tones[at + 1].IsBound && tones[at + 1].Start - tone.Start - tone.Length < 0.02;

            pitch += (tone.Pitch - pitch) / (0.011 * Tape.Rate);
            var aim = rest > 0 || goesOn ? tone.Force * Swell(age, tone.Length) * (tone.IsBound && age < 0.03 ? 0.72 : 1) : 0;
            breath += (aim - breath) / ((aim > breath ? 0.028 : 0.045) * Tape.Rate);

            // No breath is even, and no lip holds quite still.
            unrest += (dice.Noise() * 5 - unrest) / (0.05 * Tape.Rate);
            drift += (dice.Noise() * 5 - drift) / (0.12 * Tape.Rate);
            var tremble = Math.Clamp((age - 0.4) / 0.6, 0, 1) * Math.Sin(2 * Math.PI * 4.9 * time);
            var hertz = Pitch.Hertz(pitch + tremble * 0.07 + drift);
            angle += 2 * Math.PI * hertz / Tape.Rate;
            if (angle > Math.PI) angle -= 2 * Math.PI;
            if (known != i / 64)
            {
                known = i / 64;
                Blend(gains, hertz, breath);
            }
            track[i] = (float)((Sum(angle, gains) * (1 + 0.05 * tremble) + air.Pass(dice.Noise()) * (0.012 + (age < 0.05 && !tone.IsBound ? 0.02 : 0))) * breath * (1 + unrest));
        }
        return track;
    }

    /// <summary>Long tones grow and fall back a little.</summary>
    private static double Swell(double age, double length) =>
        length < 0.5 ? 1 - 0.25 * age : 0.86 + 0.2 * Math.Sin(Math.PI * Math.Clamp(age / length, 0, 1)) - 0.1 * Math.Clamp(age / length, 0, 1);

    private static void Blend(double[] gains, double hertz, double breath)
    {
        // In the low register the even tones are nearly missing; higher up the pipe lets them through.
        var openness = Math.Clamp((hertz - 330) / 400, 0, 1);
        for (var n = 1; n <= gains.Length; n++)
        {
            var pitch = n * hertz;
            var own = n % 2 == 1 ? Math.Pow(n, -0.85) : (0.05 + 0.22 * openness) * Math.Min(1, 0.4 + 0.12 * n);
            var holes = 1 / (1 + Math.Pow(pitch / 2300, 2.1));
            var bright = Math.Pow(0.6 + 0.4 * Math.Clamp(breath, 0, 1), 0.55 * (n - 1));
            gains[n - 1] = pitch > 11000 ? 0 : own * holes * (n == 1 ? 1 : bright);
        }
    }

    private static double Sum(double angle, double[] gains)
    {
        var (value, cos) = Math.SinCos(angle);
        var (last, twice) = (0.0, 2 * cos);
        var sum = 0.0;
        foreach (var gain in gains)
        {
            sum += gain * value;
            (last, value) = (value, twice * value - last);
        }
        return sum * 0.5;
    }
}
