using Content.Tables;
using Content.Templates;
using HollowLantern;

namespace Content.Tests.Templates;

/// <summary>What marks ask for is found out by a new save.</summary>
[Collection(LoadedTables.Name)]
public sealed class MarksTests : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("marks").FullName;
    private readonly UserData _before = UserData.Data;

    public void Dispose()
    {
        Directory.Delete(_folder, recursive: true);
        UserData.Data = _before;
    }

    [Fact]
    public void A_visit_that_a_mark_waits_for_must_be_noted_down()
    {
        var tables = TableSource.Read(Repository.Folder).Tables;
        File.WriteAllText(Path.Combine(_folder, "Hall.xml"), "<Group><RedDot types='mission, soulMenu'/><StateSetter id='dot_soul_menu'/></Group>");
        Assert.Contains("dot_soul_enhance", Assert.Single(Marks.Faults(_folder, tables)).Text); // It lies behind the menu.
        File.WriteAllText(Path.Combine(_folder, "Soul.xml"), "<Group with='StateSetter' StateSetter.id='dot_soul_enhance'/>");
        Assert.Empty(Marks.Faults(_folder, tables));
    }
}
