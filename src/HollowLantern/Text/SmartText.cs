using System.Globalization;
using System.Text.RegularExpressions;

namespace HollowLantern;

/// <summary>
/// Values that texts fetch by themselves: "{M.WeaponMap[5001].Name}", "{Param.mail_days:N0}". And sums in them: "&lt;&lt;{0}/60&gt;&gt;".
/// </summary>
public static partial class SmartText
{
    private const NumberStyles WholeNumber = NumberStyles.Integer | NumberStyles.AllowDecimalPoint | NumberStyles.AllowExponent;

    private static readonly Dictionary<string, SmartTextParse> _subjects = [];

    /// <summary>What a subject stands for: master data that a path leads through, or a function that answers alone.</summary>
    public readonly record struct SmartTextParse(M.Root? Root = null, Func<M.Root?>? RootGetter = null, Func<LanguageType, string, string?>? Parser = null);

    public enum ParamType { Default, Collection }

    /// <summary>A step of a path: a name, for collections with the key of one item.</summary>
    public readonly record struct ParamInfo(ParamType Type, string Value, string? Key = null);

    public static void RegisterParseData(string subject, SmartTextParse parse) => _subjects[subject] = parse;
    public static void UnregisterParseData(string subject) => _subjects.Remove(subject);

    /// <summary>Unknown subjects stay as they are; what leads nowhere vanishes.</summary>
    public static string ProcessSmartArgument(LanguageType language, string text) => text.Contains('{') ? Replace(language, text) : text;

    private static string Replace(LanguageType language, string text) => SmartArgument().Replace(text, match =>
    {
        if (!_subjects.TryGetValue(match.Groups["subject"].Value, out var subject)) return match.Value;
        var path = match.Groups["path"].Value;
        var value = subject.Parser is null ? Walk(subject.Root ?? subject.RootGetter?.Invoke(), path) : subject.Parser(language, path);
        return Write(value, match.Groups["format"].Value);
    });

    // The format goes on to the last brace of the line, so it may hold braces of its own.
    [GeneratedRegex(@"\{(?<subject>[A-Za-z_][A-Za-z0-9_]*)(\.(?<path>[A-Za-z0-9_-]+[A-Za-z0-9_.[\]-]*)(?<format>:.+)?)?\}", RegexOptions.ExplicitCapture)]
    private static partial Regex SmartArgument();

    private static object? Walk(M.Root? root, string path)
    {
        object? value = root;
        foreach (var step in StepsOf(path))
        {
            value = step.Type == ParamType.Collection ? NamedValues.Read(value, step.Value, step.Key!) : NamedValues.Read(value, step.Value);
        }
        return value == root ? null : value;
    }

    private static List<ParamInfo> StepsOf(string path)
    {
        var steps = new List<ParamInfo>();
        var start = 0;
        for (var i = 0; i <= path.Length; i++)
        {
            if (i < path.Length && path[i] is not ('.' or '[' or ']')) continue;
            var word = path[start..i];
            start = i + 1;
            if (i < path.Length && path[i] == ']')
            {
                if (steps.Count == 0) throw new FormatException($"\"{path}\" has a key before any name.");
                steps[^1] = new(ParamType.Collection, steps[^1].Value, word);
            }
            else if (word != "") steps.Add(new(ParamType.Default, word));
        }
        return steps;
    }

    private static string Write(object? value, string format)
    {
        if (format == "") return value?.ToString() ?? "";
        var text = Convert.ToString(value, CultureInfo.InvariantCulture);
        if (string.IsNullOrEmpty(text)) return "";
        object number = int.TryParse(text, WholeNumber, CultureInfo.InvariantCulture, out var whole) ? whole
            : double.TryParse(text, CultureInfo.InvariantCulture, out var real) ? real
            : text;
        return string.Format("{0" + format + "}", number);
    }
}
