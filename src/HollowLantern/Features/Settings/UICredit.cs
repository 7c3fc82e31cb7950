using static HollowLantern.UICachingType;

namespace HollowLantern;

[UIResourcePath("UI/Common", "UICredit"), UIManage(UIInstanceType.Single, NonCaching)]
public sealed class UICredit : UIPopup;
