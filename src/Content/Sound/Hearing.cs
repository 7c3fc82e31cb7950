using Content.Sound.Kit;

namespace Content.Sound;

/// <summary>How loud things are.</summary>
public static class Hearing
{
    /// <summary>
    /// Loudness as broadcasters measure it, in decibels below full scale: high tones count more, low ones less, in
    /// spans of 0.4 s. Music counts by its average, without what is much softer than the rest, an effect by its loudest span.
    /// </summary>
    public static double LoudnessOf(Tape tape)
    {
        const int step = Tape.Rate / 10, span = 4;
        var steps = new double[Math.Max(span, (tape.Frames + step - 1) / step)];
        foreach (var side in new[] { tape.Left, tape.Right })
        {
            var (head, low) = (Filter.Shelf(1500, 4), Filter.High(38, 0.5));
            for (var i = 0; i < side.Length; i++)
            {
                var sample = low.Pass(head.Pass(side[i]));
                steps[i / step] += sample * sample;
            }
        }
        var spans = new double[steps.Length - span + 1];
        for (var i = 0; i < spans.Length; i++) spans[i] = steps.AsSpan(i, span).ToArray().Sum() / (span * step);
        if (!tape.IsLoop) return Decibels(spans.Max());
        var gate = spans.Where(static power => Decibels(power) > -70).DefaultIfEmpty().Average() * 0.1;
        return Decibels(spans.Where(power => power > gate).DefaultIfEmpty().Average());
    }

    public static float PeakOf(Tape tape) => Math.Max(tape.Left.Max(Math.Abs), tape.Right.Max(Math.Abs));

    private static double Decibels(double power) => 10 * Math.Log10(power) - 0.691;
}
