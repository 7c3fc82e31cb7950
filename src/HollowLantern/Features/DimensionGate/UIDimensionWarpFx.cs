using static HollowLantern.UICachingType;

namespace HollowLantern;

[UIResourcePath("UI/Dimension/DimensionGate", "UIDimensionWarp_fx"), UIManage(UIInstanceType.Multi, NonCaching)]
public sealed class UIDimensionWarpFx : UIPopup;
