/*
 * Puts the remote settings together in layers, where a later one wins: the content's own, then
 * version and packed calendars, then the tester's values. Fetch gathers what may change before the
 * call begins, Make builds the answer as the call's work, and Completed hands it to the game.
 */
using Newtonsoft.Json;

namespace Backend.Local;

internal sealed class LocalSettings(ServiceOptions options, KeptContent content, CallLine line, ServiceTester tester) : IRemoteSettings
{
    /// <summary>The game reads the settings of this platform.</summary>
    private const string Prefix = "a__";

    private string? _environment;

    public event Action<SettingsAnswer>? Completed;

    public void SetEnvironment(string id) => _environment = id;

    public Task Fetch()
    {
        // While the tester has the service closed, the call brings no settings and Completed isn't
        // raised.
        if (tester.IsClosed) return line.Call(static () => true, isOwn: true);
        // Copied now, so that changes made while the call waits don't reach Make.
        var (environment, tried) = (_environment, tester.Settings.ToArray());
        return line.Call(() => Make(environment, tried), onAnswer: answer => Completed?.Invoke(answer));
    }

    private SettingsAnswer Make(string? environment, KeyValuePair<string, string>[] tried)
    {
        var calendar = new Calendar(options, content.Value);
        var version = options.Version.ToString();
        var settings = new Dictionary<string, string>(content.Value.Settings)
        {
            ["v"] = version,
            ["service"] = JsonConvert.SerializeObject(new { Versions = new[] { new { Version = version, Status = 0 } } }),
            ["e_m"] = Pack(calendar.Festivals()),
            ["e_w"] = Pack(calendar.Weekends()),
            ["e_b"] = Pack(calendar.Buffs()),
        };
        foreach (var (name, value) in tried) settings[name] = value;
        // The prefix comes last, so content and tester name their settings without it: "v" goes
        // out as "a__v".
        return new(environment, settings.ToDictionary(setting => Prefix + setting.Key, setting => setting.Value));
    }

    private string Pack(IEnumerable<object> elements) => options.Pack(JsonConvert.SerializeObject(new { Elements = elements }));
}
