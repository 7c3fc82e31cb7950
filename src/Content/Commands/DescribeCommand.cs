using System.Collections;
using System.Globalization;
using Content.Tables;
using HollowLantern;
using MasterData;

namespace Content.Commands;

/// <summary>"describe TABLE KEY [LEVEL]": what players read of a row, in every language.</summary>
public static class DescribeCommand
{
    public static int Run(string root, string[] args)
    {
        if (args is not [var name, var key, .. var rest]) return Fail("Say what to describe: describe Upgrade 3001, describe Card 6001 12");
        var level = rest is [var word] && int.TryParse(word, CultureInfo.InvariantCulture, out var number) ? number : 1;
        var tables = TableSource.Read(root).Tables;
        var table = tables.All.FirstOrDefault(table => string.Equals(table.Name, name, StringComparison.OrdinalIgnoreCase));
        if (table.Name is null) return Fail($"There is no table {name}, only {string.Join(", ", tables.All.Select(table => table.Name))}.");

        M.Load(tables.ToBytes());
        var rows = (NamedValues.Read(M.Data, table.Name + "List") as IEnumerable)?.Cast<object>() ?? [];
        var found = rows.Zip(table.Rows).Where(row => string.Equals(row.Second.Key?.ToString(), key, StringComparison.OrdinalIgnoreCase)).Select(row => row.First).ToList();
        if (found.Count == 0) return Fail($"{table.Name} has no row {key}.");
        foreach (var language in Enum.GetValues<LanguageType>().Where(language => language != LanguageType.None))
        {
            Localization.SetLanguage(language);
            Console.WriteLine(language);
            foreach (var row in found)
            {
                if (Descriptions.NameOf(row) is { } title) Console.WriteLine("  " + title);
                foreach (var line in Descriptions.Of(row, level).SelectMany(text => text.Split('\n'))) Console.WriteLine("    " + line);
            }
        }
        return 0;
    }

    private static int Fail(string text)
    {
        Console.Error.WriteLine(text);
        return 1;
    }
}
