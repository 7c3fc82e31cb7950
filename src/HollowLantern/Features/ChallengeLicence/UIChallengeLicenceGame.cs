using static HollowLantern.UICachingType;

namespace HollowLantern;

[UIResourcePath("UI/Game/ChallengeLicence", "UIChallengeLicenceGame"), UIManage(UIInstanceType.Single, NonCaching)]
public sealed class UIChallengeLicenceGame : UITimedGame;
