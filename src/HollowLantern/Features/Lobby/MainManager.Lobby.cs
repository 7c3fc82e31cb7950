using System.Collections;

namespace HollowLantern;

/// <summary>What begins when the player comes from the title into play.</summary>
public partial class MainManager
{
    /// <summary>For the house, which doesn't know the lobby: it looks again for what to show the player first.</summary>
    public static void ReserveLobbyProcess() => UILobby.ReserveLobbyProcess();

    /// <summary>The save that is listened to: another may take its place before the next start of play.</summary>
    private UserData? _playedData;

    public void OnEnterLobby()
    {
        UserData.Data.Event.RemoveMainEvents(PlatformManager.Instance.RemoteConfig.EventConfigData?.DeletedEvents);
        if (_playedData is { } before)
        {
            before.OnPrismPassChanged -= GivePrismPass;
            before.OnGetMiningReward -= RefreshMineNotification;
            before.OnUnlockedContentsChanged -= RefreshMineNotification;
            before.OnPrismPassChanged -= RefreshMineNotification;
            before.OnEpicUpgradeChanged -= OnEpicUpgradeChanged;
            before.OnMembershipStateChanged -= UILobby.ReserveLobbyProcess;
            before.OnTutorialChanged -= OnTutorialChanged;
        }
        _playedData = UserData.Data;
        _playedData.OnPrismPassChanged += GivePrismPass;
        _playedData.OnGetMiningReward += RefreshMineNotification;
        _playedData.OnUnlockedContentsChanged += RefreshMineNotification;
        _playedData.OnPrismPassChanged += RefreshMineNotification;
        _playedData.OnEpicUpgradeChanged += OnEpicUpgradeChanged;
        _playedData.OnMembershipStateChanged += UILobby.ReserveLobbyProcess;
        _playedData.OnTutorialChanged += OnTutorialChanged;
        OnDeepLinkActivated(TakeWaitingAddress());
    }

    private static void GivePrismPass()
    {
        Main.StartSafeCoroutine(Gifts());

        static IEnumerator Gifts()
        {
            yield return UILobby.PrismPassTask();
            yield return UILobby.AttendanceTask();
        }
    }

    /// <summary>The mine may hold more now.</summary>
    private void OnEpicUpgradeChanged(int id) => RefreshMineNotification();

    private static void OnTutorialChanged(int id)
    {
        if (UserData.Data.IsTutorialCompleted(id)) UILobby.ReserveLobbyProcess();
    }
}
