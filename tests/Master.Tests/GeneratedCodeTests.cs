using MasterData.Generator;

namespace MasterData.Tests;

public class GeneratedCodeTests
{
    private static readonly string Folder = MasterFolder();

    [Fact]
    public void IsWhatTheSchemaSays()
    {
        var expected = GeneratedFiles.Of(SchemaReader.Read(Path.Combine(Folder, "Schema")));
        var files = Directory.GetFiles(Path.Combine(Folder, "Generated")).ToDictionary(file => Path.GetFileName(file), File.ReadAllText);

        var stale = expected.Keys.Union(files.Keys).Where(name => expected.GetValueOrDefault(name) != files.GetValueOrDefault(name));
        Assert.True(!stale.Any(), $"Run dotnet run --project src/Master.Generator for {string.Join(", ", stale)}");
    }

    private static string MasterFolder()
    {
        var at = AppContext.BaseDirectory;
        while (!File.Exists(Path.Combine(at, "HollowLantern.slnx"))) at = Path.GetDirectoryName(at)!;
        return Path.Combine(at, "src", "Master");
    }
}
