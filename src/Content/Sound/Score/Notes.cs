using System.Globalization;

namespace Content.Sound.Score;

/// <summary>A word of a line of notes: when it sounds, in beats from the line's start, and how.</summary>
public readonly record struct Mark(double Beat, double Length, string Name, double Force, string? Grace);

/// <summary>
/// Reads lines of notes: "e5 - d5 . c4+g4 | …". Each word takes one step; "-" holds the tone before it, "." is silence,
/// "+" joins tones, "|" ends a bar. "!" after a tone is loud, "?" soft, "d5~e5" touches d5 on the way to e5.
/// </summary>
public static class Notes
{
    /// <summary>Reads whole bars, and refuses one with too many or too few steps.</summary>
    public static List<Mark> Read(string line, int beatsInBar, int stepsInBeat)
    {
        var marks = new List<Mark>();
        var (step, inBar, last) = (0, 0, 0);
        foreach (var word in (line.Trim().TrimEnd('|') + "|").Replace("|", " | ").Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries))
        {
            if (word == "|")
            {
                if (inBar != beatsInBar * stepsInBeat) throw new FormatException(string.Create(CultureInfo.InvariantCulture, $"Bar {step / (beatsInBar * stepsInBeat) + (inBar < beatsInBar * stepsInBeat ? 1 : 0)} of the line has {inBar} steps, not {beatsInBar * stepsInBeat}."));
                inBar = 0;
                continue;
            }
            if (word == "-")
                for (var i = last; i < marks.Count; i++) marks[i] = marks[i] with { Length = marks[i].Length + 1.0 / stepsInBeat };
            else
            {
                last = marks.Count;
                if (word != ".") marks.AddRange(word.Split('+').Select(name => Read(name, (double)step / stepsInBeat, 1.0 / stepsInBeat)));
            }
            step++;
            inBar++;
        }
        return marks;
    }

    public static int BarsOf(string line) => line.Trim().TrimEnd('|').Count(static letter => letter == '|') + 1;

    private static Mark Read(string name, double beat, double length)
    {
        var force = name[^1] switch { '!' => 1.25, '?' => 0.7, _ => 1 };
        name = name.TrimEnd('!', '?');
        var grace = name.IndexOf('~');
        return new(beat, length, name[(grace + 1)..], force, grace < 0 ? null : name[..grace]);
    }
}
