using static HollowLantern.UICachingType;

namespace HollowLantern;

[UIResourcePath("UI/Pass", "UIPass"), UIManage(UIInstanceType.Single, Caching)]
public sealed class UIPass : UIPopup;
