namespace Content.Sound.Kit;

/// <summary>Names and numbers of tones. A number counts half tones; 60 is the middle C, "c4".</summary>
public static class Pitch
{
    private static readonly string Letters = "c d ef g a b";

    /// <summary>Swings in a second.</summary>
    public static double Hertz(double pitch) => 440 * Math.Pow(2, (pitch - 69) / 12);

    /// <summary>Reads "c4", "f#5", "bb3"; null when it is none.</summary>
    public static int? Of(ReadOnlySpan<char> name)
    {
        if (name.Length is not (2 or 3) || name[0] == ' ' || Letters.IndexOf(name[0]) is not (>= 0 and var step) || !char.IsAsciiDigit(name[^1])) return null;
        var shift = name.Length == 2 ? 0 : name[1] switch { '#' => 1, 'b' => -1, _ => 99 };
        return shift == 99 ? null : 12 * (name[^1] - '0' + 1) + step + shift;
    }
}
