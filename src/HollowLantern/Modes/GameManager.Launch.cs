using System.Collections;
using Engine;

namespace HollowLantern;

// A new game takes the old one's place behind the loading screen, over several frames.
public partial class GameManager
{
    private LoadingScreen? _screen;
    private SafeCoroutine? _launch, _watch;

    /// <summary>Tells whoever started it that there will be no game.</summary>
    private Action? _giveUp;

    /// <summary>Starts a game. Without one, the old one goes on and both callbacks get nothing.</summary>
    /// <param name="onSet">Hears whether the game can start, and may still refuse.</param>
    /// <param name="onLoad">Gets the game once it is ready.</param>
    /// <param name="onStart">Gets it as it starts.</param>
    public void Launch(GameSetting setting, Func<ResultCode, ResultCode>? onSet = null, Action<Game?>? onLoad = null, Action<Game?>? onStart = null)
    {
        if (IsLaunching)
        {
            L.LogError(LogCategory.Game, "Another game is already launching.");
            onLoad?.Invoke(null);
            onStart?.Invoke(null);
            return;
        }
        (IsLaunching, Setting) = (true, setting);
        _giveUp = () =>
        {
            onLoad.SafeInvoke(null);
            onStart.SafeInvoke(null);
        };
        _launch = new(this, Steps(onSet, onLoad, onStart));
        _watch = new(this, Watch(_launch));
    }

    /// <summary>Better no game than half of one.</summary>
    private IEnumerator Watch(SafeCoroutine launch)
    {
        yield return launch.AnyEnd;
        if (launch.Fault is null) yield break;
        CloseGame();
        GiveUp();
        Main.TellLaunchFault();
    }

    private IEnumerator Steps(Func<ResultCode, ResultCode>? onSet, Action<Game?>? onLoad, Action<Game?>? onStart)
    {
        if (!ResourceManager.Instance.HasGame(Setting.GameMode)) // Still being made: the old game goes on.
        {
            UIManager.Instance.ShowToastTextKey("under_dev");
            GiveUp();
            yield break;
        }
        if (!Prepare(onSet))
        {
            GiveUp();
            yield break;
        }
        while (!Main.IsInitialized) yield return null;

        UIManager.Instance.SetInteraction(this, false);
        var config = FindTester();
        _screen = _tester.Exists() || Setting.NoLoadingScreen ? null : CreateLoadingScreen();
        while (IsScreenOtherThan(TweenController.StateType.Shown)) yield return null;

        yield return Load();
        var game = Game ?? throw new InvalidOperationException("The game was closed while it loaded.");

        if (config is { } changed) UserConfig.Save(changed);
        _giveUp = () => onStart.SafeInvoke(null);
        onLoad.SafeInvoke(game);
        OnChangeGame.SafeInvoke(game);
        if (_screen.Exists()) _screen.SetLoading(this, false);
        while (IsScreenOtherThan(TweenController.StateType.Hidden)) yield return null;

        EndLaunch();
        IsActive = true;
        game.StartGame();
        if (_tester.Exists()) _tester.SetGame(game);
        onStart.SafeInvoke(game);
    }

    private bool IsScreenOtherThan(TweenController.StateType state) => _screen.Exists() && _screen.Panel.Exists() && _screen.Panel.State != state;

    private void EndLaunch()
    {
        if (_screen.Exists()) Scene.Destroy(_screen.Object);
        UIManager.Instance.SetInteraction(this, true);
        IsLaunching = false;
    }

    private void GiveUp()
    {
        EndLaunch();
        _giveUp?.Invoke();
    }

    /// <summary>Makes the save ready for the mode, unless something speaks against it.</summary>
    private bool Prepare(Func<ResultCode, ResultCode>? onSet)
    {
        var data = UserData.Data;
        var before = data.GameMode;
        var result = data.SetGameMode(Setting.GameMode);
        if (result == ResultCode.Success) result = data.ReadyGame(Setting.GameMode, Setting.NewGame);
        var answer = onSet?.Invoke(result) ?? ResultCode.Success;
        if (result == ResultCode.Success && answer == ResultCode.Success) return true;
        data.SetGameMode(before);
        return false;
    }

    /// <summary>The settings, if they had to be changed for a test.</summary>
    private UserConfig.Data? FindTester()
    {
        _tester = Scene.FindAny<GameTester>(includeInactive: true);
        if (!_tester.Exists()) return null;
        _tester.Object.SetActive(false);
        Setting = _tester.Setting;
        var config = UserConfig.Load();
        if (config.Language != LanguageType.None) return null;
        config.Language = LanguageType.Korean;
        return config;
    }

    private LoadingScreen? CreateLoadingScreen()
    {
        if (ResourceManager.Instance.LoadLoadingScreen(Setting.GameMode) is not { } template) return null;
        var screen = Scene.Instantiate(template, Object).Get<LoadingScreen>();
        screen?.SetLoading(this, true, true);
        return screen;
    }

    private IEnumerator Load()
    {
        CloseGame();
        _tester.OrNull()?.SetGame(null);
        yield return null; // The old game goes with this frame.
        App.Resources.ReleaseUnused(); // Nobody sees a pause now.

        var template = ResourceManager.Instance.LoadGame(Setting.GameMode) ?? throw new InvalidOperationException($"There is no game for {Setting.GameMode}.");
        var game = Scene.Instantiate(template, Object).Get<Game>() ?? throw new InvalidOperationException($"{template.Path} has no game on it.");
        game.Name = Path.GetFileName(template.Path);
        Game = game;
        Game.EngineInit(App.Layers);
        game.Init(this);
        yield return null;

        game.PreLoad();
        yield return game.Load();
        game.PostLoad();
        yield return null;

        game.PreReady();
        yield return game.Ready();
        game.PostReady();
        yield return null;
    }
}
