using System.Collections;

namespace HollowLantern;

// What greets the player when he comes into the lobby, one popup after the other. Anyone can have it look again.
public sealed partial class UILobby
{
    /// <summary>A tap within this time was still meant for what the player is doing.</summary>
    private const double QuietSeconds = 1;

    private const int WelcomeRank = 3;

    private static bool _isLobbyProcessReserved;

    private SafeCoroutine? _lobbyProcess;
    private bool _isLobbyProcessing, _isEntering, _wasHeld;
    private double _lastTap;

    /// <summary>The player comes from the title.</summary>
    public void SetEntering() => _isEntering = true;

    /// <summary>Has the lobby look again for what to show the player first, as soon as the screens are idle.</summary>
    public static void ReserveLobbyProcess() => ReserveLobbyProcess(false);

    /// <param name="clearState">Told by a new day; the look is the same.</param>
    public static void ReserveLobbyProcess(bool clearState) => _isLobbyProcessReserved = true;

    protected override void OnUpdate()
    {
        base.OnUpdate();
        Init();
        if (App.Pointer.IsHeld && !_wasHeld) _lastTap = App.Clock.UnscaledTime;
        _wasHeld = App.Pointer.IsHeld;
        OpenExpansions();
        if (!_isLobbyProcessReserved || _isLobbyProcessing || !Main.IsSystemReady || !PlatformManager.Instance.IsGamePlaying || !IsFree) return;
        _isLobbyProcessReserved = false;
        Main.StartSafeCoroutine(RunLobbyProcess());
    }

    private static bool IsMainMode => GameManager.Instance.GameMode == MasterGameModeType.Main;

    /// <summary>Nothing else wants the player's eyes.</summary>
    private static bool IsFree => UIManager.Instance is { IsSafety: true, IsDimmedScreenOn: false };

    /// <summary>However the look ends, the next one can begin.</summary>
    private IEnumerator RunLobbyProcess()
    {
        _isLobbyProcessing = true;
        yield return _lobbyProcess = new SafeCoroutine(this, LobbyProcess());
        _isLobbyProcessing = false;
    }

    private IEnumerator LobbyProcess()
    {
        if (_isEntering)
        {
            _isEntering = false;
            yield return RestorePurchases();
        }
        MainManager.Instance.BeginDay();
        yield return new WaitForTask(MainManager.Instance.TryProcessAdminMessages());
        yield return new WaitForTask(UserData.Data.CheckSelectionGacha(GameManager.Instance.GameMode));

        if (IsMainMode && UserData.Data.MainGame.AchievedRank >= WelcomeRank && UserData.Data.GetStateValue(UserState.Welcome) == 0)
        {
            yield return WaitForQuiet();
            UserData.Data.SetState(UserState.Welcome, 1);
            yield return UIManager.Instance.OpenUI<UIAboutUs>();
        }
        if (IsMainMode && UserData.Data.MainGame.AchievedRank >= WelcomeRank && UserData.Data.GetStateValue(UserState.StoreReview) == 0)
            yield return new WaitForTask(PlatformManager.Instance.RequestStoreReview());
        if (IsMainMode)
        {
            TutorialManager.Process();
            var hasWaited = TutorialManager.IsActive;
            while (TutorialManager.IsFollowed) yield return null; // Nobody loses a day's gift to a hint that waits for him.
            if (hasWaited && _isLobbyProcessReserved) yield break; // The next tutorial follows at once, also on somebody who never stops tapping.
            UserData.Data.Mission.Refresh();
        }
        if (IsMainMode)
        {
            yield return WaitForQuiet();
            yield return PrismPassTask();
            yield return AttendanceTask();
            yield return PastFestivalsTask();
        }
        if (IsMainMode && UserData.Data.IsUnlockedContents(ContentsType.GameEvent)) yield return EventAttendanceTask();
        foreach (var (rank, state, reward) in RankTierRewards)
            if (IsMainMode) yield return RankTierReward(rank, state, reward);

        UserData.Data.Mission.Refresh();
        Fix_2_1_13();
        MainManager.ReserveLocalSave();
    }

    /// <summary>What was paid for comes back before anything else is shown.</summary>
    private static IEnumerator RestorePurchases()
    {
        MonetizationManager.Instance.ApplyStoreNonConsumableItems();
        var (isOver, popup) = (false, (UIBase.StateHandle?)null);
        MonetizationManager.Instance.RestorePurchase((result, message) =>
        {
            isOver = !string.IsNullOrEmpty(message) || result is null;
            if (isOver) return;
            UIManager.Instance.AddAnimatingValue(result);
            popup = UIReward.Open(result, isAnimatingValueAdded: true, reward => reward.OnClosing += () => isOver = true);
        });
        while (!isOver && popup is not { IsWaiting: false }) yield return null;
    }

    /// <summary>No popup may take a tap that was meant for a price, nor come into a challenge that has begun meanwhile.</summary>
    private IEnumerator WaitForQuiet()
    {
        while (App.Clock.UnscaledTime - _lastTap < QuietSeconds || !IsFree || !IsMainMode) yield return null;
    }
}
