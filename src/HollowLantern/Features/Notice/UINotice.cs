using Engine;

namespace HollowLantern;

/// <summary>News from those who run the game. Who opens it knows the announced version.</summary>
[UIResourcePath("UI/Common/Notice", "UINotice"), UIManage(UIInstanceType.Single, UICachingType.NonCaching)]
public sealed class UINotice : UIPopup
{
    [Field] private WebNoticePanel? _panel;

    protected override void OnOpen()
    {
        base.OnOpen();
        PlatformManager.Instance.RemoteConfig.SetAnnouncedVersionChecked();
    }

    /// <summary>An unfolded page is closed first.</summary>
    protected override bool OnBackKey() => IsInteractable && _panel.OrNull()?.GoBack() == true || base.OnBackKey();
}
