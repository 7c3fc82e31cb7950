using Content.Commands;
using Content.Tables;

namespace Content.Tests;

[Collection(LoadedTables.Name)]
public sealed class TablesCommandTests : IDisposable
{
    private readonly string _root = Directory.CreateTempSubdirectory("tables").FullName;

    private string Output => Path.Combine(_root, "build", "content", "master.pack");

    public void Dispose() => Directory.Delete(_root, recursive: true);

    [Fact]
    public void FaultsLeaveNoTablesUnlessADraftIsAskedFor()
    {
        var texts = Directory.CreateDirectory(TableSource.Folder(_root)).FullName;
        File.WriteAllText(Path.Combine(texts, "a.tsv"), "no head\n");

        Assert.Equal(1, TablesCommand.Build(_root, draft: true));
        Assert.True(File.Exists(Output));
        Assert.Equal(1, TablesCommand.Build(_root, draft: false));
        Assert.False(File.Exists(Output));
    }
}
