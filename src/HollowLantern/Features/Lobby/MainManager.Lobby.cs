using System.Collections;

namespace HollowLantern;

/// <summary>What begins when the player comes from the title into play.</summary>
public partial class MainManager
{
    /// <summary>For the house, which doesn't know the lobby: it looks again for what to show the player first.</summary>
    public static void ReserveLobbyProcess() => UILobby.ReserveLobbyProcess();

    /// <summary>The save that is listened to: another may take its place before the next start of play.</summary>
    private UserData? _playedData;
    private bool _hasMine;

    public void OnEnterLobby()
    {
        UserData.Data.Event.RemoveMainEvents(PlatformManager.Instance.RemoteConfig.EventConfigData?.DeletedEvents);
        if (_playedData is { } before)
        {
            before.OnPrismPassChanged -= GivePrismPass;
            before.OnGetMiningReward -= RefreshMineNotification;
            before.OnUnlockedContentsChanged -= OnUnlockedContentsChanged;
            before.OnPrismPassChanged -= RefreshMineNotification;
            before.OnEpicUpgradeChanged -= OnEpicUpgradeChanged;
            before.OnMembershipStateChanged -= UILobby.ReserveLobbyProcess;
            before.OnTutorialChanged -= OnTutorialChanged;
        }
        _playedData = UserData.Data;
        _hasMine = _playedData.IsUnlockedContents(ContentsType.Mine);
        _nextLeaderboardScoreSummitTime = 0; // Who comes after another player has no place yet. The save knows when it was last told.
        _playedData.OnPrismPassChanged += GivePrismPass;
        _playedData.OnGetMiningReward += RefreshMineNotification;
        _playedData.OnUnlockedContentsChanged += OnUnlockedContentsChanged;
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

    /// <summary>Whenever the lobby looks what is due, it tells of everything that is open, a hundred times in one frame. Only a new mine needs its reminder.</summary>
    private void OnUnlockedContentsChanged()
    {
        var hadMine = _hasMine;
        _hasMine = UserData.Data.IsUnlockedContents(ContentsType.Mine);
        if (_hasMine && !hadMine) RefreshMineNotification();
    }

    /// <summary>The mine may hold more now.</summary>
    private void OnEpicUpgradeChanged(int id) => RefreshMineNotification();

    private static void OnTutorialChanged(int id)
    {
        if (UserData.Data.IsTutorialCompleted(id)) UILobby.ReserveLobbyProcess();
    }
}
