namespace HollowLantern;

/// <summary>Who plays, and what the online service does for that player.</summary>
public sealed partial class UISettings
{
    public void OnClickLogin()
    {
        if (C.IsNetworkNotReachable)
        {
            UICommon.OpenError(ResultCode.NetworkNotReachable);
            return;
        }
        UserData.SaveToFile();
        Main.ReturnToTitle();
    }

    public void OnClickCopyId()
    {
        App.Clipboard.Text = PlatformManager.Instance.GameServiceUserId;
        UIManager.Instance.ShowToastTextKey("id_copied");
    }

    public void OnClickLinkAccount(int idProvider)
    {
        SetLoading(true);
        _ = PlatformManager.Instance.LinkAccount((IdProviderType)idProvider, false, () => SetLoading(false), () => SetLoading(true),
            (code, message) => OnLinkChanged(code, message, "account_linked"));
    }

    public void OnClickUnlinkAccount(int idProvider)
    {
        SetLoading(true);
        _ = PlatformManager.Instance.UnlinkAccount((IdProviderType)idProvider, (code, message) => OnLinkChanged(code, message, "account_unlinked"));
    }

    public void OnClickCloudSave()
    {
        if (IsSignedOut()) return;
        LongAnswer.Wait(this, answer => UserData.SaveToCloud(answer), (code, message) =>
        {
            if (code == ResultCode.Success) UIManager.Instance.ShowToastTextKey("data_saved");
            else if (code == ResultCode.PlayedElsewhere) MainManager.Instance.RepeatSaveQuestion();
            else UICommon.OpenFailure(code, message);
        });
    }

    public void OnClickRestorePurchase()
    {
        if (IsSignedOut()) return;
        SetLoading(true);
        MonetizationManager.Instance.RestorePurchase((result, message) =>
        {
            SetLoading(false);
            if (!string.IsNullOrEmpty(message)) UICommon.OpenButton1(message);
            else if (result is null) UIManager.Instance.ShowToastTextKey("no_purchase_remains");
            else UICommon.OpenButton1TextKey("notice", "purchase_recovered", _ =>
            {
                UIManager.Instance.AddAnimatingValue(result);
                UIReward.Open(result, isAnimatingValueAdded: true);
            }, null);
        });
    }

    public void OnClickLogout()
    {
        if (IsSignedOut()) return;
        UICommon.OpenButton2TextKey("notice", "logout_question", question =>
        {
            SetLoading(true);
            _ = PlatformManager.Instance.Logout((code, message) =>
            {
                SetLoading(false);
                if (code == ResultCode.Success) Main.ReturnToTitle();
                else UICommon.OpenFailure(code, message);
            });
        }, null, null);
    }

    public void OnClickDeleteAccount()
    {
        if (!IsSignedOut()) UIManager.Instance.OpenUI<UIAccountDelete>();
    }

    public void OnClickNickname() => UIManager.Instance.OpenUI<UINickname>();
    public void OnClickHomePage() => OpenPage(GlobalConfig.Instance?.GetHomePageUrl(Localization.Language));
    public void OnClickTerms() => OpenPage(GlobalConfig.Instance?.GetTermsUrl(Localization.Language));
    public void OnClickPrivacyPolicy() => OpenPage(GlobalConfig.Instance?.GetPrivacyPolityUrl(Localization.Language));
    public void OnClickOpensourceLicense() => OpenPage(GlobalConfig.Instance?.GetOpensourceLicenseUrl(Localization.Language));

    public void OnClickCustomerCenter() => PlatformManager.Instance.OpenCustomerCenter((code, message) =>
    {
        if (code != ResultCode.Success) UICommon.OpenFailure(code, message);
    });

    public void OnClickCustomerInquiry() => UIManager.Instance.ShowReportPanel();
    public void OnClickPaidCurrencyInfo() => UIManager.Instance.OpenUI<UIPaidCurrency>();
    public void OnClickLanguage() => UIManager.Instance.OpenUI<UILanguage>();
    public void OnClickCredit() => UIManager.Instance.OpenUI<UICredit>();

    private void RefreshAccount()
    {
        var (platform, data) = (PlatformManager.Instance, UserData.Data);
        var isSignedIn = platform.IsGameServiceLogined;
        E.SetText(_textId, platform.GameServiceUserId);
        if (data.UserName.Length > 0) E.SetText(_textUserName, data.UserName);
        else E.SetTextKey(_textUserName, "nameless_player");
        E.SetToggle(_toggleOffline, !isSignedIn);
        E.SetToggle(_toggleGuest, platform.IsGuestLogined);
        foreach (var info in IdProviders.Values)
        {
            E.SetToggle(info.ToggleAvailable, false);
            E.SetToggle(info.ToggleLinked, false);
        }
        foreach (var provider in platform.ForEachAvailableIdProviders()) E.SetToggle(IdProviders.GetValueOrDefault(provider)?.ToggleAvailable, true);
        foreach (var provider in platform.LinkedIdProviders) E.SetToggle(IdProviders.GetValueOrDefault(provider)?.ToggleLinked, true);
        E.SetTextArgument(_textSavedTime, data.CloudSavedTimestamp.IsValid ? C.GetFullTimeString((DateTime)data.CloudSavedTimestamp) : "-");
        E.SetToggle(_toggleCloudSave, isSignedIn);
        E.SetToggle(_toggleRestorePurchase, isSignedIn);
        E.SetToggle(_toggleLogout, isSignedIn);
        E.SetToggle(_toggleDeleteAccount, isSignedIn);
    }

    private Dictionary<IdProviderType, IdProviderInfo> IdProviders => field ??= new()
    {
        [IdProviderType.GooglePlayGames] = _googlePlayGames, [IdProviderType.Apple] = _apple,
        [IdProviderType.AppleGameCenter] = _appleGameCenter, [IdProviderType.Facebook] = _facebook,
    };

    private void OnLinkChanged(ResultCode code, string? message, string successKey)
    {
        SetLoading(false);
        if (code == ResultCode.Success) UIManager.Instance.ShowToastTextKey(successKey);
        else if (code != ResultCode.LinkAccountCanceled) UICommon.OpenFailure(code, message);
    }

    private static bool IsSignedOut()
    {
        if (PlatformManager.Instance.IsGameServiceLogined) return false;
        UICommon.OpenError(ResultCode.NotLogined);
        return true;
    }

    private void SetLoading(bool isLoading) => UIManager.Instance.SetLoading(this, isLoading, isImmediately: true);
    private void OpenPage(string? address) => App.Device.OpenAddress(address);
}
