using static HollowLantern.UICachingType;

namespace HollowLantern;

[UIResourcePath("UI/Tutorial", "UITutorial"), UIManage(UIInstanceType.Multi, NonCaching)]
public sealed class UITutorial : UIBase;
