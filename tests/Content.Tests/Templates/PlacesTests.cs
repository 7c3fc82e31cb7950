using Content.Tables;
using Content.Templates;

namespace Content.Tests.Templates;

public sealed class PlacesTests
{
    [Fact]
    public void What_a_table_lists_needs_its_place_on_the_screen()
    {
        var tables = TableSource.Read(Repository.Folder).Tables;
        var folder = Repository.PathTo("content", "templates");
        Assert.Empty(Places.Faults(folder, tables));
        tables.Forge[^1].SlotCount++;
        Assert.Contains("ForgeBench", Assert.Single(Places.Faults(folder, tables)).Text);
    }
}
