using static HollowLantern.UICachingType;

namespace HollowLantern;

[UIResourcePath("UI/Common", "UIContentActive"), UIManage(UIInstanceType.Multi, NonCaching)]
public sealed class UIContentActive : UIPopup;
