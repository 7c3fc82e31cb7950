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
        var (bars, steps, last) = (Bars(line), beatsInBar * stepsInBeat, 0);
        for (var bar = 0; bar < bars.Length; bar++)
        {
            var words = bars[bar].Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries);
            if (words.Length != steps) throw new FormatException($"Bar {bar + 1} of the line has {words.Length} steps, not {steps}.");
            for (var step = 0; step < steps; step++)
            {
                if (words[step] == "-")
                {
                    for (var i = last; i < marks.Count; i++) marks[i] = marks[i] with { Length = marks[i].Length + 1.0 / stepsInBeat };
                    continue;
                }
                last = marks.Count;
                if (words[step] != ".") marks.AddRange(words[step].Split('+').Select(name => Read(name, (double)(bar * steps + step) / stepsInBeat, 1.0 / stepsInBeat)));
            }
        }
        return marks;
    }

    /// <summary>The bars of a line, which may end with a stroke or not.</summary>
    public static string[] Bars(string line) => line.Trim().TrimEnd('|').Split('|');

    private static Mark Read(string name, double beat, double length)
    {
        var force = name[^1] switch { '!' => 1.25, '?' => 0.7, _ => 1 };
        name = name.TrimEnd('!', '?');
        var grace = name.IndexOf('~');
        return new(beat, length, name[(grace + 1)..], force, grace < 0 ? null : name[..grace]);
    }
}
