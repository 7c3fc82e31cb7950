using static HollowLantern.UICachingType;

namespace HollowLantern;

[UIResourcePath("UI/Common", "UILinkAccountSolve"), UIManage(UIInstanceType.Single, NonCaching)]
public sealed class UILinkAccountSolve : UIPopup;
