using static HollowLantern.UICachingType;

namespace HollowLantern;

[UIResourcePath("UI/Event/Challenge", "UIBattleDivineBeast"), UIManage(UIInstanceType.Single, NonCaching)]
public sealed class UIBattleDivineBeast : UIPopup;
