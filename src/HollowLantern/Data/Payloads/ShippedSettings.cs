using Newtonsoft.Json;

namespace HollowLantern;

/// <summary>The settings file that lies beside the program.</summary>
public sealed class ShippedSettings
{
    private const string FileName = "settings.json";

    /// <summary>Opens every save and payload that was ever written: changing it loses them all. Never log it.</summary>
    [JsonProperty("payloadKey")] public string PayloadKey { get; private set; } = "";

    /// <summary>The host with the pages for players who need help; none for the online service itself.</summary>
    [JsonProperty("supportPortal")] public string SupportPortal { get; private set; } = "";

    /// <summary>Ids of environments of the online service by name, for a service that has several.</summary>
    [JsonProperty("environments")] public IReadOnlyDictionary<string, string> Environments { get; private set; } = new Dictionary<string, string>();

    public static ShippedSettings Read()
    {
        var file = Path.Combine(AppContext.BaseDirectory, FileName);
        var settings = JsonConvert.DeserializeObject<ShippedSettings>(File.ReadAllText(file));
        if (settings is not { PayloadKey.Length: 16 } || !settings.PayloadKey.All(char.IsAsciiLetterOrDigit))
            throw new InvalidDataException($"{file} needs a payloadKey of 16 ASCII letters and digits.");
        return settings;
    }
}
