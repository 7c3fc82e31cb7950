/*
 * Turns rows into aligned text by reading their public fields through reflection, with blank text
 * for null, zero, false and empty values.
 */
using System.Collections;
using System.Globalization;
using MasterData;

namespace Content.Tables;

/// <summary>Rows as people read them.</summary>
public static class RowText
{
    /// <summary>Every field that says something, one a line.</summary>
    public static IEnumerable<string> Lines(IRow row)
    {
        var fields = Fields(row).Where(field => field.Text != "").ToList();
        // DefaultIfEmpty gives a width of 0 when no field has text, where Max alone would throw.
        var width = fields.Select(field => field.Name.Length).DefaultIfEmpty().Max();
        return fields.Select(field => $"  {field.Name.PadRight(width)}  {field.Text}");
    }

    /// <summary>All rows below each other, in the columns that any of them fills.</summary>
    public static IEnumerable<string> Columns(IReadOnlyList<IRow> rows)
    {
        // Needs at least one row, since the first gives the headings, and rows of one type, since
        // cells are matched by position.
        var lines = rows.Select(row => Fields(row).ToList()).ToList();
        var used = Enumerable.Range(0, lines[0].Count).Where(i => lines.Any(line => line[i].Text != "")).ToList();
        // Follows the order of used, so widths are looked up by column and not by field index.
        var widths = used.ConvertAll(i => lines.Max(line => Math.Max(line[i].Text.Length, line[i].Name.Length)));
        string Line(Func<int, string> cell) => string.Join("  ", used.Select((i, column) => cell(i).PadRight(widths[column]))).TrimEnd();
        return lines.Select(line => Line(i => line[i].Text)).Prepend(Line(i => lines[0][i].Name));
    }

    private static IEnumerable<(string Name, string Text)> Fields(IRow row) =>
        row.GetType().GetFields().Select(field => (field.Name, Text(field.GetValue(row))));

    /// <summary>
    /// Strings come before IEnumerable, or they would be split into characters; escaped line breaks
    /// keep a row on one line.
    /// </summary>
    private static string Text(object? value) => value switch
    {
        null or 0 or 0L or 0f or 0.0 or false => "",
        Enum none when Convert.ToInt32(none) == 0 => "",
        string text => text.Replace("\n", "\\n"),
        IEnumerable items => string.Join(", ", items.Cast<object>().Select(item => Convert.ToString(item, CultureInfo.InvariantCulture))),
        _ => Convert.ToString(value, CultureInfo.InvariantCulture)!,
    };
}
