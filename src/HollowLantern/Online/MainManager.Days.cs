namespace HollowLantern;

public partial class MainManager
{
    /// <summary>Renews what comes once a day: bricks, offers, missions. It shows nothing, and a second time changes nothing.</summary>
    public void BeginDay()
    {
        UserData.Data.CheckDailyReset();
        if (UserData.Data.GetGameDataInternal(GameManager.Instance.GameMode) is { } game)
        {
            game.RefreshShopStates();
            game.CheckDailyReset();
        }
        UserData.Data.Mission.Refresh();
    }
}
