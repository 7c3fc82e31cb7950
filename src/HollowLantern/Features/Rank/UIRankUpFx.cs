using static HollowLantern.UICachingType;

namespace HollowLantern;

[UIResourcePath("UI/Rank", "UIRankUp_fx"), UIManage(UIInstanceType.Multi, NonCaching)]
public sealed class UIRankUpFx : UIPopup;
