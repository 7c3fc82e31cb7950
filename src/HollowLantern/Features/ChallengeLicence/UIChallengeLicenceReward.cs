using static HollowLantern.UICachingType;

namespace HollowLantern;

[UIResourcePath("UI/Game/ChallengeLicence", "UIChallengeLicenceReward"), UIManage(UIInstanceType.Single, NonCaching)]
public sealed class UIChallengeLicenceReward : UIPopup;
