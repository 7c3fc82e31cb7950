using static HollowLantern.UICachingType;

namespace HollowLantern;

[UIResourcePath("UI/Common", "UIAboutUs"), UIManage(UIInstanceType.Single, NonCaching)]
public sealed class UIAboutUs : UIPopup;
