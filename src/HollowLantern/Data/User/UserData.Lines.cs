using System.Security.Cryptography;

namespace HollowLantern;

/// <summary>
/// Which of two saves has all that is in the other. Each machine plays on a line of its own and counts there what it writes. A
/// save knows all lines that led to it, so the one that is ahead on none has nothing to lose.
/// </summary>
public partial class UserData
{
    private const string LinePreference = "line";

    /// <summary>Saves from before there were lines are told apart as they always were.</summary>
    internal bool HasAllOf(UserData other) => other._writes.Count > 0
        ? other._writes.All(line => _writes.GetValueOrDefault(line.Key) >= line.Value)
        : _cloudSequence >= other._cloudSequence && _localSavedTimestamp >= other._localSavedTimestamp;

    /// <summary>This save was preferred to the other one, which is to be asked for nowhere again.</summary>
    internal void Join(UserData other)
    {
        foreach (var (line, count) in other._writes) _writes[line] = Math.Max(_writes.GetValueOrDefault(line), count);
        _cloudSequence = Math.Max(_cloudSequence, other._cloudSequence);
    }

    /// <summary>Tools play on no line.</summary>
    private static void CountWrite()
    {
        if (Surroundings.Scene is null) return;
        var line = Line;
        Data._writes[line] = Data._writes.GetValueOrDefault(line) + 1;
    }

    /// <summary>For a save that is set aside: no other has it, so whoever brings it back is asked again.</summary>
    private void Branch() => _writes[NewLine()] = 1;

    private static string NewLine() => RandomNumberGenerator.GetHexString(12, lowercase: true);

    /// <summary>That of this machine. A folder that was copied to another place goes on with a line of its own.</summary>
    internal static string Line
    {
        get
        {
            var place = $"{Environment.MachineName} {DataUtil.DataPath}";
            if (DataUtil.LoadPlayerPrefabsData(LinePreference).Split(' ', 2) is [var known, var its] && its == place) return known;
            var line = NewLine();
            DataUtil.SavePlayerPrefabsData(LinePreference, $"{line} {place}");
            return line;
        }
    }
}
