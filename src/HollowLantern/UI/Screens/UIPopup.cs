namespace HollowLantern;

/// <summary>A screen that a tap beside it and the back key close.</summary>
public abstract class UIPopup : UIBase
{
    protected override void OnClickDimmedScreen() => Close();

    /// <summary>Closes what is open on its page, and else does what a tap beside it does. It never lets the key through to what lies below.</summary>
    protected override bool OnBackKey()
    {
        if (IsInteractable && !IStepBack.GoBackBelow(Object)) OnClickDimmedScreen();
        return true;
    }
}
