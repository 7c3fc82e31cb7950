using static HollowLantern.UICachingType;

namespace HollowLantern;

[UIResourcePath("UI/Common", "UIGradeSelect"), UIManage(UIInstanceType.Single, NonCaching)]
public sealed class UIGradeSelect : UIPopup;
