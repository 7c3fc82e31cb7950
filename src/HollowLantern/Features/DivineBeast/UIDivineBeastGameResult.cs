using static HollowLantern.UICachingType;

namespace HollowLantern;

[UIResourcePath("UI/Game/DivineBeast", "UIDivineBeastGameResult"), UIManage(UIInstanceType.Single, NonCaching)]
public sealed class UIDivineBeastGameResult : UIPopup;
