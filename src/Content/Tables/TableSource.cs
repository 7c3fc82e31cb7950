using Balance;
using MasterData;

namespace Content.Tables;

/// <summary>The tables as the content folder has them: balance in code, texts in files.</summary>
public static class TableSource
{
    public static (MasterTables Tables, List<string> Faults) Read(string root)
    {
        var tables = BalanceList.Make();
        var faults = TextFiles.AddTo(tables, Folder(root));
        return (tables, faults);
    }

    public static string Folder(string root) => Path.Combine(root, "content", "texts");
}
