namespace Engine;

/// <summary>
/// Where a line may end: after blanks, at joints, and between the characters of Chinese and Japanese. Korean words stay whole, and so do
/// Japanese ones in katakana.
/// </summary>
internal static class LineBreaks
{
    /// <summary>The invisible sign at which a long word may be broken.</summary>
    public const char Joint = '\u200B';

    /// <summary>What <see cref="MeritOf"/> gives to the end of a sentence, of a part of one, of a phrase, of a word, to a place that may be within a word, and to one that surely is.</summary>
    public const int Stop = 7, Pause = 6, Phrase = 3, Word = 2, Unknown = 1, Torn = -1;

    private const string NeverFirst = "、。，．・：；？！…ー」』）］｝】〉》ぁぃぅぇぉっゃゅょゎァィゥェォッャュョヮヵヶ々,.:;?!)]}%'\"";
    private const string NeverLast = "「『（［｛【〈《([{$￥￦#+-<";

    private const string Stops = "。！？…", Pauses = "、，；";
    private const string Particles = "をはがのにへともてで";
    private const string Endings = "ます ませ まし せん した です でし くだ ださ さい ない たい ある いる れる しょ";
    private const string Links = "的了和與与及或・：」』）］｝】〉》";

    public static bool IsBlank(int character) => character is ' ' or '\t' or '\u3000';

    public static bool IsAllowed(int before, int after)
    {
        if (IsBlank(before)) return !IsBlank(after);
        if (!IsWordless(before) && !IsWordless(after)) return false;
        if (before is >= '0' and <= '9') return false; // "12時間": a number stays with what it counts.
        if (IsKatakana(before) && IsKatakana(after)) return false;
        return !IsBlank(after) && MayBeFirst(after) && !Has(NeverLast, before);
    }

    /// <summary>Whether a part of a sentence ends here, where blanks part words.</summary>
    public static bool IsPause(int character) => character is '.' or ',' or ';' or ':' or '!' or '?';

    public static bool MayBeFirst(int character) => !Has(NeverFirst, character);

    /// <summary>How good an allowed place is, as far as the signs tell where words end.</summary>
    public static int MeritOf(int before, int after)
    {
        if (Has(Stops, before)) return Stop;
        if (Has(Pauses, before)) return Pause;
        if (IsBlank(before) || Has(Links, before) || !IsWordless(after) || Has(NeverLast, after)) return Phrase;
        if (IsHiragana(after)) // Mostly the end of a word, or what belongs to it.
            return Endings.AsSpan().IndexOf([(char)before, (char)after]) >= 0 ? Torn : Has(Particles, before) && !Has(Particles, after) ? Unknown : 0;
        if (IsHiragana(before)) return Phrase;
        return IsKatakana(before) != IsKatakana(after) ? Word : Unknown;
    }

    public static bool IsWordless(int c) =>
        c is >= 0x2E80 and <= 0x312F or >= 0x3190 and <= 0x9FFF or >= 0xF900 and <= 0xFAFF or >= 0xFF00 and <= 0xFFEF or >= 0x20000 and <= 0x3FFFF;

    public static bool IsChinese(int c) => c is >= 0x4E00 and <= 0x9FFF;
    private static bool IsHiragana(int c) => c is >= 0x3041 and <= 0x309F;
    private static bool IsKatakana(int c) => c is >= 0x30A1 and <= 0x30FA or 0x30FC;
    private static bool Has(string characters, int character) => character < 0x10000 && characters.Contains((char)character);
}
