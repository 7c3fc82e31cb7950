using System.Diagnostics.CodeAnalysis;
using System.Text.RegularExpressions;
using Engine;

namespace HollowLantern;

/// <summary>Colours in texts, by the names of the game's own list.</summary>
public static partial class RichText
{
    private static readonly Dictionary<string, string> _codes = [];

    public static void SetColorCode(string name, Color color) => _codes[name] = color.ToHexString(includeAlpha: false);
    public static void UnsetColorCode(string name) => _codes.Remove(name);

    /// <summary>"FF7F00"; none for an unknown name.</summary>
    public static string? GetColorCode(string name) => _codes.GetValueOrDefault(name);
    public static bool TryGetColorCode(string name, [NotNullWhen(true)] out string? code) => _codes.TryGetValue(name, out code);

    /// <summary>Turns "&lt;color=research&gt;" into a mark that texts understand. Unknown names stay.</summary>
    public static string Process(string text) => !text.Contains("<color=", StringComparison.Ordinal) ? text : NamedColor().Replace(text, static match =>
        _codes.TryGetValue(match.Groups[1].Value, out var code) ? Colored(match.Groups[2].Value, code) : match.Value);

    /// <summary>Colours what will be filled in: places in braces and sums, with the signs that touch them.</summary>
    /// <param name="colorCode">A name, or digits as in "FF7F00"; none leaves the text as it is.</param>
    public static string ColoredParameterText(string text, string? colorCode)
    {
        if (string.IsNullOrEmpty(text) || string.IsNullOrEmpty(colorCode)) return text;
        // A name that no list has must not end up as a broken mark.
        if (!_codes.TryGetValue(colorCode, out var code) && !Color.TryParse(code = colorCode, out _)) return text;
        return Parameter().Replace(text, match => Colored(match.Value.Replace(" ", "").Replace("\n", ""), code));
    }

    public static string ColoredParameterText(string text, Color color) => ColoredParameterText(text, color.ToHexString(includeAlpha: true));

    internal static string Colored(string text, string code) => $"<color=#{code}>{text}</color>";

    [GeneratedRegex("<color=([A-Za-z_][A-Za-z0-9_]*)>(.*?)</color>")]
    private static partial Regex NamedColor();

    [GeneratedRegex(@"[+×÷]?(?:<<[^<>]*>>|\{[^{}]*\})%?")]
    private static partial Regex Parameter();
}
