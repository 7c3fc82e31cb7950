using Engine;

namespace HollowLantern;

/// <summary>Chooses the player's name among those of the linked identities, or none.</summary>
[UIResourcePath("UI/Common", "UINickname"), UIManage(UIInstanceType.Single, UICachingType.NonCaching)]
public sealed class UINickname : UIPopup
{
    public sealed class IdProviderInfo
    {
        public IdProviderType IdProvider;
        public ToggleComponent? Toggle;
        public LocalizationText? UserName;
    }

    /// <summary>So much of the player's id is shown.</summary>
    private const int ShownIdLength = 12;

    [Field] private LocalizationText? _textGameId;
    [Field] private IdProviderInfo[] _idProviderInfos = [];

    public void OnClickChange(int idProviderTypeValue)
    {
        var provider = (IdProviderType)idProviderTypeValue;
        var nickname = provider == IdProviderType.None ? "" : PlatformManager.Instance.GetIdServiceUserName(provider);
        if (string.Equals(nickname, UserData.Data.UserName, StringComparison.Ordinal))
        {
            Close();
            return;
        }
        LongAnswer.Wait(this, answer => _ = PlatformManager.Instance.SummitUserNickname(nickname, answer), (code, message) =>
        {
            if (code != ResultCode.Success)
            {
                UICommon.OpenFailure(code, message);
                return;
            }
            UIManager.Instance.ShowToastTextKey("nickname_changed");
            if (this.Exists()) Close();
        });
    }

    protected override void OnOpen()
    {
        base.OnOpen();
        Refresh();
        PlatformManager.Instance.OnUserStateChanged += Refresh;
    }

    protected override void OnClose()
    {
        base.OnClose();
        PlatformManager.Instance.OnUserStateChanged -= Refresh;
    }

    private void Refresh()
    {
        var id = UserData.Data.UserId;
        E.SetText(_textGameId, id.Length > ShownIdLength ? id[..ShownIdLength] + "..." : id);
        foreach (var info in _idProviderInfos) E.SetToggle(info.Toggle, false);
        foreach (var provider in PlatformManager.Instance.LinkedIdProviders)
        {
            foreach (var info in _idProviderInfos)
            {
                if (info.IdProvider != provider) continue;
                E.SetToggle(info.Toggle, true);
                E.SetText(info.UserName, PlatformManager.Instance.GetIdServiceUserName(provider));
            }
        }
    }
}
