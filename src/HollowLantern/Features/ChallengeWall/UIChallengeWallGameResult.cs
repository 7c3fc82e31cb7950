using static HollowLantern.UICachingType;

namespace HollowLantern;

[UIResourcePath("UI/Game/ChallengeWall", "UIChallengeWallGameResult"), UIManage(UIInstanceType.Single, NonCaching)]
public sealed class UIChallengeWallGameResult : UIPopup;
