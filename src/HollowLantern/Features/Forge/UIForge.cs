using static HollowLantern.UICachingType;

namespace HollowLantern;

[UIResourcePath("UI/Forge", "UIForge"), UIManage(UIInstanceType.Single, Caching)]
public sealed class UIForge : UIPopup;
