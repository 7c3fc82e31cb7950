namespace HollowLantern;

public partial class MainManager
{
    /// <summary>Renews what comes once a day: bricks, offers, missions. It shows nothing, and a second time changes nothing.</summary>
    public void BeginDay()
    {
        // Whoever never closes the game needs a new calendar now and then.
        if (PlatformManager.Instance.RemoteConfig is { IsOld: true } remote) _ = remote.FetchRemoteConfig(false);
        UserData.Data.CheckDailyReset();
        if (UserData.Data.GetGameDataInternal(GameManager.Instance.GameMode) is { } game)
        {
            game.RefreshShopStates();
            game.CheckDailyReset();
        }
        UserData.Data.Mission.Refresh();
    }
}
