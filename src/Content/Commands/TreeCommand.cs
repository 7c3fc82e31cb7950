using System.Text;
using Content.Sheets;
using QuenAsset;

namespace Content.Commands;

/// <summary>"tree truth|tech|revelation SHEET": turns a tree that was drawn in a spreadsheet into the rows of its table, beside the sheet.</summary>
public static class TreeCommand
{
    public static int Run(string tree, string sheet) => tree switch
    {
        "truth" => Import(sheet, ',', hasLinks: true, TreeRows.OfTruthTree),
        "tech" => Import(sheet, ',', hasLinks: true, TreeRows.OfDimensionTech),
        "revelation" => Import(sheet, '\t', hasLinks: false, TreeRows.OfRevelation),
        _ => Fail($"There is no tree \"{tree}\": say truth, tech or revelation."),
    };

    private static int Import(string sheet, char delimiter, bool hasLinks, Func<SheetNode, string> write)
    {
        Console.WriteLine(sheet);
        if (CSVUtil.ReadFromFile(sheet, Encoding.UTF8, delimiter) is not { Count: > 0 } cells) return Fail("There is no sheet, or nothing in it.");
        Console.WriteLine($"{cells[0].Count}x{cells.Count}");
        var rows = TreeSheet.Read(cells, hasLinks).Select(write).ToArray();
        File.WriteAllText(Path.ChangeExtension(sheet, null) + "_result.csv", string.Join('\n', rows), new UTF8Encoding(false));
        return 0;
    }

    private static int Fail(string message)
    {
        Console.Error.WriteLine(message);
        return 1;
    }
}
