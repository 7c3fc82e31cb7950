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

    protected override void OnStart()
    {
        PlatformManager.Instance.SetGamePlayingState(false);
        Main.ResetEngineSetting();
        _textVersion.Content = Main.FullVersion;
        Main.StartSafeCoroutine(Enter());
    }

    public void OnClickStart()
    {
        if (!_isReady) return;
        _spirit.State.SetAnimation(1, "laugh", false);
        if (PlatformManager.Instance.IsGamePlaying) return;
        PlatformManager.Instance.SetGamePlayingState(true);
        _start.SetActive(false);
    }

    private IEnumerator Enter()
    {
        yield return null; // The picture is there first.
        L.CheckLogFiles();
        UserData.LoadFromFile();
        UserData.Data.Ready();
        Main.OnSystemReady();
        _start.SetActive(true);
        _isReady = true;
    }
}
