namespace HollowLantern;

/// <summary>Tells where a bonus comes from.</summary>
[UIResourcePath("UI/Common", "UIDetail"), UIManage(UIInstanceType.Single, UICachingType.NonCaching)]
public class UIDetail : UIPopup;
