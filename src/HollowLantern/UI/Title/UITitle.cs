using System.Collections;
using Engine;

namespace HollowLantern;

/// <summary>What a run begins with: it loads the save and waits for the player's first tap.</summary>
public sealed class UITitle : Component
{
    [Field] private Text _textStart = null!, _textVersion = null!;
    [Field] private SkeletonGraphic _spirit = null!;

    private bool _isReady;

    protected override void OnStart()
    {
        PlatformManager.Instance.SetGamePlayingState(false);
        Main.ResetEngineSetting();
        _textVersion.Content = Main.FullVersion;
        _textStart.Content = "";
        Main.StartSafeCoroutine(Enter());
    }

    public void OnClickStart()
    {
        if (!_isReady) return;
        _spirit.State.SetAnimation(1, "laugh", false);
        if (PlatformManager.Instance.IsGamePlaying) return;
        PlatformManager.Instance.SetGamePlayingState(true);
        _textStart.Object.SetActive(false);
    }

    private IEnumerator Enter()
    {
        yield return null; // The picture is there first.
        L.CheckLogFiles();
        UserData.LoadFromFile();
        UserData.Data.Ready();
        Main.OnSystemReady();
        _textStart.Content = Localization.Get("tap_to_start");
        _isReady = true;
    }
}
