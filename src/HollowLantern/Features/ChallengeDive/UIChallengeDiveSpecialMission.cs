using static HollowLantern.UICachingType;

namespace HollowLantern;

[UIResourcePath("UI/Game/ChallengeDive", "UIChallengeDiveSpecialMission"), UIManage(UIInstanceType.Single, NonCaching)]
public sealed class UIChallengeDiveSpecialMission : UIPopup;
