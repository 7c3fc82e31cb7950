namespace Backend;

/// <summary>What operators set for all players.</summary>
public interface IRemoteSettings
{
    /// <summary>The answer to a fetch is there. Comes before the fetch ends; not at all without a way to the service.</summary>
    event Action<SettingsAnswer>? Completed;

    /// <summary>Whose settings are fetched; until then the usual ones.</summary>
    void SetEnvironment(string id);

    /// <summary>Fails only when the service can't answer; without a way to it, it just ends.</summary>
    Task Fetch();
}

/// <summary>The settings as they were at a fetch, all as texts.</summary>
public sealed class SettingsAnswer(string? environmentId, IReadOnlyDictionary<string, string> settings)
{
    public string? EnvironmentId { get; } = environmentId;

    public bool Has(string key) => settings.ContainsKey(key);

    /// <summary>Texts and JSON.</summary>
    public string GetText(string key, string otherwise = "") => settings.GetValueOrDefault(key, otherwise);

    public bool GetBool(string key, bool otherwise = false) => bool.TryParse(settings.GetValueOrDefault(key), out var value) ? value : otherwise;
}
