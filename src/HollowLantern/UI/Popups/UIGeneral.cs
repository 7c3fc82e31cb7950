namespace HollowLantern;

/// <summary>A page that is all template. It is opened by its path.</summary>
[UIManage(UIInstanceType.Multi, UICachingType.NonCaching)]
public sealed class UIGeneral : UIBase
{
    protected override void OnClickDimmedScreen() => Close();

    protected override bool OnBackKey()
    {
        if (IsInteractable) Close();
        return true;
    }
}
