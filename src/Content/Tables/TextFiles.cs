using MasterData;

namespace Content.Tables;

/// <summary>
/// Texts in files of tabs: a key and six languages a line. "\n" is a line break, "\-" a place where a long word may be
/// broken. A key whose second column is "=other_key" stands for another text.
/// </summary>
public static class TextFiles
{
    public static readonly string Head = string.Join('\t', "key", "Ko", "En", "Ja", "ZhTW", "Es", "ZhCN");

    /// <summary>Adds the texts of a folder, in the order of file names, and names the lines that are none.</summary>
    public static List<string> AddTo(MasterTables tables, string folder)
    {
        var faults = new List<string>();
        foreach (var file in Files(folder))
        {
            var number = 0;
            foreach (var line in File.ReadLines(file))
            {
                if (++number == 1 ? line == Head : line == "") continue;
                if (number > 1 && Row(line.Split('\t')) is { } row) tables.Text.Add(row);
                else faults.Add($"{file}({number}): error: {(number == 1 ? "the first line must name the columns" : "a text has a key and six languages")}");
            }
        }
        return faults;
    }

    /// <summary>The keys of all texts, whatever else is wrong with them.</summary>
    public static HashSet<string> Keys(string folder) => [.. Files(folder).SelectMany(file => File.ReadLines(file).Skip(1)).Select(line => line.Split('\t')[0])];

    public static string[] Files(string folder) =>
        Directory.Exists(folder) ? [.. Directory.GetFiles(folder, "*.tsv").Order(StringComparer.Ordinal)] : [];

    private static TextRow? Row(string[] columns) => columns switch
    {
        [var key, ['=', .. var other]] => new() { Id = key, Replaced = other },
        [var key, var ko, var en, var ja, var zhTW, var es, var zhCN] => new()
        {
            Id = key, Ko = Text(ko), En = Text(en), Ja = Text(ja), ZhTW = Text(zhTW), Es = Text(es), ZhCN = Text(zhCN),
        },
        _ => null,
    };

    private static string Text(string cell) => cell.Replace("\\n", "\n").Replace("\\-", "\u200B");
}
