using static HollowLantern.UICachingType;

namespace HollowLantern;

[UIResourcePath("UI/Game/ChallengeWall", "UIChallengeWallGame"), UIManage(UIInstanceType.Single, NonCaching)]
public sealed class UIChallengeWallGame : UITimedGame;
