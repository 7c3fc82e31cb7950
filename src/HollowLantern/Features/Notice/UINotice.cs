namespace HollowLantern;

/// <summary>News from those who run the game. Who opens it knows the announced version.</summary>
[UIResourcePath("UI/Common/Notice", "UINotice"), UIManage(UIInstanceType.Single, UICachingType.NonCaching)]
public sealed class UINotice : UIPopup
{
    protected override void OnOpen()
    {
        base.OnOpen();
        PlatformManager.Instance.RemoteConfig.SetAnnouncedVersionChecked();
    }
}
