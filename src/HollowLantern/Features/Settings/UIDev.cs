using static HollowLantern.UICachingType;

namespace HollowLantern;

[UIResourcePath("UI/Common", "UIDev"), UIManage(UIInstanceType.Single, NonCaching)]
public sealed class UIDev : UIPopup;
