namespace HollowLantern;

/// <summary>The player's mail: what lies in the box, and taking what came with one.</summary>
public partial class PlatformManager
{
    /// <summary>A success may come without a mailbox: nobody has written yet.</summary>
    public async Task LoadMailbox(Action<ResultCode, string?, MailboxData?>? onResult)
    {
        MailboxData? mailbox = null;
        var code = Refusal("Load mailbox");
        if (code == ResultCode.Success)
        {
            try
            {
                mailbox = ReadAnswer<MailboxRawData>(await Service.Functions.Call("LoadMailbox"))?.ToMailboxData();
            }
            catch (Exception fault)
            {
                code = Fail("Load mailbox", fault.ToString(), ResultCode.CloudCodeError);
            }
        }
        onResult.SafeInvoke(code, null, mailbox);
    }

    /// <summary>Asks the service for what came with a mail. It alone decides; with its yes comes the time that it has written down.</summary>
    /// <param name="key">Of the mail's message.</param>
    public async Task ClaimMail(string? key, Action<ResultCode, string?, long>? onResult)
    {
        var (code, time) = (Refusal("Claim mail"), 0L);
        if (code == ResultCode.Success)
        {
            try
            {
                var answer = ReadAnswer<CloudCodeResult_MailClaim>(await Service.Functions.Call("ClaimMail", new Dictionary<string, object> { ["key"] = key ?? "" }));
                (code, time) = answer is null ? (ResultCode.CloudCodeError, 0L) : (answer.Code, answer.ClaimedTimestamp);
            }
            catch (Exception fault)
            {
                code = Fail("Claim mail", fault.ToString(), ResultCode.CloudCodeError);
            }
        }
        onResult.SafeInvoke(code, null, time);
    }

    /// <summary>Nothing for an empty answer and for JSON's null; what can't be read throws.</summary>
    private static T? ReadAnswer<T>(string? answer) where T : class =>
        string.IsNullOrWhiteSpace(answer) || answer.AsSpan().Trim() is "null" ? null : J.Decode<T>(answer);

    /// <summary>The mailbox as the service sends it.</summary>
    public sealed class MailboxRawData
    {
        private const int LongestDisplay = 36_500;

        public Dictionary<string, MailRawData?>? Mails;
        public int ExpiryMaxDisplayDays;

        /// <summary>In the order of the answer. A mail whose words can't be read is left out.</summary>
        public MailboxData ToMailboxData() => new()
        {
            List = Mails?.Values.Select(static mail => mail?.ToMailData()).OfType<MailData>().ToArray(),
            Config = new() { ExpiryMaxDisplayDays = Math.Clamp(ExpiryMaxDisplayDays, 0, LongestDisplay) },
        };
    }

    public sealed class MailRawData
    {
        public int Type;
        /// <summary>Packed.</summary>
        public string? MessageData;
        /// <summary>When it was claimed; 0 before.</summary>
        public long Status;

        /// <exception cref="PayloadException">The message is damaged.</exception>
        public MailData? ToMailData()
        {
            if (AdminMessageData.Read(DataUtil.ProcessForRead(MessageData, DataUtil.Options.All)) is not { } message) return null;
            return new()
            {
                Type = (MailData.MailType)Type,
                Message = message,
                DataKey = "mail_" + message.Key,
                ClaimedTimestamp = Math.Max(Status, 0),
                Status = Status >= 1 ? MailData.StatusType.Claimed : (MailData.StatusType)Status,
            };
        }
    }

    public sealed class CloudCodeResult_MailClaim
    {
        public ResultCode Code;
        public long ClaimedTimestamp;
    }
}
