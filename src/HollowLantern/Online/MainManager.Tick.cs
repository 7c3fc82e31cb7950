namespace HollowLantern;

/// <summary>What happens once a second, also on the title screen once a save was loaded.</summary>
public partial class MainManager
{
    private const double LeaderboardPeriod = 1800;

    /// <summary>Seconds played after which missions count levels that were reached: the marks on the way to them look as often.</summary>
    private const int LevelPeriod = 10;
    private static readonly TimeSpan Hour = TimeSpan.FromHours(1);

    private bool _networkState = true;
    private double _nextLeaderboardScoreSummitTime;

    private void OnTimeSeconds()
    {
        if (!Main.IsSystemReady) return;
        UserData.Data.FollowClock();
        if (UserData.Data.DailyResetTimestamp is { IsValid: true, IsOver: true }) OnDateChanged(); // After a journey to the east that is hours after midnight.
        FollowNetwork();
        _ = PlatformManager.Instance.SignInDuringPlay();
        RefreshGlobalData();
        PlatformManager.Instance.TellNotifications();
        SaveToFileIfReserved();
        WarnIfUnsaved();
        if (PlatformManager.Instance.IsGamePlaying) AskWhichSaveIfDue();
        if (PlatformManager.Instance.IsGamePlaying) CountPlay();
        else StopCountingToSaves();
        SubmitRank();
        RefreshMailboxIfDue();
        if (PlatformManager.Instance.IsGamePlaying && UIManager.Instance.IsSafety) _ = TryProcessAdminMessages();
        Fix_2_2_4();
    }

    private void FollowNetwork()
    {
        var isReachable = !C.IsNetworkNotReachable;
        if (isReachable == _networkState) return;
        _networkState = isReachable;
        if (!isReachable) return; // Only its return is told.
        _ = PlatformManager.Instance.RemoteConfig.FetchRemoteConfig(false);
        OnNetworkStateChanged.SafeInvoke();
        L.Write_AppStatus_Network(true);
    }

    private void CountPlay()
    {
        var data = UserData.Data;
        var now = Timestamp.Now;
        // After an hour away the cloud should have the save soon.
        if (now - data.LiveTimestamp >= Hour) _cloudSaves.Restart();
        data.SetLiveTimestamp(now);
        data.SetPlayTime(data.PlayTimeSeconds + 1);
        if (data.PlayTimeSeconds % LevelPeriod == 0 && GameManager.Instance.GameMode == MasterGameModeType.Main) data.Mission.CountLevels();
        CountToSaves();
    }

    /// <summary>The player's rank goes up at most once an hour, also over several runs.</summary>
    private void SubmitRank()
    {
        var platform = PlatformManager.Instance;
        if (_nextLeaderboardScoreSummitTime >= App.Clock.UnscaledTime || !platform.RemoteConfig.IsLeaderboardAvailable || !platform.IsGameServiceLogined) return;
        _nextLeaderboardScoreSummitTime = App.Clock.UnscaledTime + LeaderboardPeriod;
        var now = Timestamp.Now;
        if ((Timestamp)UserData.Data.GetNumberStateValue(UserState.Leaderboard_Auto_Summit) >= now) return;
        UserData.Data.SetNumberState(UserState.Leaderboard_Auto_Summit, now + Hour);
        _ = platform.SummitLeaderboardScore(MasterLeaderboardType.Rank, Expression.ToLeaderboardScore(UserData.Data.MainGame.PowerTotalAllTime));
    }

    /// <summary>Gives back, once for each save, what an upgrade cost that no longer exists.</summary>
    private void Fix_2_2_4()
    {
        const string Key = "fix_2_2_4";
        if (UserData.Data.GetStateValue(Key) != 0) return;
        UserData.Data.SetState(Key, 1);
        var count = UserData.Data.GetGameDataInternal(MasterGameModeType.Main)!.Fix_2_2_4();
        if (count > 0)
        {
            UserData.Data.AddRewards([new() { Type = MasterElementType.RuinStone, FreeCount = count }], out var result);
            UIManager.Instance.AddAnimatingValue(result);
            UICommon.OpenButton1TextKey("fix_2_2_4_title", "fix_2_2_4_desc", onConfirm: _ => UIReward.Open(result, isAnimatingValueAdded: true), onOpen: popup => popup.SetElements(result.Rewards));
        }
        ReserveLocalSave();
        ReserveCloudSave();
    }
}
