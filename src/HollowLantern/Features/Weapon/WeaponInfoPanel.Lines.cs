using System.Globalization;

namespace HollowLantern;

// The small language in which the master data tells what a bullet can do: "i/a/c/t:bt_egg_time".
public sealed partial class WeaponInfoPanel
{
    /// <param name="Icon">The bullet's own sign, on the line that begins it.</param>
    public readonly record struct InfoData(string? Icon, StatusType Status, string? Text);

    private readonly List<InfoData> _infoDataList = [];

    /// <summary>A parameter as it is written. One that doesn't exist is seen by its name.</summary>
    /// <param name="includeSpecial1PostFix">That of a weapon with a star.</param>
    public static string GetParameterValue(string key, bool includeSpecial1PostFix) =>
        ParameterTable.Get(key = Named(key, includeSpecial1PostFix), out var value) ? value.Value ?? "" : key;

    /// <summary>The same, as large numbers are written.</summary>
    public static string GetParameterLargeNumber(string key, bool includeSpecial1PostFix) =>
        ParameterTable.Get(key = Named(key, includeSpecial1PostFix), out var value) ? C.ParseLargeNumberWithCache(value.Value).Display(1, false) : key;

    private static string Named(string key, bool includeSpecial1PostFix) => key.Trim() + (includeSpecial1PostFix ? "_l" : "");

    private List<InfoData> Read(string? text, string prefix, int number, int grade)
    {
        _infoDataList.Clear();
        foreach (var entry in (text ?? "").Split('/', StringSplitOptions.RemoveEmptyEntries))
        {
            var parts = entry.Split(':');
            var (key, value) = (parts[0].Trim(), parts.Length > 1 ? parts[1] : null);
            // "!" is told of a weapon without a star, "$" of one with it, and "#" has other numbers then.
            if (key.Contains('!') && grade > 0 || key.Contains('$') && grade < 1) continue;
            var isSpecial = key.Contains('#') && grade > 0;
            key = key.Replace("!", "").Replace("$", "").Replace("#", "").Trim();
            if (key == "n") prefix = value ?? prefix;
            else if (LineOf(key, value, prefix, number, isSpecial) is { } line) _infoDataList.Add(line);
        }
        // Lines of equal status keep their order.
        var sorted = _infoDataList.OrderBy(static line => (int)line.Status).ToList();
        _infoDataList.Clear();
        _infoDataList.AddRange(sorted);
        return _infoDataList;
    }

    private InfoData? LineOf(string key, string? value, string prefix, int number, bool isSpecial)
    {
        return key switch
        {
            "i" => new(value is null ? "st_we" : value.Trim(), StatusType.None, $"{number}  "),
            "c" => new(null, StatusType.Count, Parameter("_cnt")),
            "a" => new(null, StatusType.Atk, GetParameterLargeNumber(value ?? prefix + "_atk", isSpecial)),
            "at" => new(null, StatusType.AtkPerTick, PerSecond(value, isSpecial)),
            "t" => new(null, StatusType.LifeTime, Localization.SafeFormat("seconds", Parameter("_time"))),
            "w" => new(null, StatusType.WallBounce, null),
            "b" => new(null, StatusType.Bounce, Parameter("_b")),
            "p" => new(null, StatusType.Period, Parameter("_period")),
            _ => null,
        };

        string Parameter(string suffix) => GetParameterValue(value ?? prefix + suffix, isSpecial);
    }

    /// <summary>Takes the place of the plain damage.</summary>
    private string PerSecond(string? value, bool isSpecial)
    {
        var atk = _infoDataList.Find(static line => line.Status == StatusType.Atk).Text;
        _infoDataList.RemoveAll(static line => line.Status == StatusType.Atk);
        return Localization.SafeFormat("per_second_c", atk, value is null ? 0.5f.ToString(CultureInfo.InvariantCulture) : GetParameterValue(value, isSpecial));
    }
}
