using System.Text.RegularExpressions;
using MasterData;

namespace Content.Tables;

/// <summary>Texts that the game's code asks for by their key.</summary>
public static partial class CodeTexts
{
    /// <summary>A fault for each key without a text, with its file and line.</summary>
    public static IEnumerable<string> Missing(string root, MasterTables tables)
    {
        var folder = Path.Combine(root, "src", "HollowLantern");
        if (!Directory.Exists(folder)) return [];
        var known = tables.Text.Select(text => text.Id).ToHashSet();
        return
            from file in Directory.GetFiles(folder, "*.cs", SearchOption.AllDirectories).Order(StringComparer.Ordinal)
            from key in Keys(File.ReadAllText(file))
            where !known.Contains(key.Name)
            select $"{Path.GetRelativePath(root, file)}({key.Line}): error: there is no text \"{key.Name}\"";
    }

    /// <summary>The keys in calls such as Localization.Get("max") and OpenButton2TextKey("notice", "quit_question").</summary>
    public static IEnumerable<(string Name, int Line)> Keys(string code) =>
        from call in Call().Matches(code)
        from key in call.Groups["key"].Captures
        select (key.Value, code.AsSpan(0, key.Index).Count('\n') + 1);

    [GeneratedRegex("""(?:(?<![\w.])(?:Localization\.)?(?:Get|Format|SafeFormat)\(\s*"(?<key>\w+)"\s*[,)]|TextKey\((?:[^()";]*"(?<key>\w+)")+)""")]
    private static partial Regex Call();
}
