using static HollowLantern.UICachingType;

namespace HollowLantern;

[UIResourcePath("UI/Item", "UIItem"), UIManage(UIInstanceType.Single, Caching)]
public sealed class UIItem : UIPopup;
