namespace HollowLantern;

/// <summary>Who is signed in, and the identities that lead back to that player.</summary>
public partial class PlatformManager
{
    /// <summary>Somebody signed in or out, or the linked identities changed.</summary>
    public event Action? OnUserStateChanged;

    /// <summary>The save has reached the cloud.</summary>
    public event Action? OnCloudDataSaved;

    /// <summary>Signed in without any identity.</summary>
    public bool IsGuestLogined { get; private set; }

    public string GameServiceUserId { get; private set; } = "";
    public IReadOnlyList<IdProviderType> LinkedIdProviders => _linkedIdProviders;

    /// <summary>What the player is called there; known once this machine has seen it.</summary>
    public string GetIdServiceUserName(IdProviderType idProvider) => DataUtil.LoadPlayerPrefabsData(idProvider + "_UserName");

    public void CacheIdServiceUserName(IdProviderType idProvider, string value) => DataUtil.SavePlayerPrefabsData(idProvider + "_UserName", value);

    /// <param name="forceLink">Also when the identity belongs to another player, who then loses it.</param>
    /// <param name="onSolveStart">The player is asked what to do about an identity that belongs to another player.</param>
    /// <param name="onSolveEnd">The player has answered.</param>
    public Task LinkAccount(IdProviderType idProvider, bool forceLink, Action? onSolveStart, Action? onSolveEnd, Action<ResultCode, string?>? onResult) => AnswerUnavailable(onResult);

    public Task UnlinkAccount(IdProviderType idProvider, Action<ResultCode, string?>? onResult) => AnswerUnavailable(onResult);
    public Task DeleteAccount(Action<ResultCode, string?>? onResult) => AnswerUnavailable(onResult);
    public Task SummitUserNickname(string nickname, Action<ResultCode, string?>? onResult) => AnswerUnavailable(onResult);

    private static Task AnswerUnavailable(Action<ResultCode, string?>? onResult)
    {
        onResult.SafeInvoke(ResultCode.ServiceUnavailable, null);
        return Task.CompletedTask;
    }
}
