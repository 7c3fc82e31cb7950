using static HollowLantern.UICachingType;

namespace HollowLantern;

[UIResourcePath("UI/Game/ChallengeChaos", "UIChallengeChaosGame"), UIManage(UIInstanceType.Single, NonCaching)]
public sealed class UIChallengeChaosGame : UITimedGame;
