namespace Engine;

/// <summary>Where a line may end: after blanks, and between the characters of Chinese and Japanese. Korean has words, which stay whole.</summary>
internal static class LineBreaks
{
    private const string NeverFirst = "、。，．・：；？！…ー」』）］｝】〉》ぁぃぅぇぉっゃゅょゎァィゥェォッャュョヮヵヶ々,.:;?!)]}%'\"";
    private const string NeverLast = "「『（［｛【〈《([{$￥￦#+-<";

    private const string Pauses = "、。，；：！？…";

    public static bool IsBlank(int character) => character is ' ' or '\t' or '\u3000';

    public static bool IsAllowed(int before, int after)
    {
        if (IsBlank(before)) return !IsBlank(after);
        if (!IsWordless(before) && !IsWordless(after)) return false;
        if (before is >= '0' and <= '9') return false; // "12時間": a number stays with what it counts.
        return !IsBlank(after) && !Has(NeverFirst, after) && !Has(NeverLast, before);
    }

    /// <summary>Ends a part of a sentence where words don't show: a better place for a line's end than any other.</summary>
    public static bool IsPause(int character) => Has(Pauses, character);

    private static bool Has(string characters, int character) => character < 0x10000 && characters.Contains((char)character);

    private static bool IsWordless(int c) =>
        c is >= 0x2E80 and <= 0x312F or >= 0x3190 and <= 0x9FFF or >= 0xF900 and <= 0xFAFF or >= 0xFF00 and <= 0xFFEF or >= 0x20000 and <= 0x3FFFF;
}
