using static HollowLantern.UICachingType;

namespace HollowLantern;

[UIResourcePath("UI/Game/ChallengeChaos", "UIChallengeChaosGameResult"), UIManage(UIInstanceType.Single, NonCaching)]
public sealed class UIChallengeChaosGameResult : UIPopup;
