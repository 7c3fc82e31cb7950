using System.Text.RegularExpressions;

namespace HollowLantern.Tests;

/// <summary>Who may name whom among the folders of the game, so that a feature can be changed without reading the others.</summary>
public partial class HouseTests
{
    /// <summary>What names a feature's class from outside, from before there was this rule. Only lines may go.</summary>
    private static readonly string[] KnownTies =
    [
        "Balance/Status/UpgradeStatus.Temporary.cs names ChallengeDiveGame",
        "Online/MainManager.Mail.cs names MailboxPanel",
    ];

    /// <summary>Features that name each other, from before there was this rule. Only lines may go.</summary>
    private static readonly string[] KnownPairs = [];

    /// <summary>A feature is a folder in Features; whoever opens a screen isn't tied to it.</summary>
    [Fact]
    public void Features_stand_on_the_house_and_not_on_each_other()
    {
        var root = Repository.PathTo("src", "HollowLantern");
        var files = Directory.EnumerateFiles(root, "*.cs", SearchOption.AllDirectories).Select(path => Path.GetRelativePath(root, path).Replace('\\', '/'))
            .Where(path => !path.StartsWith("obj/") && !path.StartsWith("bin/"))
            .Select(path => (Path: path, Feature: FeatureOf(path), Code: Aside().Replace(File.ReadAllText(Path.Combine(root, path)), ""))).ToArray();

        // A class that several folders add to, as UserData, belongs to none of them.
        var owners = files.SelectMany(file => Declaration().Matches(file.Code), (file, found) => (Name: found.Groups["name"].Value, file.Feature))
            .GroupBy(found => found.Name).Where(found => found.All(one => one.Feature is not null && one.Feature == found.First().Feature))
            .ToDictionary(found => found.Key, found => found.First().Feature!);
        var ties = files.SelectMany(file => Names().Matches(Doors().Replace(file.Code, "")).Select(name => name.Value).Except(Members().Matches(file.Code).Select(member => member.Value)), (file, name) => (file.Path, file.Feature, Name: name))
            .Where(tie => owners.TryGetValue(tie.Name, out var owner) && owner != tie.Feature).ToArray();

        Compare(KnownTies, ties.Where(tie => tie.Feature is null && !tie.Path.StartsWith("Start/") && !tie.Path.StartsWith("Developer/")).Select(tie => $"{tie.Path} names {tie.Name}"),
            "Only Features, Start and Developer may name a feature's class. Open its screen, or move what both need down to UI, Data or Balance");
        var between = ties.Where(tie => tie.Feature is not null).ToLookup(tie => (From: tie.Feature!, To: owners[tie.Name]), tie => $"{tie.Path} names {tie.Name}");
        Compare(KnownPairs, between.Where(tie => string.CompareOrdinal(tie.Key.From, tie.Key.To) < 0 && between.Contains((tie.Key.To, tie.Key.From))).Select(tie => $"{tie.Key.From} and {tie.Key.To}"),
            "Two features mustn't name each other. Move what both need down to UI, Data or Balance, or let the one open the other's screen",
            pair => string.Join("; ", between.Where(tie => pair == $"{tie.Key.From} and {tie.Key.To}" || pair == $"{tie.Key.To} and {tie.Key.From}").SelectMany(tie => tie).Distinct()));
    }

    private static void Compare(string[] known, IEnumerable<string> found, string rule, Func<string, string>? details = null)
    {
        var all = found.Distinct().Order(StringComparer.Ordinal).ToArray();
        var added = all.Except(known).Select(one => details is null ? one : $"{one}: {details(one)}").ToArray();
        Assert.True(added.Length == 0, $"{rule}:\n{string.Join('\n', added)}");
        var gone = known.Except(all).ToArray();
        Assert.True(gone.Length == 0, $"Well done, these are no more. Take them off the list in HouseTests:\n{string.Join('\n', gone)}");
    }

    private static string? FeatureOf(string path) => path.Split('/') is ["Features", var feature, _, ..] ? feature : null;

    /// <summary>Comments and texts.</summary>
    [GeneratedRegex("""//[^\n]*|"(?:\\.|[^"\\\n])*"|/\*.*?\*/""", RegexOptions.Singleline)]
    private static partial Regex Aside();

    [GeneratedRegex(@"^(?:\w+ )*(?:class|struct|record|interface|enum) (?<name>[A-Z]\w*)", RegexOptions.Multiline)]
    private static partial Regex Declaration();

    /// <summary>OpenUI&lt;UIForge&gt;, UIReward.Open(…)</summary>
    [GeneratedRegex(@"\w*UI\w*<\w+>|\b\w+\.Open\w*\(")]
    private static partial Regex Doors();

    /// <summary>Not what is a member of something else.</summary>
    [GeneratedRegex(@"(?<![.\w])[A-Z]\w*")]
    private static partial Regex Names();

    /// <summary>A property may be called like a class: `IReadOnlyGameData MainGame`.</summary>
    [GeneratedRegex(@"(?<=^\s+(?:(?:public|internal|protected|private|readonly) )+[\w<>?.]+ )[A-Z]\w*(?=;| =| \{)", RegexOptions.Multiline)]
    private static partial Regex Members();
}
