using static HollowLantern.UICachingType;

namespace HollowLantern;

[UIResourcePath("UI/Game/ChallengeDive", "UIChallengeDiveGame"), UIManage(UIInstanceType.Single, NonCaching)]
public sealed class UIChallengeDiveGame : UITimedGame;
