using static HollowLantern.UICachingType;

namespace HollowLantern;

[UIResourcePath("UI/Reward", "UIRankTierReward"), UIManage(UIInstanceType.Multi, NonCaching)]
public sealed class UIRankTierReward : UIPopup;
