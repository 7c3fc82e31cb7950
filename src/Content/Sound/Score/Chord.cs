using Content.Sound.Kit;

namespace Content.Sound.Score;

/// <summary>A chord by its usual name: "C", "Am7", "G7sus", "F/G".</summary>
public sealed class Chord
{
    private static readonly Dictionary<string, int[]> Kinds = new()
    {
        [""] = [0, 4, 7], ["m"] = [0, 3, 7], ["6"] = [0, 4, 7, 9], ["m6"] = [0, 3, 7, 9], ["7"] = [0, 4, 7, 10], ["m7"] = [0, 3, 7, 10],
        ["maj7"] = [0, 4, 7, 11], ["add9"] = [0, 2, 4, 7], ["madd9"] = [0, 2, 3, 7], ["maj9"] = [0, 2, 4, 7, 11], ["m9"] = [0, 2, 3, 7, 10], ["9"] = [0, 2, 4, 7, 10],
        ["69"] = [0, 2, 4, 7, 9], ["sus"] = [0, 5, 7], ["sus2"] = [0, 2, 7], ["7sus"] = [0, 5, 7, 10], ["9sus"] = [0, 2, 5, 7, 10], ["m7b5"] = [0, 3, 6, 10], ["dim7"] = [0, 3, 6, 9],
        ["7b9"] = [1, 4, 7, 10], ["13"] = [0, 4, 9, 10],
    };

    private readonly int _bass;
    private readonly bool[] _isIn = new bool[12];

    public Chord(string name)
    {
        var parts = name.Split('/');
        var length = parts[0].Length > 1 && parts[0][1] is '#' or 'b' ? 2 : 1;
        var root = StepOf(parts[0][..length], name);
        if (!Kinds.TryGetValue(parts[0][length..], out var kind)) throw new FormatException($"\"{name}\" is no chord.");
        foreach (var tone in kind) _isIn[(root + tone) % 12] = true;
        _bass = parts.Length > 1 ? StepOf(parts[1], name) : root;
    }

    /// <summary>The lowest tone, at or above a pitch.</summary>
    public int Bass(int from) => from + ((_bass - from) % 12 + 12) % 12;

    /// <summary>The tones of the chord upwards from a pitch, the first being number 1. Neighbouring chords share a range, so that each voice moves little.</summary>
    public int Tone(int number, int from)
    {
        for (var pitch = from; ; pitch++)
            if (_isIn[pitch % 12] && --number <= 0) return pitch;
    }

    private static int StepOf(string name, string chord) =>
        Pitch.Of(name.ToLowerInvariant() + "0") % 12 ?? throw new FormatException($"\"{chord}\" is no chord.");
}
