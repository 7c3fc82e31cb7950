using Content.Tables;
using Content.Tables.Rules;

namespace Content.Commands;

/// <summary>"texts": lists every key that code, enumerations or tables ask for and that has no text. The build refuses them, too.</summary>
public static class TextsCommand
{
    public static int Run(string root)
    {
        var tables = TableSource.Read(root).Tables;
        string[] missing = [.. Texts.Missing(tables).Select(need => $"{need.Key}, for {need.For}"), .. CodeTexts.Missing(root, tables)];
        foreach (var line in missing) Console.WriteLine(line);
        Console.WriteLine(missing.Length == 0 ? "Every key has a text." : $"{missing.Length} keys have no text.");
        return missing.Length == 0 ? 0 : 1;
    }
}
