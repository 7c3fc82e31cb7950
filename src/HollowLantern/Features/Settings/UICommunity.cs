using static HollowLantern.UICachingType;

namespace HollowLantern;

[UIResourcePath("UI/Common", "UICommunity"), UIManage(UIInstanceType.Single, NonCaching)]
public sealed class UICommunity : UIPopup;
