using System.Globalization;
using System.Text.RegularExpressions;

namespace HollowLantern;

public static partial class SmartText
{
    /// <summary>Puts the results of sums in their places: "&lt;&lt;7/2&gt;&gt;" is 3, "&lt;&lt;7/2f&gt;&gt;" is 3.5. What can't be reckoned is 0.</summary>
    public static string ProcessExpression(LanguageType language, string text) => Replace(text, null, []);

    /// <summary>
    /// Fills the numbered places and works out the text's own sums. Sums are reckoned with plain numbers, whatever the machine's
    /// way to write them, and a value that looks like a sum is none.
    /// </summary>
    internal static string Fill(string text, ReadOnlySpan<object?> args) => Replace(text, CultureInfo.CurrentCulture, args);

    private static string Replace(string text, CultureInfo? culture, ReadOnlySpan<object?> args)
    {
        if (!text.Contains("<<", StringComparison.Ordinal)) return culture is null ? text : string.Format(culture, text, args);
        var result = new System.Text.StringBuilder();
        var end = 0;
        foreach (var match in Expression().EnumerateMatches(text))
        {
            Add(text[end..match.Index], args);
            end = match.Index + match.Length;
            var sum = text[(match.Index + 2)..(end - 2)];
            result.Append(Evaluate(culture is null ? sum : string.Format(CultureInfo.InvariantCulture, sum, args)));
        }
        Add(text[end..], args);
        return result.ToString();

        void Add(string words, ReadOnlySpan<object?> args) => result.Append(culture is null ? words : string.Format(culture, words, args));
    }

    [GeneratedRegex("<<.*?>>")]
    private static partial Regex Expression();

    /// <summary>The last letter says what kind of number it becomes.</summary>
    private static string Evaluate(string sum)
    {
        var kind = sum.Length > 0 ? char.ToLowerInvariant(sum[^1]) : ' ';
        var hasKind = kind is 'i' or 'f' or 'l' or 'd';
        var value = Arithmetic.TryEvaluate(hasKind ? sum.AsSpan(0, sum.Length - 1) : sum, out var result) ? result : 0m;
        return kind switch
        {
            'f' => ((float)value).ToString(CultureInfo.CurrentCulture),
            'd' => ((double)value).ToString(CultureInfo.CurrentCulture),
            'l' => decimal.Truncate(value) is >= long.MinValue and <= long.MaxValue and var whole ? $"{(long)whole}" : "0",
            _ => decimal.Truncate(value) is >= int.MinValue and <= int.MaxValue and var whole ? $"{(int)whole}" : "0",
        };
    }
}
