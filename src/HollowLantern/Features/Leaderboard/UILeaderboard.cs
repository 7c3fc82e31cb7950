using static HollowLantern.UICachingType;

namespace HollowLantern;

[UIResourcePath("UI/Leaderboard", "UILeaderboard"), UIManage(UIInstanceType.Single, Caching)]
public sealed class UILeaderboard : UIPopup;
