namespace HollowLantern;

public partial class PlatformManager
{
    /// <summary>Opens the page of those who help players, signed in as this one. Only what hinders it from the start is answered.</summary>
    public void OpenCustomerCenter(Action<ResultCode, string?>? onResult) => onResult.SafeInvoke(ResultCode.ServiceUnavailable, null);
}
