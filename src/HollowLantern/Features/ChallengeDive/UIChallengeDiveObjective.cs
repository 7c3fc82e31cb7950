using static HollowLantern.UICachingType;

namespace HollowLantern;

[UIResourcePath("UI/Game/ChallengeDive", "UIChallengeDiveObjective"), UIManage(UIInstanceType.Single, NonCaching)]
public sealed class UIChallengeDiveObjective : UIPopup;
