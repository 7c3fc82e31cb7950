namespace HollowLantern;

/// <summary>The player's mail, as the service gave it.</summary>
public class MailboxData
{
    public MailData[]? List;
    public ConfigData Config = new();

    public class ConfigData
    {
        /// <summary>How long a mail is still shown when it is over.</summary>
        public int ExpiryMaxDisplayDays;
    }
}

public class MailData
{
    public MailType Type;
    /// <summary>Where this machine remembers that it was read.</summary>
    public string? DataKey;
    public AdminMessageData Message = new();
    public Timestamp ClaimedTimestamp;
    public StatusType Status;

    public enum MailType { Public = 0, Private = 1 }
    public enum StatusType { None = 0, Claimed = 1 }

    public bool IsRead => Status != StatusType.None || string.IsNullOrWhiteSpace(Message.Key) || DataUtil.Kept.GetInt(DataKey ?? "") != 0;

    /// <summary>Whether there is something in it that can be taken now.</summary>
    public bool IsClaimable => Status == StatusType.None && Message is { IsRewardExist: true, IsExpired: false, IsVersionValid: true };

    /// <summary>Whether it asks for attention.</summary>
    public bool IsAlert => IsClaimable || (!IsRead && !Message.IsExpired && Message.IsVersionValid);

    public void SetRead() => DataUtil.Kept.Set(DataKey ?? "", 1);

    public bool IsDisplay(MailboxData.ConfigData config) =>
        !Message.ExpiryTimestamp.IsValid || (Message.ExpiryTimestamp + TimeSpan.FromDays(config.ExpiryMaxDisplayDays)).IsNotOver;
}
