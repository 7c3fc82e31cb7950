using Content.Tables;
using MasterData;

namespace Content.Tests;

public sealed class TextFileTests : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("texts").FullName;

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    [Fact]
    public void ReadsTextsAndNamesWrongLines()
    {
        File.WriteAllText(Path.Combine(_folder, "a.tsv"), $"{TextFiles.Head}\ngold\t금\tGold\\nx\\-y\t金\t金\tOro\t金\ncoin\t=gold\nlost\tone\n");
        File.WriteAllText(Path.Combine(_folder, "b.tsv"), "gold\n");
        var tables = new MasterTables();

        var faults = TextFiles.AddTo(tables, _folder);

        Assert.Equal([("gold", "Gold\nx\u200By", null), ("coin", null, "gold")], tables.Text.Select(row => (row.Id!, row.En, row.Replaced)));
        Assert.Equal(2, faults.Count);
        Assert.StartsWith(Path.Combine(_folder, "a.tsv") + "(4): error:", faults[0]);
        Assert.StartsWith(Path.Combine(_folder, "b.tsv") + "(1): error:", faults[1]);
    }
}
