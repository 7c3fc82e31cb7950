using static HollowLantern.UICachingType;

namespace HollowLantern;

[UIResourcePath("UI/Game/ChallengeLicence", "UIChallengeLicenceGameResult"), UIManage(UIInstanceType.Single, NonCaching)]
public sealed class UIChallengeLicenceGameResult : UIPopup;
