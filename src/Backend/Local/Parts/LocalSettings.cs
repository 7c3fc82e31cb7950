using Newtonsoft.Json;

namespace Backend.Local;

internal sealed class LocalSettings(ServiceOptions options, Lazy<ServiceContent> content, CallLine line, ServiceTester tester) : IRemoteSettings
{
    /// <summary>Whoever leaves the game running has the calendar for so long.</summary>
    private const int WeeksAhead = 20;

    /// <summary>The game reads the settings of this platform.</summary>
    private const string Prefix = "a__";

    private static readonly DateTime FirstFriday = new(2026, 1, 2);
    private string? _environment;

    public event Action<SettingsAnswer>? Completed;

    public void SetEnvironment(string id) => _environment = id;

    public Task Fetch()
    {
        if (tester.IsClosed) return line.Call(static () => true, isOwn: true);
        var (environment, tried) = (_environment, tester.Settings.ToArray());
        return line.Call(() => Make(environment, tried), onAnswer: answer => Completed?.Invoke(answer));
    }

    private SettingsAnswer Make(string? environment, KeyValuePair<string, string>[] tried)
    {
        var version = options.Version.ToString();
        var settings = new Dictionary<string, string>(content.Value.Settings)
        {
            ["v"] = version,
            ["service"] = JsonConvert.SerializeObject(new { Versions = new[] { new { Version = version, Status = 0 } } }),
            ["e_b"] = options.Pack(JsonConvert.SerializeObject(new { Elements = Weekends() })),
        };
        foreach (var (name, value) in tried) settings[name] = value;
        return new(environment, settings.ToDictionary(setting => Prefix + setting.Key, setting => setting.Value));
    }

    /// <summary>From the weekend that runs, or the next one. Which buff has its turn doesn't hang on when somebody asks.</summary>
    private IEnumerable<object> Weekends()
    {
        var buffs = content.Value.WeekendBuffs;
        if (buffs.Count == 0) yield break;
        // The last day that counts for it is Sunday.
        var friday = options.Time.GetLocalNow().Date.AddDays(-2);
        while (friday.DayOfWeek != DayOfWeek.Friday) friday = friday.AddDays(1);
        for (var week = 0; week < WeeksAhead; week++, friday = friday.AddDays(7))
        {
            var turn = (int)(friday - FirstFriday).TotalDays / 7 % buffs.Count;
            yield return new { Start = options.MidnightOf(friday), End = options.MidnightOf(friday.AddDays(3)) - TimeSpan.TicksPerSecond, Id = buffs[(turn + buffs.Count) % buffs.Count] };
        }
    }
}
