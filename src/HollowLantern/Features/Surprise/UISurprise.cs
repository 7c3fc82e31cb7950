using static HollowLantern.UICachingType;

namespace HollowLantern;

[UIResourcePath("UI/Surprise", "UISurprise"), UIManage(UIInstanceType.Multi, NonCaching)]
public sealed class UISurprise : UIPopup;
