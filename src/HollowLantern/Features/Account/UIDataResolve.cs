using static HollowLantern.UICachingType;

namespace HollowLantern;

[UIResourcePath("UI/Common", "UIDataResolve"), UIManage(UIInstanceType.Single, NonCaching)]
public sealed class UIDataResolve : UIPopup;
