using static HollowLantern.UICachingType;

namespace HollowLantern;

[UIResourcePath("UI/Shop", "UIMembership"), UIManage(UIInstanceType.Single, NonCaching)]
public sealed class UIMembership : UIPopup;
