using Engine;

namespace HollowLantern;

/// <summary>Starts, runs and closes the one game that is being played.</summary>
public partial class GameManager : Component
{
    private static GameManager? _instance;

    public static GameManager Instance => Fixture.Get(ref _instance, nameof(GameManager));

    /// <summary>For developers: weapons never fire a second shot; monsters do no harm.</summary>
    public static bool Debug_StopDoubleShot, Debug_InvinciblePlayer;

    /// <summary>With the new game when it is ready, and with none when it is closed.</summary>
    public event Action<Game?>? OnChangeGame;

    public bool IsTest => false;
    public bool IsLaunching { get; private set; }
    public bool IsActive { get; private set; }
    public GameSetting Setting { get; private set; }

    /// <summary>The running game; none between two games. Only tools and tests put one in by hand.</summary>
    public Game? Game { get; set; }

    public MasterGameModeType GameMode => Game?.GameMode ?? MasterGameModeType.None;
    public UserData.IReadOnlyGameData? GameData => Game?.GameData;

    /// <param name="onSet">Hears whether the game can start, and may still refuse.</param>
    /// <param name="onLoad">Gets the game once it is ready, or none.</param>
    /// <param name="onStart">Gets it as it starts.</param>
    public void Launch(GameSetting setting, Func<ResultCode, ResultCode>? onSet = null, Action<Game?>? onLoad = null, Action<Game?>? onStart = null) { }

    public void Close()
    {
        Game = null;
        OnChangeGame?.Invoke(null);
    }
}
