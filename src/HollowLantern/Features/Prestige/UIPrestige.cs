using static HollowLantern.UICachingType;

namespace HollowLantern;

[UIResourcePath("UI/Prestige", "UIPrestige"), UIManage(UIInstanceType.Single, Caching)]
public sealed class UIPrestige : UIPopup;
