using static HollowLantern.UICachingType;

namespace HollowLantern;

[UIResourcePath("UI/Rank", "UIRankInfo"), UIManage(UIInstanceType.Single, Caching)]
public sealed class UIRankInfo : UIPopup;
