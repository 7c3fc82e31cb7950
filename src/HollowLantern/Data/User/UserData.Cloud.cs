namespace HollowLantern;

public partial class UserData
{
    /// <summary>Writes the save here and sends it to the online service; without one it answers that there is none.</summary>
    public static Task SaveToCloud(Action<ResultCode, string>? onResult)
    {
        onResult.SafeInvoke(ResultCode.GameServiceNotInitialized, "");
        return Task.CompletedTask;
    }
}
