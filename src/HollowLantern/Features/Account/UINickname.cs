using static HollowLantern.UICachingType;

namespace HollowLantern;

[UIResourcePath("UI/Common", "UINickname"), UIManage(UIInstanceType.Single, NonCaching)]
public sealed class UINickname : UIPopup;
