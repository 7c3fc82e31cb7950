using static HollowLantern.UICachingType;

namespace HollowLantern;

[UIResourcePath("UI/Main/Field", "UIDivineBeastEx"), UIManage(UIInstanceType.Single, NonCaching)]
public sealed class UIDivineBeastEx : UIPopup;
