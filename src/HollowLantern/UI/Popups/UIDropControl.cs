using static HollowLantern.UICachingType;

namespace HollowLantern;

[UIResourcePath("UI/Common", "UIDropControl"), UIManage(UIInstanceType.Single, NonCaching)]
public sealed class UIDropControl : UIPopup;
