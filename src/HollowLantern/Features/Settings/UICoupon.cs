using static HollowLantern.UICachingType;

namespace HollowLantern;

[UIResourcePath("UI/Common", "UICoupon"), UIManage(UIInstanceType.Single, NonCaching)]
public sealed class UICoupon : UIPopup;
