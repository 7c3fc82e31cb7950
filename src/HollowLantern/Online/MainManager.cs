using Engine;

namespace HollowLantern;

/// <summary>
/// What goes on beside the game: once a second it counts the time played and sees to saves, mail and events. Screens and
/// systems tell each other here what has happened.
/// </summary>
public partial class MainManager : Component
{
    private static MainManager? _instance;

    private UIManager _screens = null!;

    public static MainManager Instance => Fixture.Get(ref _instance, nameof(MainManager));

    protected override void OnEnable()
    {
        _screens = UIManager.Instance;
        _screens.OnUpdate += GuardData;
        _screens.OnTimeSeconds += OnTimeSeconds;
        _screens.OnDateChanged += OnDateChanged;
        App.Lifetime.AddressOpened += OnAddressOpened;
    }

    protected override void OnDisable()
    {
        _screens.OnUpdate -= GuardData;
        _screens.OnTimeSeconds -= OnTimeSeconds;
        _screens.OnDateChanged -= OnDateChanged;
        App.Lifetime.AddressOpened -= OnAddressOpened;
    }

    private void OnDateChanged()
    {
        if (!Main.IsSystemReady || !PlatformManager.Instance.IsGamePlaying) return;
        _adminMessageProcessTimestamp = Timestamp.Now;
        BeginDay(); // At once: the lobby may stand at a popup that nobody closes for days.
        ReserveLobbyProcess();
    }

    /// <summary>A game that runs on another save than the player's would lose all that is earned in it.</summary>
    private void GuardData()
    {
        if (!Main.IsSystemReady || !PlatformManager.Instance.IsGamePlaying || !UIManager.Instance.IsSafety) return;
        if (GameManager.Instance.GameData is not { GameMode: MasterGameModeType.Main } running || running == UserData.Data.MainGame) return;
        L.LogError(LogCategory.System, "Data polluted error.");
        PlatformManager.Instance.SetGamePlayingState(false);
        UIManager.Instance.ShowToast(Localization.Get("data_error_desc"));
        UserData.SaveToFile();
        Main.ReturnToTitle();
    }
}
