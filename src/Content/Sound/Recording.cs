using System.Runtime.CompilerServices;
using Content.Sound.Kit;

namespace Content.Sound;

/// <summary>A sound to be made: the name the game asks for, below "Sound/", and how it is played.</summary>
/// <param name="File">Where its recipe stands.</param>
public sealed record Recording(string Name, Func<Tape> Play, [CallerFilePath] string File = "", [CallerLineNumber] int Line = 0)
{
    /// <summary>How loud it is heard, in decibels below full scale as the ear weighs them.</summary>
    public double Loudness { get; init; } = -24;

    /// <summary>Further names of the same sound.</summary>
    public string[] Also { get; init; } = [];

    /// <summary>The finished sound: no rumble, no silence before it, as loud as it should be, and an end that doesn't click.</summary>
    public Tape Finish()
    {
        var tape = Clean(Play());
        if (!tape.IsLoop) tape = Cut(tape);
        const double highestPeak = 0.89;
        var gain = Math.Min(Math.Pow(10, (Loudness - Hearing.LoudnessOf(tape)) / 20), highestPeak / Hearing.PeakOf(tape));
        if (!double.IsFinite(gain)) throw new InvalidOperationException("nothing is heard");
        tape.Scale(gain);
        return SoundRules.FaultOf(tape, Loudness) is { } fault ? throw new InvalidOperationException(fault) : tape;
    }

    /// <summary>Takes away what lies below all tones, also what doesn't move at all.</summary>
    private static Tape Clean(Tape tape)
    {
        foreach (var side in new[] { tape.Left, tape.Right })
        {
            var filter = Filter.High(30);
            // A loop is already under way when it begins.
            if (tape.IsLoop) filter.Pass(side[^Math.Min(side.Length, Tape.Rate)..]);
            filter.Pass(side);
        }
        return tape;
    }

    private static Tape Cut(Tape tape)
    {
        var floor = Hearing.PeakOf(tape) * 0.001f;
        bool IsHeard(int i) => Math.Abs(tape.Left[i]) > floor || Math.Abs(tape.Right[i]) > floor;
        int from = 0, to = tape.Frames;
        while (from < to && !IsHeard(from)) from++;
        while (to > from && !IsHeard(to - 1)) to--;
        var cut = new Tape(to - from).Add(tape, -(double)from / Tape.Rate);
        int rise = Math.Min(24, cut.Frames), fall = Math.Min(Tape.Rate / 50, cut.Frames);
        foreach (var side in new[] { cut.Left, cut.Right })
        {
            for (var i = 0; i < rise; i++) side[i] *= (float)i / rise;
            for (var i = 0; i < fall; i++) side[^(i + 1)] *= (float)i / fall;
        }
        return cut;
    }
}
