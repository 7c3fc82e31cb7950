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

    private bool _isReady;

    /// <summary>Loads the save and makes ready for play; also when the player comes back to a title that is still open.</summary>
    public void Enter()
    {
        PlatformManager.Instance.SetGamePlayingState(false);
        Main.ResetEngineSetting();
        _isReady = false;
        _start.SetActive(false);
        Main.StartSafeCoroutine(Load());
    }

    protected override void OnStart()
    {
        _textVersion.Content = Main.FullVersion;
        Enter();
    }

    public void OnClickStart()
    {
        if (!_isReady) return;
        _spirit.State.SetAnimation(1, "laugh", false);
        if (PlatformManager.Instance.IsGamePlaying) return;
        PlatformManager.Instance.SetGamePlayingState(true);
        _start.SetActive(false);
    }

    private IEnumerator Load()
    {
        yield return null; // The picture is there first.
        L.CheckLogFiles();
        var loaded = UserData.LoadFromFile();
        if (loaded.UnreadableCount > 0) UIManager.Instance.ShowToastTextKey(loaded.IsNew ? "data_lost_desc" : "data_error_desc");
        UserData.Data.Ready();
        Main.OnSystemReady();
        _start.SetActive(true);
        _isReady = true;
    }
}
