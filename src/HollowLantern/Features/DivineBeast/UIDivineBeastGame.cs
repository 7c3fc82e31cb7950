using static HollowLantern.UICachingType;

namespace HollowLantern;

[UIResourcePath("UI/Game/DivineBeast", "UIDivineBeastGame"), UIManage(UIInstanceType.Single, NonCaching)]
public sealed class UIDivineBeastGame : UITimedGame;
