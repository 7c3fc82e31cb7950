using Engine;

namespace HollowLantern;

/// <summary>On while a newer version was announced than the player has read of; it looks with each new second.</summary>
public sealed class NoticeChecker : UIComponent
{
    [Field] private ToggleComponent? _toggle;

    public void Refresh() => E.SetToggle(_toggle, PlatformManager.Instance.RemoteConfig.IsHigherAnnouncedVersionExist);

    protected override void OnEnable() => UIManager.Instance.OnTimeSeconds += Refresh;
    protected override void OnDisable() => UIManager.Instance.OnTimeSeconds -= Refresh;
}
