using static HollowLantern.UICachingType;

namespace HollowLantern;

[UIResourcePath("UI/Common", "UIAccountDelete"), UIManage(UIInstanceType.Single, NonCaching)]
public sealed class UIAccountDelete : UIPopup;
