using static HollowLantern.UICachingType;

namespace HollowLantern;

[UIResourcePath("UI/Shop", "UIPiggyBank"), UIManage(UIInstanceType.Single, Caching)]
public sealed class UIPiggyBank : UIPopup;
