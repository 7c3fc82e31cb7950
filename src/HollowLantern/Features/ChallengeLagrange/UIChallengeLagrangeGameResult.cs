using static HollowLantern.UICachingType;

namespace HollowLantern;

[UIResourcePath("UI/Game/ChallengeLagrange", "UIChallengeLagrangeGameResult"), UIManage(UIInstanceType.Single, NonCaching)]
public sealed class UIChallengeLagrangeGameResult : UIPopup;
