using Newtonsoft.Json;

namespace HollowLantern;

/// <summary>What every player shows of himself.</summary>
[JsonObject(MemberSerialization.OptIn)]
public class ServiceUserProfile
{
    private const int ShownIdLength = 12;

    [JsonProperty("id")] public string? Id;
    [JsonProperty("name")] public string? Name;
    [JsonProperty("frame")] public int Frame;
    [JsonProperty("icon")] public int Icon;
    [JsonProperty("banner")] public int Banner;

    /// <summary>The highest rank of the main mode.</summary>
    [JsonProperty("rank")] public int Rank;

    /// <summary>Holds real data.</summary>
    public bool IsLoaded;

    public ServiceUserProfile() { }
    public ServiceUserProfile(UserData userData) => Set(userData);

    /// <summary>The name; without one as much of the id as there is room for.</summary>
    public string DisplayName => (Name, Id) switch
    {
        ({ Length: > 0 } name, _) => name,
        (_, null or "") => "--------",
        (_, { Length: <= ShownIdLength } id) => id,
        (_, var id) => id[..ShownIdLength] + "...",
    };

    public bool IsSame(string? userId) => string.Equals(userId, Id, StringComparison.Ordinal);

    public void Set(UserData userData) =>
        (Id, Name, Frame, Icon, Banner, Rank) = (userData.UserId, userData.UserName, userData.ProfileFrame, userData.ProfileIcon, userData.ProfileBanner, userData.MainGame.AchievedRank);

    public void Set(ServiceUserProfile profile) =>
        (Id, Name, Frame, Icon, Banner, Rank) = (profile.Id, profile.Name, profile.Frame, profile.Icon, profile.Banner, profile.Rank);
}
