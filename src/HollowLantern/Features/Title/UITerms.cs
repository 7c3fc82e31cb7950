using static HollowLantern.UICachingType;

namespace HollowLantern;

[UIResourcePath("UI/Common", "UITerms"), UIManage(UIInstanceType.Single, NonCaching)]
public sealed class UITerms : UIPopup;
