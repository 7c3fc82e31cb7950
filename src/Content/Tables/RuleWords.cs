/*
 * Cuts the source text of a rule into its single conditions, so that each can be shown by itself.
 */
using System.Text.RegularExpressions;

namespace Content.Tables;

/// <summary>Turns the code of a rule into the words of a fault: "row => [row.A > 0, row.B > 0]" into "A > 0" and "B > 0".</summary>
public static partial class RuleWords
{
    public static IReadOnlyList<string> Of(string code)
    {
        // Splits at the first arrow alone, so inner lambdas stay in the body; code without an
        // arrow is kept whole.
        var (parameter, body) = code.Split("=>", 2, StringSplitOptions.TrimEntries) is [var name, var rest] ? (name, rest) : ("", code);
        if (body.StartsWith('[')) body = body[1..^1];
        if (parameter != "") body = Regex.Replace(body, $@"\b{parameter}\.", "");
        return Parts(Spaces().Replace(body, " "));
    }

    private static List<string> Parts(string list)
    {
        var parts = new List<string>();
        var (depth, start) = (0, 0);
        for (var i = 0; i < list.Length; i++)
        {
            if (list[i] is '(' or '[' or '{') depth++;
            if (list[i] is ')' or ']' or '}') depth--;
            // Only commas outside brackets separate parts: "Max(a, b) > 0, c" gives "Max(a, b) >
            // 0" and "c".
            if (list[i] != ',' || depth > 0) continue;
            parts.Add(list[start..i].Trim());
            start = i + 1;
        }
        parts.Add(list[start..].Trim());
        return parts;
    }

    [GeneratedRegex(@"\s+")]
    private static partial Regex Spaces();
}
