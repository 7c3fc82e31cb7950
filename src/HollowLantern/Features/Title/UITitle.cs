using System.Collections;
using Engine;

namespace HollowLantern;

/// <summary>What a run begins with: it loads the save and waits for the player's first tap.</summary>
[UIResourcePath("UI/Common", "UITitle"), UIManage(UIInstanceType.Single, UICachingType.NonCaching)]
public sealed class UITitle : UIBase
{
    [Field] private SceneObject _start = null!;
    [Field] private Text _textVersion = null!;
    [Field] private SkeletonGraphic _spirit = null!;

    private bool _isReady, _isStarting;

    /// <summary>Whether the save is loaded and only the player's tap is missing.</summary>
    public bool IsWaiting => _isReady;

    /// <summary>Loads the save and makes ready for play; also when the player comes back to a title that is still open.</summary>
    public void Enter()
    {
        PlatformManager.Instance.SetGamePlayingState(false);
        Main.ResetEngineSetting();
        (_isReady, _isStarting) = (false, false);
        _start.SetActive(false);
        Main.StartSafeCoroutine(Watch(Main.StartSafeCoroutine(Load())));
    }

    /// <summary>Whatever went wrong, the player hears of it and can try again.</summary>
    private IEnumerator Watch(SafeCoroutine load)
    {
        yield return load.AnyEnd;
        if (load.Fault is null || !this.Exists()) yield break;
        yield return UICommon.OpenButton1TextKey("notice", "game_load_failed");
        if (this.Exists()) Enter();
    }

    protected override void OnStart()
    {
        _textVersion.Content = Main.FullVersion;
        Enter();
    }

    public void OnClickStart()
    {
        if (!_isReady) return;
        _isReady = false;
        _spirit.State.SetAnimation(1, "laugh", false);
        _start.SetActive(false);
        UIManager.Instance.OpenUI<UILobbyTop>();
        _isStarting = true;
        UIManager.Instance.OpenUI<UILobby>(EnterLobby, LaunchGame);
    }

    private void EnterLobby(UILobby? lobby)
    {
        lobby?.SetEntering();
        MoveFront();
    }

    private void LaunchGame(UILobby? lobby)
    {
        if (!_isStarting) return;
        _isStarting = false;
        if (lobby.Exists())
        {
            GameManager.Instance.Launch(GameSetting.Default with { NoLoadingScreen = true }, onStart: OnStartGame);
            return;
        }
        OnStartGame(null);
        UICommon.OpenButton1TextKey("notice", "game_start_failed");
    }

    private void OnStartGame(Game? game)
    {
        if (game.Exists())
        {
            PlatformManager.Instance.SetGamePlayingState(true);
            MainManager.Instance.OnEnterLobby();
            Close();
            return;
        }
        _isReady = true;
        _start.SetActive(true);
    }

    private IEnumerator Load()
    {
        yield return null; // The picture is there first.
        L.CheckLogFiles();
        yield return SaveLoading.Load();
        if (App.Lifetime.IsQuitting) yield break;
        SaveLoading.TellWhatWasLost();
        UserData.Data.Ready();
        Main.OnSystemReady();
        _start.SetActive(true);
        _isReady = true;
        yield return null;
        UIManager.Instance.LoadUI<UILobby>(null); // It takes some frames' time, and the player is still reaching for the key.
    }
}
