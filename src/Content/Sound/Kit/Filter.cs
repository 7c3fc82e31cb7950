namespace Content.Sound.Kit;

/// <summary>Lets a part of the spectrum pass. Keeps its state, so that a track can run through it in pieces.</summary>
public sealed class Filter
{
    private readonly double _b0, _b1, _b2, _a1, _a2;
    private double _z1, _z2;

    private Filter(double b0, double b1, double b2, double a0, double a1, double a2) =>
        (_b0, _b1, _b2, _a1, _a2) = (b0 / a0, b1 / a0, b2 / a0, a1 / a0, a2 / a0);

    /// <summary>Keeps what lies below a pitch in Hz.</summary>
    public static Filter Low(double pitch, double sharpness = 0.707) => Make(pitch, sharpness, static (cos, alpha) =>
        new((1 - cos) / 2, 1 - cos, (1 - cos) / 2, 1 + alpha, -2 * cos, 1 - alpha));

    /// <summary>Keeps what lies above.</summary>
    public static Filter High(double pitch, double sharpness = 0.707) => Make(pitch, sharpness, static (cos, alpha) =>
        new((1 + cos) / 2, -1 - cos, (1 + cos) / 2, 1 + alpha, -2 * cos, 1 - alpha));

    /// <summary>Keeps what lies around it; the sharper, the less.</summary>
    public static Filter Band(double pitch, double sharpness) => Make(pitch, sharpness, static (cos, alpha) =>
        new(alpha, 0, -alpha, 1 + alpha, -2 * cos, 1 - alpha));

    /// <summary>Raises or lowers all above a pitch.</summary>
    public static Filter Shelf(double pitch, double decibels)
    {
        var a = Math.Pow(10, decibels / 40);
        return Make(pitch, 0.707, (cos, alpha) =>
        {
            var slope = 2 * Math.Sqrt(a) * alpha;
            return new(
                a * (a + 1 + (a - 1) * cos + slope), -2 * a * (a - 1 + (a + 1) * cos), a * (a + 1 + (a - 1) * cos - slope),
                a + 1 - (a - 1) * cos + slope, 2 * (a - 1 - (a + 1) * cos), a + 1 - (a - 1) * cos - slope);
        });
    }

    public float Pass(float sample)
    {
        var result = _b0 * sample + _z1;
        _z1 = _b1 * sample - _a1 * result + _z2;
        _z2 = _b2 * sample - _a2 * result;
        return (float)result;
    }

    /// <summary>Runs a whole track through, in place.</summary>
    public float[] Pass(float[] track)
    {
        for (var i = 0; i < track.Length; i++) track[i] = Pass(track[i]);
        return track;
    }

    private static Filter Make(double pitch, double sharpness, Func<double, double, Filter> make)
    {
        var turn = 2 * Math.PI * Math.Min(pitch, 0.49 * Tape.Rate) / Tape.Rate;
        return make(Math.Cos(turn), Math.Sin(turn) / (2 * sharpness));
    }
}
