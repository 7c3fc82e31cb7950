using static HollowLantern.UICachingType;

namespace HollowLantern;

[UIResourcePath("UI/Game/ChallengeLagrange", "UIChallengeLagrangeGame"), UIManage(UIInstanceType.Single, NonCaching)]
public sealed class UIChallengeLagrangeGame : UITimedGame;
