using System.Security.Cryptography;
using System.Text;

namespace HollowLantern;

/// <summary>
/// Which of two saves has all that is in the other. A save that is loaded and played counts on a line of its own what it
/// writes: the same files may be played on elsewhere, or again when an old copy of them was put back. It knows the lines that
/// led to it, so the other one has led to it only if it knows where that was written last.
/// </summary>
public partial class UserData
{
    private const string LinePreference = "line";

    /// <summary>
    /// How many lines are remembered: of each machine, and of all. Who comes back with an older save is asked, so it must be enough
    /// for a backup of some weeks ago.
    /// </summary>
    private const int KeptOfMachine = 60, KeptOfAll = 200;

    /// <summary>The line that this save was loaded from. None until it is written.</summary>
    private (string Line, int Count)? _origin;

    /// <summary>Saves from before each had its line are told apart as they always were.</summary>
    public bool HasAllOf(UserData other)
    {
        if (!string.IsNullOrEmpty(other._line)) return CountOn(other._line) >= other._lineCount;
        return other._writes.Count > 0
            ? other._writes.All(line => CountOn(line.Key) >= line.Value)
            : _cloudSequence >= other._cloudSequence && _localSavedTimestamp >= other._localSavedTimestamp;
    }

    private int CountOn(string line) => Math.Max(_writes.GetValueOrDefault(line), line == _line ? _lineCount : 0);

    /// <summary>This save was preferred to the other one, which is to be asked for nowhere again.</summary>
    internal void Join(UserData other)
    {
        foreach (var (line, count) in other._writes) Know(line, count);
        Know(other._line, other._lineCount);
        _lineCount = Math.Max(_lineCount, other._lineCount);
        _cloudSequence = Math.Max(_cloudSequence, other._cloudSequence);
    }

    private void Know(string? line, int count)
    {
        if (!string.IsNullOrEmpty(line)) _writes[line] = Math.Max(_writes.GetValueOrDefault(line), count);
    }

    /// <summary>Tools play on no line.</summary>
    private static void CountWrite()
    {
        if (Surroundings.Scene is null) return;
        if (Data._origin is null) Data.Branch();
        Data._lineCount++;
    }

    /// <summary>Goes on where no other save is. One that is set aside does so too: whoever brings it back is asked again.</summary>
    private void Branch()
    {
        _origin = (_line ?? "", _lineCount);
        if (_writes.ContainsKey(_origin.Value.Line)) Know(_line, _lineCount);
        _line = $"{Machine}.{RandomNumberGenerator.GetHexString(6, lowercase: true)}";
        _lineCount++;
    }

    /// <summary>The save is about to go up, so others will know its line. What never did needn't be remembered, however long a player is without the service.</summary>
    /// <param name="there">The line of the save that may stay there if this one doesn't arrive.</param>
    private void ShareLine(string? there)
    {
        if (_origin is null) Branch(); // The title has loaded it while the upload waited.
        Know(_origin!.Value.Line, _origin.Value.Count);
        Know(_line, _lineCount);
        var known = _writes.Where(line => line.Key.Contains('.') && line.Key != there).GroupBy(static line => line.Key.Split('.')[0])
            .SelectMany(static machine => machine.OrderByDescending(static line => line.Value).Select(static (line, age) => (line.Key, line.Value, Age: age)));
        // The last lines of each machine come first, or one that rests for months would be forgotten.
        foreach (var (line, _, _) in known.OrderBy(static line => line.Age).ThenByDescending(static line => line.Value)
            .Where(static (line, place) => line.Age >= KeptOfMachine || place >= KeptOfAll).ToList())
            _writes.Remove(line);
    }

    /// <summary>
    /// The name of this machine among the player's. A folder that was copied to another one gets a name of its own there, and a
    /// notebook that is called otherwise at home than at work has two.
    /// </summary>
    internal static string Machine
    {
        get
        {
            var seed = DataUtil.LoadPlayerPrefabsData(LinePreference);
            if (seed.Length == 0) DataUtil.SavePlayerPrefabsData(LinePreference, seed = RandomNumberGenerator.GetHexString(12, lowercase: true));
            return Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes($"{seed} {Environment.MachineName} {DataUtil.DataPath}")))[..12];
        }
    }
}
