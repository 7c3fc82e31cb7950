using static HollowLantern.UICachingType;

namespace HollowLantern;

[UIResourcePath("UI/Lobby", "UILobbyTop"), UIManage(UIInstanceType.Single, Caching)]
public sealed class UILobbyTop : UIBase;
