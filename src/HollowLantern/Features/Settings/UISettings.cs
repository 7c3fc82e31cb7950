using static HollowLantern.UICachingType;

namespace HollowLantern;

[UIResourcePath("UI/Common", "UISettings"), UIManage(UIInstanceType.Single, NonCaching)]
public sealed class UISettings : UIPopup;
