using Content.Commands;
using Content.Tables;
using Engine;
using QuenAsset;

namespace Content.Tests;

[Collection(LoadedTables.Name)]
public sealed class SaveCommandTests : IDisposable
{
    private readonly (TimeProvider, RandomSource) _before = (Surroundings.Time, Surroundings.Random);
    private readonly string _root = Directory.CreateTempSubdirectory("saves").FullName;

    public void Dispose()
    {
        Directory.Delete(_root, recursive: true);
        (Surroundings.Time, Surroundings.Random) = _before;
    }

    /// <summary>The last step of the command fails by itself unless the save comes back as it was.</summary>
    [Theory]
    [InlineData("ModifyGold 1e6 # earned\nwait 1 day\nshow g_m._g", 0)]
    [InlineData("ModifyGold 1e6 too much", 1)]
    [InlineData("wait 3 moons", 1)]
    public void A_script_is_played_and_its_save_comes_back(string script, int result)
    {
        Directory.CreateDirectory(TableSource.Folder(_root));
        var file = Path.Combine(_root, "script");
        File.WriteAllText(file, script);
        Assert.Equal(result, SaveCommand.Run(_root, file));
    }
}
