using static HollowLantern.UICachingType;

namespace HollowLantern;

[UIResourcePath("UI/Game/ChallengeDive", "UIChallengeDiveGameResult"), UIManage(UIInstanceType.Single, NonCaching)]
public sealed class UIChallengeDiveGameResult : UIPopup;
