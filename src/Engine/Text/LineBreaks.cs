namespace Engine;

/// <summary>Where a line may end: after blanks, and between the characters of Asian scripts.</summary>
internal static class LineBreaks
{
    private const string NeverFirst = "、。，．・：；？！…ー」』）］｝】〉》ぁぃぅぇぉっゃゅょゎァィゥェォッャュョヮヵヶ々,.:;?!)]}%'\"";
    private const string NeverLast = "「『（［｛【〈《([{$￥￦#+-<";

    public static bool IsBlank(int character) => character is ' ' or '\t' or '\u3000';

    public static bool IsAllowed(int before, int after)
    {
        if (IsBlank(before)) return !IsBlank(after);
        if (!IsAsian(before) && !IsAsian(after)) return false;
        return !IsBlank(after) && !Has(NeverFirst, after) && !Has(NeverLast, before);
    }

    private static bool Has(string characters, int character) => character < 0x10000 && characters.Contains((char)character);

    private static bool IsAsian(int c) =>
        c is >= 0x1100 and <= 0x11FF or >= 0x2E80 and <= 0x9FFF or >= 0xAC00 and <= 0xD7AF or >= 0xF900 and <= 0xFAFF or >= 0xFF00 and <= 0xFFEF or >= 0x20000 and <= 0x3FFFF;
}
