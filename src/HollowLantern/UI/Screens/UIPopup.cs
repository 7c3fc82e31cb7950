namespace HollowLantern;

/// <summary>A screen that a tap beside it and the back key close.</summary>
public abstract class UIPopup : UIBase
{
    protected override void OnClickDimmedScreen() => Close();

    /// <summary>Does what a tap beside it does, and never lets the key through to what lies below.</summary>
    protected override bool OnBackKey()
    {
        if (IsInteractable) OnClickDimmedScreen();
        return true;
    }
}
