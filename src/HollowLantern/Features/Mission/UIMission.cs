using static HollowLantern.UICachingType;

namespace HollowLantern;

[UIResourcePath("UI/Mission", "UIMission"), UIManage(UIInstanceType.Single, Caching)]
public sealed class UIMission : UIPopup;
