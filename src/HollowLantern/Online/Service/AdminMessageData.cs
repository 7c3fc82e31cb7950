using Newtonsoft.Json;

namespace HollowLantern;

/// <summary>What operators send: texts, and what comes with them. Mails, coupons and the recovery of saves carry one.</summary>
public class AdminMessageData
{
    private Version? _versionMin, _versionMax;

    /// <summary>A mail is claimed by it, and remembered as read under "mail_" and it.</summary>
    public string? Key;
    /// <summary>The lowest and the highest version that get it; any when blank.</summary>
    public string? VersionMin, VersionMax;
    /// <summary>For operators.</summary>
    public string? Tag;
    public string? ImageUrl;
    public MessageData[]? Messages;
    public ElementInfo[]? Rewards;
    /// <summary>Products that are given as if they had been bought.</summary>
    public ProductInfo[]? ProductInfos;
    public ProductStateInfo[]? ProductStateInfos;
    public PlacementStateInfo[]? PlacementStateInfos;
    /// <summary>When it was written.</summary>
    public Timestamp Timestamp;
    /// <summary>Never over when it isn't set.</summary>
    public Timestamp ExpiryTimestamp;

    /// <summary>A text in a language; language None serves all.</summary>
    public record struct MessageData(LanguageType LanguageType, string? Title, string? Message);

    public record struct ProductInfo(MasterGameModeType GameMode, string? ShopId, int PlacementId, int Stage);

    public record struct ProductStateInfo(string? ProductId, bool ResetLastPurchasedTimestamp, ToggleValue<int> PurchasedCount, ToggleValue<long> PaidCost, bool ResetLockedTimestamp);

    public record struct PlacementStateInfo(MasterGameModeType GameMode, string? ShopId, int PlacementId, ToggleValue<int> Stage, bool ResetLockedTimestamp, bool ResetExpiryTimestamp);

    [JsonIgnore] public Version VersionMinValue => _versionMin ??= Parse(VersionMin);
    [JsonIgnore] public Version VersionMaxValue => _versionMax ??= Parse(VersionMax);
    [JsonIgnore] public bool IsVersionMinSpecified => !string.IsNullOrWhiteSpace(VersionMin);
    [JsonIgnore] public bool IsVersionMaxSpecified => !string.IsNullOrWhiteSpace(VersionMax);
    [JsonIgnore] public bool IsVersionSpecified => IsVersionMinSpecified || IsVersionMaxSpecified;

    /// <summary>Whether the running version is one that gets it. A bound that is no version lets nobody in.</summary>
    [JsonIgnore]
    public bool IsVersionValid =>
        (!IsVersionMinSpecified || (Version.TryParse(VersionMin, out _) && Main.Version >= VersionMinValue)) &&
        (!IsVersionMaxSpecified || Main.Version <= VersionMaxValue);

    /// <summary>Whether it brings anything.</summary>
    [JsonIgnore]
    public bool IsRewardExist =>
        !Rewards.IsNullOrEmpty() || !ProductInfos.IsNullOrEmpty() || !ProductStateInfos.IsNullOrEmpty() || !PlacementStateInfos.IsNullOrEmpty();

    [JsonIgnore] public bool IsExpired => ExpiryTimestamp is { IsValid: true, IsOver: true };

    /// <summary>The text in a language, else in English, else the one for all, else the first.</summary>
    public MessageData? GetMessage(LanguageType language)
    {
        if (Messages.IsNullOrEmpty()) return null;
        foreach (var wanted in (ReadOnlySpan<LanguageType>)[language, LanguageType.English, LanguageType.None])
        {
            foreach (var message in Messages)
            {
                if (message.LanguageType == wanted) return message;
            }
        }
        return Messages[0];
    }

    /// <summary>Nothing when the text holds no message.</summary>
    public static AdminMessageData? Read(string json)
    {
        try
        {
            return J.Decode<AdminMessageData>(json);
        }
        catch (PayloadException)
        {
            return null;
        }
    }

    private static Version Parse(string? text) => Version.TryParse(text, out var version) ? version : new(0, 0, 0);
}
