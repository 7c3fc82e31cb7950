using Engine;

namespace HollowLantern;

/// <summary>Starts, runs and closes the one game that is being played.</summary>
public partial class GameManager : Component
{
    private static GameManager? _instance;
    private GameTester? _tester;

    public static GameManager Instance => Fixture.Get(ref _instance, nameof(GameManager));

    /// <summary>For developers: weapons never fire a second shot; monsters do no harm.</summary>
    public static bool Debug_StopDoubleShot, Debug_InvinciblePlayer;

    /// <summary>With the new game when it is ready, and with none when it is closed.</summary>
    public event Action<Game?>? OnChangeGame;

    public bool IsLaunching { get; private set; }

    /// <summary>A game runs, frame by frame.</summary>
    public bool IsActive { get; private set; }

    /// <summary>Of the game that runs or is being launched.</summary>
    public GameSetting Setting { get; private set; }

    /// <summary>The running game; none between two games. Only tools and tests put one in by hand.</summary>
    [NotField] public Game? Game { get; set; }

    /// <summary>A room of the lobby lies over the board.</summary>
    [NotField] public bool IsBehindRoom { get; set; }

    public MasterGameModeType GameMode => Game?.GameMode ?? MasterGameModeType.None;
    public UserData.IReadOnlyGameData? GameData => Game?.GameData;
    public bool IsTest => _tester.Exists();

    /// <summary>Ends the running game, and one that is just being launched.</summary>
    public void Close()
    {
        if (IsLaunching)
        {
            _watch?.Stop();
            _launch?.Stop();
            GiveUp();
        }
        CloseGame();
    }

    private void CloseGame()
    {
        IsActive = false;
        if (Game is not { } game) return;
        if (game.Object is not null) // One that was put in by hand is no part of the scene.
        {
            try { game.CloseGame(false); }
            catch (Exception e) { App.Log.Exception(e, $"End of {game.GameMode}"); } // The next one shall start all the same.
            Scene.Destroy(game.Object);
            App.Clock.TimeScale = 1f;
        }
        Game = null;
        OnChangeGame.SafeInvoke(null);
    }

    protected override void OnUpdate()
    {
        if (IsActive && Game is { } game) game.Process(App.Clock.Delta);
    }
}
