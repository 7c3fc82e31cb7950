namespace HollowLantern;

/// <summary>What the online service does for a player. Without one, each call answers that there is none.</summary>
public partial class PlatformManager
{
    public Task LoadAdminMessages(Action<ResultCode, string>? onResult = null) => Refuse(onResult);

    public Task LoadMailbox(Action<ResultCode, string, MailboxData?> onResult)
    {
        onResult.SafeInvoke(ResultCode.GameServiceNotInitialized, "", null);
        return Task.CompletedTask;
    }

    private static Task Refuse(Action<ResultCode, string>? onResult)
    {
        onResult.SafeInvoke(ResultCode.GameServiceNotInitialized, "");
        return Task.CompletedTask;
    }
}
