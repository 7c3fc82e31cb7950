using Engine;

namespace HollowLantern;

/// <summary>Deletes the account for good. The player must write that it is meant.</summary>
[UIResourcePath("UI/Common", "UIAccountDelete"), UIManage(UIInstanceType.Single, UICachingType.NonCaching)]
public sealed class UIAccountDelete : UIPopup
{
    /// <summary>The same in every language, letter by letter.</summary>
    private const string Word = "DELETE";

    [Field(IsRequired = true)] private InputField _input = null!;

    public void OnClickDeleteAccount()
    {
        if (!string.Equals(_input.Value, Word, StringComparison.Ordinal)) UICommon.OpenButton1TextKey("delete_account_desc2");
        else UICommon.OpenButton2TextKey("notice", "delete_account_question", _ => Delete(), null, null);
    }

    protected override void OnClickDimmedScreen() { }

    protected override bool OnBackKey()
    {
        if (IsInteractable) Close();
        return true;
    }

    private void Delete()
    {
        UIManager.Instance.SetLoading(this, true);
        _ = PlatformManager.Instance.DeleteAccount((code, message) =>
        {
            UIManager.Instance.SetLoading(this, false);
            if (code == ResultCode.Success) Main.ReturnToTitle();
            else UICommon.OpenFailure(code, message);
        });
    }
}
