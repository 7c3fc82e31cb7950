using static HollowLantern.UICachingType;

namespace HollowLantern;

[UIResourcePath("UI/Shop", "UIProductInfo"), UIManage(UIInstanceType.Multi, NonCaching)]
public sealed class UIProductInfo : UIPopup;
