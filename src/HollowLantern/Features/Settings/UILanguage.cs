using static HollowLantern.UICachingType;

namespace HollowLantern;

[UIResourcePath("UI/Common", "UILanguage"), UIManage(UIInstanceType.Single, NonCaching)]
public sealed class UILanguage : UIPopup;
