/*
 * Holds the generated master data code to the schema it comes from. One test generates the files
 * in memory and compares them with those in the Generated folder, so a schema change without a new
 * generator run fails. The other counts tables and fields by kind; a schema change that is meant
 * needs new numbers there.
 */
using MasterData.Generator;

namespace MasterData.Tests;

public class GeneratedCodeTests
{
    private static readonly string Folder = Repository.PathTo("src", "Master");

    [Fact]
    public void IsWhatTheSchemaSays()
    {
        var expected = GeneratedFiles.Of(SchemaReader.Read(Path.Combine(Folder, "Schema")));
        var files = Directory.GetFiles(Path.Combine(Folder, "Generated")).ToDictionary(file => Path.GetFileName(file), File.ReadAllText);

        // The union of names also finds a file that stands on one side alone, as its missing text
        // is null.
        var stale = expected.Keys.Union(files.Keys).Where(name => expected.GetValueOrDefault(name) != files.GetValueOrDefault(name));
        Assert.True(!stale.Any(), $"Run dotnet run --project src/Master.Generator for {string.Join(", ", stale)}");
    }

    /// <summary>A field that is lost, added in the middle or of another type breaks every buffer: counting notices.</summary>
    [Fact]
    public void HasAllFields()
    {
        var schema = SchemaReader.Read(Path.Combine(Folder, "Schema"));
        var fields = schema.Tables.SelectMany(table => table.Fields).ToList();
        // The first arm that fits wins: a list of int counts as a list, not as an int.
        var counts = fields.GroupBy(field => field switch
        {
            { IsList: true } => "list",
            { Type.IsEnumeration: true } => "enumeration",
            _ => field.Type.CSharp,
        }).ToDictionary(group => group.Key, group => group.Count());

        Assert.Equal((67, 59, 46), (schema.Tables.Count(table => !table.IsSetting), schema.Tables.Count(table => table.HasKey), schema.Tables.Count(table => table.IsSetting)));
        Assert.Equal(30, schema.Enumerations.Count);
        Assert.Equal((423, 11, 9, 267, 27), (counts["int"], counts["long"], counts["float"], counts["double"], counts["bool"]));
        Assert.Equal((142, 106, 98), (counts["string"], counts["enumeration"], counts["list"]));
    }
}
