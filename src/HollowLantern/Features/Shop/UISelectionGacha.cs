using static HollowLantern.UICachingType;

namespace HollowLantern;

[UIResourcePath("UI/Shop", "UISelectionGacha"), UIManage(UIInstanceType.Multi, NonCaching)]
public sealed class UISelectionGacha : UIPopup;
