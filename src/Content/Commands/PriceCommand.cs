/*
 * Prints what the ladders in LadderList work out for their levels. Run loads the tables into M
 * before it touches a ladder, then prints either the end of each ladder or, through Print, the
 * ladders that answer to a name. Print gets a function that chooses the levels, turns them into
 * text with Cells and lines them up with Aligned.
 */
using System.Globalization;
using Content.Tables;
using Content.Tables.Ladders;
using MasterData;
using QuenAsset;

namespace Content.Commands;

/// <summary>
/// "price ROW [FROM TO]": what the levels of a row cost and give, as the game works it out. ROW is a key, a table or both:
/// 5002, rank, weapon.5002. "price" alone shows where each ladder ends.
/// </summary>
public static class PriceCommand
{
    /// <summary>
    /// The number of levels that Spread is asked for when no range is given.
    /// </summary>
    private const int Lines = 20;

    public static int Run(string root, string[] args)
    {
        M.Load(TableSource.Read(root).Tables.ToBytes());
        switch (args)
        {
            case []:
                foreach (var ladder in LadderList.All) Console.WriteLine(End(ladder));
                return 0;
            case [var row]:
                return Print(row, ladder => LadderList.Spread(ladder.First, ladder.Last, Lines));
            case [var row, var from, var to] when int.TryParse(from, out var first) && int.TryParse(to, out var last):
                // The range is cut to what each ladder has: on a ladder from 1 to 50, "0 3" gives
                // 1 to 3 and "45 90" gives 45 to 50. A range wholly outside prints the header
                // alone. TakeWhile ends the otherwise huge count at the first level above the
                // limit.
                return Print(row, ladder => Enumerable.Range(0, int.MaxValue).Select(i => Math.Max(first, ladder.First) + i).TakeWhile(level => level <= Math.Min(last, ladder.Last)));
            default:
                return Fail("Say: price ROW, or: price ROW FROM TO");
        }
    }

    /// <summary>
    /// The levels come as a function because one name can match several ladders, each with its own
    /// first and last level.
    /// </summary>
    private static int Print(string row, Func<Ladder, IEnumerable<int>> levels)
    {
        var ladders = LadderList.All.Where(ladder => ladder.IsCalled(row)).ToList();
        foreach (var ladder in ladders)
        {
            Console.WriteLine(ladder.Name);
            foreach (var line in Aligned([["Level", .. ladder.Columns.Select(column => column.Name)], .. levels(ladder).Select(level => Cells(ladder, level))])) Console.WriteLine(line);
        }
        return ladders.Count > 0 ? 0 : Fail($"Nothing called {row} has levels.");
    }

    /// <summary>
    /// A column without this level gives an empty cell, so that each line has as many cells as the
    /// header, which Aligned relies on.
    /// </summary>
    private static string[] Cells(Ladder ladder, int level) => [$"{level}", .. ladder.Columns.Select(column => column.Has(level) ? Text(column.At(level)) : "")];

    private static IEnumerable<string> Aligned(List<string[]> lines)
    {
        var widths = lines[0].Select((_, i) => lines.Max(line => line[i].Length)).ToArray();
        return lines.Select(line => "  " + string.Join("  ", line.Select((cell, i) => cell.PadLeft(widths[i]))));
    }

    /// <summary>
    /// Columns whose last level lies before their first are empty and left out, so At is asked only
    /// for a level within the column's bounds.
    /// </summary>
    private static string End(Ladder ladder) =>
        $"{ladder.Name}: " + string.Join(", ", ladder.Columns.Where(column => column.Last >= column.First).Select(column => $"{column.Name} {Text(column.At(column.Last))} at {column.Last}"));

    /// <summary>
    /// Values with a Magnitude above 0 are written in scientific notation, the others as plain
    /// numbers with up to four decimals: 1.23456 becomes 1.2346.
    /// </summary>
    private static string Text(LargeNumber value) =>
        value.Magnitude <= 0 ? value.ToDouble().ToString("0.####", CultureInfo.InvariantCulture) : value.ToText(NumberNotation.Scientific);

    private static int Fail(string text)
    {
        Console.Error.WriteLine(text);
        return 1;
    }
}
