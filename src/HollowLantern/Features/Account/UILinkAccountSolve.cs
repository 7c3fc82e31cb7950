namespace HollowLantern;

/// <summary>Asks what to do about an identity that belongs to another player. Who opens it listens for the answer.</summary>
[UIResourcePath("UI/Common", "UILinkAccountSolve"), UIManage(UIInstanceType.Single, UICachingType.NonCaching)]
public sealed class UILinkAccountSolve : UIPopup
{
    public enum SelectionType
    {
        None = 0,
        Canceled = 1,

        /// <summary>Plays on as the other player.</summary>
        ChangeAccount = 2,

        /// <summary>Takes the identity away from the other player.</summary>
        ForceLink = 3,
    }

    public event Action<SelectionType>? OnSelection;

    public void OnClickChangeAccount() => Select(SelectionType.ChangeAccount);
    public void OnClickForceLink() => Select(SelectionType.ForceLink);
    public void OnClickCancel() => Select(SelectionType.Canceled);

    protected override void OnClickDimmedScreen() { }

    protected override bool OnBackKey()
    {
        if (IsInteractable) OnClickCancel();
        return true;
    }

    private void Select(SelectionType selection)
    {
        OnSelection.SafeInvoke(selection);
        Close();
    }
}
