using static HollowLantern.UICachingType;

namespace HollowLantern;

[UIResourcePath("UI/Booster", "UIBooster"), UIManage(UIInstanceType.Single, Caching)]
public sealed class UIBooster : UIPopup;
