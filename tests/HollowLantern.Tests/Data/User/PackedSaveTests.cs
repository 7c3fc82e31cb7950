using Newtonsoft.Json.Linq;

namespace HollowLantern.Tests.Data.User;

/// <summary>
/// Saves as released versions have written them. "1.0.0-whole" has every member that there was, "1.0.0-player" is a player after a year. Whatever a
/// later version does with them, nothing may be lost; so they are never written anew.
/// </summary>
public class PackedSaveTests
{
    private static readonly string _folder = Repository.PathTo("tests", "HollowLantern.Tests", "Data", "User", "Saves");

    public static TheoryData<string> All => [.. Directory.GetFiles(_folder).Select(path => Path.GetFileName(path)!)];

    [Theory]
    [MemberData(nameof(All))]
    public void LoadsWithAllItsValues(string name)
    {
        var text = DataUtil.Read(Path.Combine(_folder, name), UserData.DataOptions)!;
        Assert.Equal(Values(text), Values(J.Encode(J.Decode<UserData>(text))));
    }

    /// <summary>Each version leaves one behind. A new one is written here and belongs into its release.</summary>
    [Fact]
    public void ThisVersionHasOne()
    {
        var path = Path.Combine(_folder, $"{Main.Version.ToString(3)}-whole");
        if (File.Exists(path)) return;
        DataUtil.Write(path, J.Encode(FullSave.Make()), UserData.DataOptions);
        Assert.Fail($"{path} is new: commit it.");
    }

    private static IEnumerable<string> Values(string text) =>
        J.Decode<JObject>(text).Descendants().OfType<JValue>().Select(value => $"{value.Path}: {value}").Order(StringComparer.Ordinal);
}
