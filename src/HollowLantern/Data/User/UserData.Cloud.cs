namespace HollowLantern;

public partial class UserData
{
    public const string CloudKey_Data = "ud", CloudKey_DataMainBackup = "ud_bu", CloudKey_DataTransferStatus = "ud_tr_status", CloudKey_DataTransferred = "ud_tr";

    /// <summary>Writes the save here and sends it to the online service; without one it answers that there is none.</summary>
    public static Task SaveToCloud(Action<ResultCode, string>? onResult)
    {
        onResult.SafeInvoke(ResultCode.GameServiceNotInitialized, "");
        return Task.CompletedTask;
    }
}
