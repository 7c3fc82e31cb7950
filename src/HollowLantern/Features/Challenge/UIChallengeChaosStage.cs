using static HollowLantern.UICachingType;

namespace HollowLantern;

[UIResourcePath("UI/Event/Challenge", "UIChallengeChaosStage"), UIManage(UIInstanceType.Single, NonCaching)]
public sealed class UIChallengeChaosStage : UIPopup;
