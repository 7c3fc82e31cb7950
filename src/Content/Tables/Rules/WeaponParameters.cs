/*
 * Reads the parameter keys out of a weapon's InfoData, where lines are split by '/' and a key from
 * its value by ':'.
 */
using MasterData;

namespace Content.Tables.Rules;

/// <summary>The named values that a weapon's description shows.</summary>
public static class WeaponParameters
{
    private static readonly Dictionary<string, string> _suffixes = new() { ["a"] = "_atk", ["c"] = "_cnt", ["b"] = "_b", ["t"] = "_time", ["p"] = "_period" };

    public static IEnumerable<string> Of(WeaponRow weapon)
    {
        foreach (var box in weapon.InfoData)
        {
            // The name loses its first three characters, "wp_". An "n" line replaces this start
            // for the lines after it in the same box.
            var start = "bt_" + weapon.Name?[3..];
            foreach (var line in box.Split('/', StringSplitOptions.RemoveEmptyEntries))
            {
                var parts = line.Split(':', StringSplitOptions.TrimEntries);
                var (key, given) = (parts[0].Trim('!', '$', '#'), parts.Length > 1 ? parts[1] : null);
                if (key == "n") start = given ?? start;
                if (key == "at" && given is not null) yield return given;
                if (!_suffixes.TryGetValue(key, out var suffix)) continue;
                // For "wp_fire", the box "a/#c" gives "bt_fire_atk", "bt_fire_cnt" and
                // "bt_fire_cnt_l".
                yield return given ?? start + suffix;
                if (parts[0].Contains('#') && given is null) yield return start + suffix + "_l";
            }
        }
    }
}
