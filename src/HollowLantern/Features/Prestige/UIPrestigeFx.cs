using static HollowLantern.UICachingType;

namespace HollowLantern;

[UIResourcePath("UI/Prestige", "UIPrestige_fx"), UIManage(UIInstanceType.Multi, NonCaching)]
public sealed class UIPrestigeFx : UIPopup;
