using Newtonsoft.Json;

namespace HollowLantern;

/// <summary>Which versions of the game may play now: "service" of the remote settings.</summary>
[JsonObject(MemberSerialization.OptIn)]
public class ServiceConfig
{
    [JsonProperty] public VersionConfig[]? Versions;

    /// <summary>The short names are those that operators write.</summary>
    public enum StatusType
    {
        Normal = 0,
        Maintenance = 1,
        UpdateAvailable = 2,
        UpdateRequired = 3,

        NM = Normal,
        MT = Maintenance,
        UA = UpdateAvailable,
        UR = UpdateRequired,
    }

    public class VersionConfig
    {
        public string? Version;
        public StatusType Status;

        /// <summary>Shown with the status.</summary>
        public RawTextData Message;
    }

    /// <summary>What holds for a version; nothing when it isn't listed.</summary>
    public VersionConfig? Get(string? version) =>
        Versions is null ? null : Array.Find(Versions, config => string.Equals(config?.Version?.Trim(), version?.Trim(), StringComparison.OrdinalIgnoreCase));
}

/// <summary>What the service says about the player's account.</summary>
[JsonObject(MemberSerialization.OptIn)]
public class ServiceUserInfo
{
    [JsonProperty("ban")] public int Ban;

    public bool IsBanned => Ban > 0;
}
