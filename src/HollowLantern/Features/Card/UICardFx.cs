using static HollowLantern.UICachingType;

namespace HollowLantern;

[UIResourcePath("UI/Card", "UICard_fx"), UIManage(UIInstanceType.Multi, NonCaching)]
public sealed class UICardFx : UIPopup;
