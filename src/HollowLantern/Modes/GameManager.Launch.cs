using System.Collections;
using Engine;

namespace HollowLantern;

// A new game takes the old one's place behind the loading screen, over several frames.
public partial class GameManager
{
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
        StartRoutine(Launch(onSet, onLoad, onStart));
    }

    private IEnumerator Launch(Func<ResultCode, ResultCode>? onSet, Action<Game?>? onLoad, Action<Game?>? onStart)
    {
        if (!Prepare(onSet))
        {
            IsLaunching = false;
            onLoad?.Invoke(null);
            onStart?.Invoke(null);
            yield break;
        }
        while (!Main.IsInitialized) yield return null;

        UIManager.Instance.SetInteraction(this, false);
        var config = FindTester();
        var screen = _tester.Exists() || Setting.NoLoadingScreen ? null : CreateLoadingScreen();
        while (screen.Exists() && screen.Panel.Exists() && screen.Panel.State != TweenController.StateType.Shown) yield return null;

        var loading = new SafeCoroutine(this, Load());
        yield return loading;
        if (loading.Fault is not null || Game is not { } game) // It has been logged. Better no game than half of one.
        {
            Close();
            if (screen.Exists()) Scene.Destroy(screen.Object);
            UIManager.Instance.SetInteraction(this, true);
            IsLaunching = false;
            onLoad.SafeInvoke(null);
            onStart.SafeInvoke(null);
            yield break;
        }

        if (config is { } changed) UserConfig.Save(changed);
        onLoad.SafeInvoke(game);
        OnChangeGame.SafeInvoke(game);
        if (screen.Exists())
        {
            screen.SetLoading(this, false);
            while (screen.Panel.Exists() && screen.Panel.State != TweenController.StateType.Hidden) yield return null;
            Scene.Destroy(screen.Object);
        }

        UIManager.Instance.SetInteraction(this, true);
        (IsLaunching, IsActive) = (false, true);
        game.StartGame();
        if (_tester.Exists()) _tester.SetGame(game);
        onStart.SafeInvoke(game);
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
        _tester = Scene.FindAny<GameTester>();
        if (!_tester.Exists()) return null;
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
        Close();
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
