using static HollowLantern.UICachingType;

namespace HollowLantern;

[UIResourcePath("UI/Common", "UIPaidCurrency"), UIManage(UIInstanceType.Single, NonCaching)]
public sealed class UIPaidCurrency : UIPopup;
