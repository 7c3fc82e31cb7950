using static HollowLantern.UICachingType;

namespace HollowLantern;

[UIResourcePath("UI/Dimension/DimensionGate", "UIDimensionReset_fx"), UIManage(UIInstanceType.Multi, NonCaching)]
public sealed class UIDimensionResetFx : UIPopup;
