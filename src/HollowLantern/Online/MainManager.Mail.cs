namespace HollowLantern;

/// <summary>The player's mail, and messages from those who run the game.</summary>
public partial class MainManager
{
    /// <summary>In seconds of play.</summary>
    private const int MailRefreshPeriod = 180;

    private static readonly TimeSpan AdminMessageProcessPeriod = TimeSpan.FromMinutes(15);

    private int _mailRefreshTime;
    private Timestamp _adminMessageProcessTimestamp;

    /// <summary>As it was last loaded; the mailbox screen works on it too.</summary>
    public MailboxData? MailboxData { get; private set; }

    /// <summary>A mail asks for attention.</summary>
    public bool IsMailAlert { get; private set; }

    /// <param name="showError">Tells the player when it fails.</param>
    public async Task RefreshMailbox(bool showError)
    {
        await PlatformManager.Instance.LoadMailbox((code, message, mailbox) =>
        {
            if (code == ResultCode.Success)
            {
                MailboxData = mailbox;
                OnRefreshMailboxData();
            }
            else if (showError)
            {
                if (string.IsNullOrEmpty(message)) UIManager.Instance.ShowToast(code);
                else UIManager.Instance.ShowToast(message);
            }
        });
    }

    /// <summary>Looks again whether a mail asks for attention; for those who changed one.</summary>
    public void OnRefreshMailboxData()
    {
        if (MailboxData?.List is { } mails)
        {
            var isAlert = Array.Exists(mails, mail => mail.IsAlert);
            if (isAlert != IsMailAlert)
            {
                IsMailAlert = isAlert;
                OnNewMailStateChanged.SafeInvoke();
            }
        }
        OnRefreshMailbox.SafeInvoke();
    }

    /// <summary>Loads and carries out what operators have sent, when it is time.</summary>
    public async Task TryProcessAdminMessages()
    {
        if (!PlatformManager.Instance.IsGameServiceLogined || C.IsNetworkNotReachable) return;
        // A wait longer than the period was begun by a clock that ran ahead.
        if (_adminMessageProcessTimestamp.IsNotOver && _adminMessageProcessTimestamp.Remains <= AdminMessageProcessPeriod) return;
        _adminMessageProcessTimestamp = Timestamp.Now + AdminMessageProcessPeriod;
        await PlatformManager.Instance.LoadAdminMessages();
    }

    private void RefreshMailboxIfDue()
    {
        if (!PlatformManager.Instance.IsGamePlaying || !PlatformManager.Instance.IsGameServiceLogined || MailboxPanel.IsActivated || C.IsNetworkNotReachable) return;
        if (--_mailRefreshTime > 0) return;
        _mailRefreshTime = MailRefreshPeriod;
        _ = RefreshMailbox(false);
    }
}
