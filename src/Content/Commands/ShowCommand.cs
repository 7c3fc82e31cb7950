/*
 * Prints authored tables as TableSource reads them. Show and Dump only supply the printing; With
 * reads the tables, finds the one that is named, whatever its capitals, and passes on the exit
 * code of the printing.
 */
using Content.Tables;
using MasterData;

namespace Content.Commands;

/// <summary>"show TABLE [KEY]": prints a setting, or the rows with a key. "dump TABLE": prints a table in columns.</summary>
public static class ShowCommand
{
    public static int Show(string root, string name, string? key) => With(root, name, table =>
    {
        // Without a key all rows stay, which is how a setting gets printed. Keys are compared as
        // text without regard to capitals, and several rows may match.
        var rows = table.Rows.Where(row => key is null || string.Equals(row.Key?.ToString(), key, StringComparison.OrdinalIgnoreCase)).ToList();
        foreach (var row in rows)
        {
            Console.WriteLine($"{table.Name} {row.Key}".TrimEnd());
            foreach (var line in RowText.Lines(row)) Console.WriteLine(line);
        }
        // An empty table fails here too; without a key the message shrinks to "has no row."
        return rows.Count > 0 ? 0 : Fail($"{table.Name} has no row {key}".TrimEnd() + ".");
    });

    public static int Dump(string root, string name) => With(root, name, table =>
    {
        if (table.Rows.Count == 0) return Fail($"{table.Name} has no rows.");
        foreach (var line in RowText.Columns(table.Rows)) Console.WriteLine(line);
        return 0;
    });

    /// <summary>
    /// Reads all tables anew on each call. An unknown name is answered with the names that exist,
    /// and print isn't called.
    /// </summary>
    private static int With(string root, string name, Func<AuthoredTable, int> print)
    {
        var tables = TableSource.Read(root).Tables.All.ToList();
        var table = tables.Find(table => string.Equals(table.Name, name, StringComparison.OrdinalIgnoreCase));
        return table.Name is not null ? print(table) : Fail($"There is no table {name}, only {string.Join(", ", tables.Select(table => table.Name))}.");
    }

    private static int Fail(string text)
    {
        Console.Error.WriteLine(text);
        return 1;
    }
}
