using static HollowLantern.UICachingType;

namespace HollowLantern;

[UIResourcePath("UI/Shop", "UIShop"), UIManage(UIInstanceType.Single, NonCaching)]
public sealed class UIShop : UIPopup;
