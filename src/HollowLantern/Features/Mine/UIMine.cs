using static HollowLantern.UICachingType;

namespace HollowLantern;

[UIResourcePath("UI/Mine", "UIMine"), UIManage(UIInstanceType.Single, Caching)]
public sealed class UIMine : UIPopup;
