namespace HollowLantern;

/// <summary>A save that operators have mended, for players whose own one was spoilt by some version.</summary>
public partial class RemoteConfig
{
    /// <summary>The running version is one of those whose save is to be replaced.</summary>
    public bool IsRecoveryMode { get; private set; }

    /// <summary>Where the mended save lies in the player's store.</summary>
    public string? RecoveryDataKey { get; private set; }

    /// <summary>Tells the player of it.</summary>
    public AdminMessageData? RecoveryMessageData { get; private set; }

    private sealed class DataRecoverySetting
    {
        public string? VersionMin, VersionMax, DataKey, MessageData;
    }

    private void SetRecoverySetting(string json)
    {
        if (Try<DataRecoverySetting>(json) is not { } setting || !IsInRange(setting.VersionMin, setting.VersionMax, out var isMeant)) return;
        (RecoveryDataKey, IsRecoveryMode) = (setting.DataKey, isMeant);
        if (string.IsNullOrEmpty(setting.MessageData)) return;
        try
        {
            RecoveryMessageData = J.Decode<AdminMessageData>(DataUtil.ProcessForRead(setting.MessageData, DataUtil.Options.All));
        }
        catch (PayloadException)
        {
            // The save is replaced without a word then.
        }
    }

    /// <summary>False when a bound is no version: then nothing is known.</summary>
    private static bool IsInRange(string? min, string? max, out bool isMeant)
    {
        var (lowest, highest) = ((Version?)null, (Version?)null);
        var isRead = (string.IsNullOrWhiteSpace(min) || Version.TryParse(min, out lowest)) && (string.IsNullOrWhiteSpace(max) || Version.TryParse(max, out highest));
        isMeant = isRead && (lowest is null || lowest <= Main.Version) && (highest is null || highest >= Main.Version);
        return isRead;
    }
}
