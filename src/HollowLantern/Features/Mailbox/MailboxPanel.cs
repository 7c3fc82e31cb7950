namespace HollowLantern;

/// <summary>The list of mails.</summary>
public partial class MailboxPanel
{
    /// <summary>The player has it open.</summary>
    public static bool IsActivated => false;
}
