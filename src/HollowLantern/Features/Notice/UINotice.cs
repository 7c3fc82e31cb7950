using static HollowLantern.UICachingType;

namespace HollowLantern;

[UIResourcePath("UI/Common/Notice", "UINotice"), UIManage(UIInstanceType.Single, NonCaching)]
public sealed class UINotice : UIPopup;
