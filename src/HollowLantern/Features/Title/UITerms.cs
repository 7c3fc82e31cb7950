using Engine;

namespace HollowLantern;

/// <summary>What a player agrees to before the first game. Only the key to accept leads past it.</summary>
[UIResourcePath("UI/Common", "UITerms"), UIManage(UIInstanceType.Single, UICachingType.NonCaching)]
public sealed class UITerms : UIPopup
{
    [Field] private LocalizationText? _text;
    [Field] private ToggleComponent? _toggleConsentAnalytics, _toggleQuit;

    public event Action? OnConfirm;

    public bool IsConfirmed { get; private set; }

    public void OnClickConfirm()
    {
        if (_toggleConsentAnalytics.Exists()) UserData.Data.DeniedAnalytics = !_toggleConsentAnalytics.IsOn;
        IsConfirmed = true;
        Close();
    }

    public void OnClickCancel() => Main.Quit();
    public void OnClickLink(string url) => App.Device.OpenAddress(url);

    protected override void OnOpen()
    {
        base.OnOpen();
        if (_text.Exists()) _text.Argument = Localization.Get("app_name");
        E.SetToggle(_toggleConsentAnalytics, !UserData.Data.DeniedAnalytics);
        E.SetToggle(_toggleQuit, PlatformManager.Instance.Platform != PlatformType.Android);
    }

    protected override void OnClose()
    {
        base.OnClose();
        if (IsConfirmed) OnConfirm.SafeInvoke();
    }

    protected override void OnClickDimmedScreen() { }

    protected override bool OnBackKey()
    {
        if (!IsInteractable) return false;
        Main.Quit();
        return true;
    }
}
