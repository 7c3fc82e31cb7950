using static HollowLantern.UICachingType;

namespace HollowLantern;

[UIResourcePath("UI/Dimension/DimensionGate", "UIDimensionReset"), UIManage(UIInstanceType.Single, NonCaching)]
public sealed class UIDimensionReset : UIPopup;
