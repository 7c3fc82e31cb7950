using static HollowLantern.UICachingType;

namespace HollowLantern;

[UIResourcePath("UI/Event/Challenge", "UIChallengeLagrangeStage"), UIManage(UIInstanceType.Single, NonCaching)]
public sealed class UIChallengeLagrangeStage : UIPopup;
