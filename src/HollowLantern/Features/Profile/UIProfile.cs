using static HollowLantern.UICachingType;

namespace HollowLantern;

[UIResourcePath("UI/Profile", "UIProfile"), UIManage(UIInstanceType.Single, Caching)]
public sealed class UIProfile : UIPopup;
